import { type NavigationAction, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/state/store';
import type { MainState } from '@/core/state/types';
import { stringsTable } from '@/core/texts';

interface Options {
  /** Merged into the initial state of a retailer who reads English. */
  main?: Partial<MainState>;
  /** The route's parameters. */
  params?: object;
}

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Renders a control or a screen with a route and a store. `navigated` collects the navigation actions, because other
 * routes don't exist here: `{ type: 'NAVIGATE', payload: { name } }`.
 */
export function renderInApp(element: ReactElement, { main, params }: Options = {}) {
  const store = createStore({ Strings: stringsTable, ...main });
  const navigated: NavigationAction[] = [];
  const view = render(
    <Provider store={store}>
      <NavigationContainer onUnhandledAction={(action) => navigated.push(action)}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tested" initialParams={params}>
            {() => element}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { ...view, store, navigated };
}
