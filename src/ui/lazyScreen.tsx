import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorRetry } from './ErrorRetry';
import { Spinner } from './Spinner';
import { COLORS } from './theme';

const ASK_AGAIN_MS = 2000;

interface ScreenCode<Props> {
  /** The component, or null until its code is loaded. */
  screen: ComponentType<Props> | null;
  load: () => Promise<ComponentType<Props>>;
}

/** The code of a screen, loaded at its first use. On phones it is part of the app; browsers download it. */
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
 * Loads the code when the component first renders. Unlike React's `lazy`, this doesn't delay the screen by 300 ms
 * after a fallback was shown, which would affect phones too.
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
        // A lost connection is expected, so rethrow only errors in the code itself.
        if (error?.name !== 'AsyncRequireError') throw error;
      },
    );
  }, [code, Screen, hasFailed]);

  return { Screen, hasFailed, retry: () => setHasFailed(false) };
}

/** A screen whose code is loaded when it first opens, or earlier with `preload`. */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> & { preload: () => Promise<unknown> } {
  const code = screenCode(load, name);
  // A failure can be ignored here: the screen loads its code again when it opens, and shows an error if that fails.
  const preload = () => code.load().catch(() => undefined);
  return Object.assign((props: Props) => <LazyScreen code={code} props={props} />, { preload });
}

/**
 * A part of a screen that is rarely shown. Its code is loaded when the part first renders, or when its `show` first
 * becomes true. Until then the screen renders without it. After a lost connection the next use loads it again.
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
