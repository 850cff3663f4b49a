// The yardstick of `npm run bench`: one empty screen with the navigator and the store that the app uses.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { createMMKV } from 'react-native-mmkv';
import { Provider } from 'react-redux';

const saved = createMMKV({ id: 'empty' });
const slice = createSlice({ name: 'empty', initialState: saved.getString('empty') ?? '', reducers: {} });
const store = configureStore({ reducer: { empty: slice.reducer } });
const Stack = createNativeStackNavigator();
const Empty = () => <Text testID="first-screen">Empty</Text>;

registerRootComponent(() => (
  <NavigationContainer>
    <Provider store={store}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </Provider>
  </NavigationContainer>
));
