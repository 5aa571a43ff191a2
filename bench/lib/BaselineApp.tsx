import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

// The app's libraries around a static list: what a start costs before any code or request of ours.

const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Tab = createBottomTabNavigator();
const store = configureStore({ reducer: () => null });
const queryClient = new QueryClient();
const screenOptions = { headerShown: false };
const rows = Array.from({ length: 10 }, (_, index) => `Row ${index}`);

const Rows = () => (
  <FlashList
    data={rows}
    renderItem={({ item }) => (
      <Animated.View testID="row">
        <Animated.Text>{item}</Animated.Text>
        <Image style={{ height: 200 }} />
      </Animated.View>
    )}
  />
);

const Tabs = () => (
  <Tab.Navigator screenOptions={screenOptions}>
    <Tab.Screen name="rows" component={Rows} />
  </Tab.Navigator>
);

const Home = () => (
  <Drawer.Navigator screenOptions={screenOptions}>
    <Drawer.Screen name="tabs" component={Tabs} />
  </Drawer.Navigator>
);

registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <Stack.Navigator screenOptions={screenOptions}>
              <Stack.Screen name="home" component={Home} />
            </Stack.Navigator>
          </GestureHandlerRootView>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>
  </SafeAreaProvider>
));
