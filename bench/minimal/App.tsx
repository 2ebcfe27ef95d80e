import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Pressable, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createMMKV } from 'react-native-mmkv';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Provider, useDispatch, useSelector } from 'react-redux';

import { Rows } from './Rows';

/** The least app that uses the same libraries: what the real one is measured against. */

const storage = createMMKV({ id: 'minimal' });
const counter = createSlice({
  name: 'counter',
  initialState: { count: storage.getNumber('count') ?? 0 },
  reducers: {
    increment(state) {
      state.count += 1;
      storage.set('count', state.count);
    },
  },
});
const store = configureStore({ reducer: { counter: counter.reducer } });
const queryClient = new QueryClient();
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const TopTabs = createMaterialTopTabNavigator();

function Home() {
  const count = useSelector((state: ReturnType<typeof store.getState>) => state.counter.count);
  const dispatch = useDispatch();
  const shift = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: shift.value }] }));
  const { data } = useQuery({ queryKey: ['GET_TRANSLATIONS'], queryFn: async () => 'queried' });
  const sheet = useRef<BottomSheet>(null);

  const press = () => {
    dispatch(counter.actions.increment());
    shift.set(withTiming(100));
    sheet.current?.expand();
  };

  return (
    <View style={{ flex: 1 }}>
      <Pressable onPress={press}>
        <Text>
          count {count} {data}
        </Text>
      </Pressable>
      <Animated.View style={[{ width: 40, height: 40, backgroundColor: 'red' }, style]} />
      <Svg width={30} height={30}>
        <Path d="M0 0 L30 30" stroke="blue" strokeWidth={3} />
      </Svg>
      <Image style={{ width: 10, height: 10 }} />
      <LinearGradient colors={['red', 'blue']} style={{ height: 20 }} />
      <FlashList data={[1, 2, 3]} renderItem={({ item }) => <Text>row {item}</Text>} />
      <BottomSheet ref={sheet} index={-1} snapPoints={['30%']}>
        <BottomSheetView>
          <Text>sheet open</Text>
        </BottomSheetView>
      </BottomSheet>
    </View>
  );
}

const Pager = () => (
  <TopTabs.Navigator>
    <TopTabs.Screen name="Upcoming" component={Home} />
    <TopTabs.Screen name="Past" component={Home} />
  </TopTabs.Navigator>
);

const TabScreens = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Explore" component={Home} />
    <Tabs.Screen name="Stays" component={Pager} />
  </Tabs.Navigator>
);

function Title() {
  const navigation = useNavigation();
  return (
    <Text onPress={navigation.goBack} testID="title">
      A title
    </Text>
  );
}

function Links() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <>
      <Pressable onPress={() => navigation.navigate('Rows')} testID="open-rows">
        <Text>Open rows</Text>
      </Pressable>
      <Pressable onPress={() => navigation.navigate('Title')} testID="open-title">
        <Text>Open title</Text>
      </Pressable>
    </>
  );
}

export default function App() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Tabs" component={TabScreens} options={{ headerRight: Links }} />
              <Stack.Screen name="Rows" component={Rows} />
              <Stack.Screen name="Title" component={Title} />
            </Stack.Navigator>
          </NavigationContainer>
        </QueryClientProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
