import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorRetry } from './ErrorRetry';
import { Spinner } from './Spinner';
import { COLORS } from './theme';

const ASK_AGAIN_MS = 2000;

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
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> & { preload: () => void } {
  const code = screenCode(load, name);
  // Nothing is lost with a failure: the screen asks again when it opens, and tells of it then.
  const preload = () => void code.load().catch(() => undefined);
  return Object.assign((props: Props) => <LazyScreen code={code} props={props} />, { preload });
}

/**
 * A part of a screen that most openings don't show. Its code loads when it is first drawn, or first has its `show`
 * true. Until it is there the screen stands without it; when the line breaks off, it is asked for again.
 */
export function lazyPart<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const code = screenCode(load, name);
  return (props) => <LazyPart code={code} props={props} />;
}

interface LazyProps<Props> {
  code: ScreenCode<Props>;
  props: Props;
}

function LazyPart<Props extends object>({ code, props }: LazyProps<Props>) {
  const isShown = !('show' in props) || props.show === true;
  const [hasShown, setHasShown] = useState(isShown);
  if (isShown && !hasShown) setHasShown(true);
  return hasShown && <Part code={code} props={props} />;
}

function Part<Props extends object>({ code, props }: LazyProps<Props>) {
  const { Screen, hasFailed, retry } = useScreenCode(code);
  const tryAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => tryAgain(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  return Screen && <Screen {...props} />;
}

function LazyScreen<Props extends object>({ code, props }: LazyProps<Props>) {
  const { Screen, hasFailed, retry } = useScreenCode(code);
  if (Screen) return <Screen {...props} />;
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
