/** Pictures that the texts ask for, by name, with what each shows. They lie at `/pictures/scene/<name>.svg`. */
export const scenes = {
  'beach-morning': 'An empty beach in the first light, calm sea, two loungers',
  'lake-pier': 'A wooden pier on a still lake, mountains behind',
  'city-evening': 'A city’s skyline at dusk, windows lit',
  'mountain-road': 'A winding road through green hills, one car',
  'forest-cabin': 'A cabin among tall trees, smoke from its chimney',
  'pool-terrace': 'A hotel pool with loungers and parasols',
  'room-sunlight': 'A made bed by a tall window, morning sun on it',
  'breakfast-table': 'Coffee, fruit and bread on a table by a window',
  'lobby-welcome': 'A bright lobby with a reception desk and flowers',
  'restaurant-dinner': 'A table for two with candles',
  'family-arrival': 'A family with suitcases before a hotel’s door',
  'couple-balcony': 'Two people on a balcony above the sea',
  'airport-window': 'A plane seen through an airport’s tall window',
  'cruise-ship': 'A white ship on a quiet sea',
  'guided-walk': 'Walkers on a path above a bay',
  'meeting-room': 'A long table, laptops, daylight',
  'gift-points': 'A ribboned gift on a plain ground',
  'night-stars': 'A clear night sky above a small hotel',
  'delivery-bag': 'A paper bag with a meal before a room’s door',
  'credit-card-us': 'The front of a blue payment card, no numbers',
  'credit-card-canada': 'The front of a red payment card, no numbers',
} as const;

/**
 * The union of the keys above, so adding a picture there is enough to make its name usable in
 * cards, pages and redirects. Renaming or removing one makes the type check fail wherever the old
 * name is still written, as in namedPictures. The type is gone at run time: a file name that
 * arrives in a request is not checked against it. getScenePath appends ".svg" to the name, so a
 * key carries no extension.
 */
export type Scene = keyof typeof scenes;
