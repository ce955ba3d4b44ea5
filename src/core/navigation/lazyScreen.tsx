import { type ComponentType, lazy, Suspense } from 'react';
import { ActivityIndicator, View } from 'react-native';

/** A screen whose code loads when it is first opened. */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  const Screen = lazy(async () => ({ default: (await load())[name] }));
  return function LazyScreen() {
    return (
      <Suspense
        fallback={
          <View style={{ flex: 1, justifyContent: 'center' }}>
            <ActivityIndicator size={32} color="#2b2ba0" />
          </View>
        }
      >
        <Screen />
      </Suspense>
    );
  };
}
