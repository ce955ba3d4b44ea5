import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

/** What any app on our packages has to load before it can show a word. */

const store = configureStore({ reducer: { nothing: (state = null) => state } });
const Stack = createNativeStackNavigator();

const Empty = () => (
  <View>
    {/* biome-ignore lint/correctness/noRestrictedElements: nothing of the app is loaded here */}
    <Text>Ready</Text>
  </View>
);

registerRootComponent(() => (
  <Provider store={store}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Empty" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </Provider>
));
