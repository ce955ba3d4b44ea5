import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorRetry } from './ErrorRetry';
import { Spinner } from './Spinner';
import { COLORS } from './theme';

interface ScreenCode<Props> {
  /** The screen, once its code is there. */
  screen: ComponentType<Props> | null;
  load: () => Promise<ComponentType<Props>>;
}

/** The code of a screen, which waits for its first use. Phones have all of it; browsers fetch it over the line. */
export function screenCode<Name extends string, Props>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ScreenCode<Props> {
  const code: ScreenCode<Props> = {
    screen: null,
    load: async () => {
      code.screen = (await load())[name];
      return code.screen;
    },
  };
  return code;
}

/**
 * Loads the code when it is first drawn. React's own `lazy` would hold the screen back for 300 ms once
 * something was drawn in its place, even on a phone, where the code is there at once.
 */
export function useScreenCode<Props>(code: ScreenCode<Props>) {
  const [Screen, setScreen] = useState(() => code.screen);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    code.load().then(
      (screen) => setScreen(() => screen),
      (error) => {
        setHasFailed(true);
        // A line that broke off is nothing to report, a fault in the code is.
        if (error?.name !== 'AsyncRequireError') throw error;
      },
    );
  }, [code, Screen, hasFailed]);

  return { Screen, hasFailed, retry: () => setHasFailed(false) };
}

/** A screen whose code loads when it is first opened, unless `preload` has asked for it sooner. */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType & { preload: () => void } {
  const code = screenCode(load, name);
  // Nothing is lost with a failure: the screen asks again when it opens, and tells of it then.
  const preload = () => void code.load().catch(() => undefined);
  return Object.assign(() => <LazyScreen code={code} />, { preload });
}

function LazyScreen({ code }: { code: ScreenCode<object> }) {
  const { Screen, hasFailed, retry } = useScreenCode(code);
  if (Screen) return <Screen />;
  if (hasFailed) return <ErrorRetry isActivateStore showImage handleRetry={retry} />;
  return (
    <View style={styles.loading}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
