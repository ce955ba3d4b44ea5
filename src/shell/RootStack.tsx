import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { OpeningTime } from '@/core/navigation/OpeningTime';
import type { RouteName, RouteParams } from '@/core/navigation/routes';
import { coveredPage } from '@/platform/coveredPage';
import { CrashBoundary } from '@/ui/CrashBoundary';
import { ROUTES } from './routes';

const ROUTE_NAMES = Object.keys(ROUTES) as RouteName[];
/**
 * The sign-in page comes first: the navigator falls back on the first route when a sign-out removes the
 * others.
 */
export const SIGNED_OUT_ROUTES: RouteName[] = [
  'Auth',
  ...ROUTE_NAMES.filter((name) => ROUTES[name].isOpen && name !== 'Auth'),
];

const Stack = createNativeStackNavigator<RouteParams>();

const periodLayout = ({ children }: { children: ReactNode }) => (
  <CrashBoundary>
    <OpeningTime>{children}</OpeningTime>
  </CrashBoundary>
);

interface RootStackProps {
  initialRouteName: RouteName;
  isSignedIn: boolean;
  /** Whether an app update is offered. The home then shows no popups. */
  appUpdatePopup: boolean;
}

export function RootStack({ initialRouteName, isSignedIn, appUpdatePopup }: RootStackProps) {
  function screenOf(name: RouteName) {
    const { screen, initialParams, hasPeriod, animation, idParam } = ROUTES[name];
    return (
      <Stack.Screen
        key={name}
        name={name}
        // The key makes the navigator replace the page after a sign-in, since the same route then shows the
        // tabs.
        navigationKey={name === 'NotFound' ? String(isSignedIn) : undefined}
        component={name === 'NotFound' && !isSignedIn ? ROUTES.Auth.screen : screen}
        getId={idParam && (({ params }) => String(Object(params)[idParam]))}
        initialParams={name === 'Store' && appUpdatePopup ? { appUpdatePopup } : initialParams}
        layout={hasPeriod ? periodLayout : undefined}
        options={animation && { animation }}
      />
    );
  }

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, presentation: coveredPage.presentation }}
      screenLayout={({ children }) => <CrashBoundary>{children}</CrashBoundary>}
    >
      {(isSignedIn ? ROUTE_NAMES : SIGNED_OUT_ROUTES).map(screenOf)}
    </Stack.Navigator>
  );
}
