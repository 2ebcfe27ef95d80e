import { useState } from 'react';
import { FlatList, Pressable, Text } from 'react-native';

const rows = Array.from({ length: 200 }, (_, row) => ({ row, price: (row * 37) % 200 }));

/** A plain list with rows as high as a hotel's card, that can be sorted and filtered. */
export function Rows() {
  const [isReversed, setIsReversed] = useState(false);
  const [isFiltered, setIsFiltered] = useState(false);
  const sorted = rows.toSorted((a, b) => (isReversed ? b.price - a.price : a.price - b.price));
  return (
    <>
      <Pressable onPress={() => setIsReversed(!isReversed)} testID="sort">
        <Text>Sort</Text>
      </Pressable>
      <Pressable onPress={() => setIsFiltered(!isFiltered)} testID="filter">
        <Text>Filter</Text>
      </Pressable>
      <FlatList
        data={isFiltered ? sorted.filter(({ price }) => price > 50 && price < 150) : sorted}
        keyExtractor={({ row }) => String(row)}
        renderItem={({ item }) => (
          <Text style={{ height: 280 }} testID="row">
            row {item.row}
          </Text>
        )}
        testID="list"
      />
    </>
  );
}
