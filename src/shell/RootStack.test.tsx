import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RouteParams } from '@/core/navigation/routes';
import { createStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { RootStack } from './RootStack';

test('a page about a period that is opened without one is about the moment of its opening', async () => {
  const navigator = createNavigationContainerRef<RouteParams>();
  render(
    <Provider store={createStore({ Strings: stringsTable })}>
      <NavigationContainer ref={navigator}>
        <RootStack initialRouteName="PrivacyPolicy" isSignedIn appUpdatePopup={false} />
      </NavigationContainer>
    </Provider>,
  );
  const open = async (now: number, period?: RouteParams['AnalyticsLostSales']) => {
    jest.spyOn(Date, 'now').mockReturnValue(now);
    await act(async () => navigator.navigate('AnalyticsLostSales', period));
    const { params } = navigator.getCurrentRoute() ?? {};
    await act(async () => navigator.goBack());
    return params;
  };

  expect(await open(1000)).toEqual({ startDate: 1000, endDate: 1000 });
  expect(await open(2000)).toEqual({ startDate: 2000, endDate: 2000 });
  expect(await open(3000, { startDate: 5, endDate: 9 })).toEqual({ startDate: 5, endDate: 9 });
});
