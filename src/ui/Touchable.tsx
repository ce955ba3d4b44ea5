import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useId, useState } from 'react';
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useMain } from '@/core/state/hooks';
import { isStrayTap } from './secondTap';

const LEAST_TOUCH_SIZE = 44;

export interface TouchableProps
  extends Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress' | 'onLongPress'> {
  onPress?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The press does nothing. The faded look is the caller's: a chosen row is disabled too. */
  disabled?: boolean;
  underlayColor?: string;
  /** Its content covers the underlay, so it fades under the finger instead. */
  isPicture?: boolean;
  /** Belongs to the re-activation of a delisted shop, so it keeps working there. */
  isActivateStore?: boolean;
  ref?: Ref<View>;
}

/**
 * The press target of the whole app: a button named by its text (an icon alone needs an `aria-label`). While
 * the shop is delisted, every press leads to its re-activation instead. The second half of a double tap does nothing on
 * a control that the first half has brought.
 */
export function Touchable({
  onPress,
  onLayout,
  children,
  style,
  disabled = false,
  underlayColor = '#0000001A',
  isPicture = false,
  isActivateStore = false,
  ...target
}: TouchableProps) {
  // Outside any screen (a dialog of the app itself, the start's error block) there is nowhere to lead to.
  const screen = useContext(NavigationContext);
  const isDelisted = useMain((main) => main.profile?.isDelistedStore === true);
  const [reach, setReach] = useState({ x: 0, y: 0 });

  const id = useId();

  function press(event: GestureResponderEvent) {
    if (isStrayTap(event, id) || disabled) return;
    if (screen && isDelisted && !isActivateStore) screen.navigate('ActivateStore');
    else onPress?.(event);
  }

  function measure(event: LayoutChangeEvent) {
    const { width, height } = event.nativeEvent.layout;
    const x = Math.max(0, (LEAST_TOUCH_SIZE - width) / 2);
    const y = Math.max(0, (LEAST_TOUCH_SIZE - height) / 2);
    if (x !== reach.x || y !== reach.y) setReach({ x, y });
    onLayout?.(event);
  }

  const isWeb = Platform.OS === 'web';
  const beyond = { left: reach.x, right: reach.x, top: reach.y, bottom: reach.y };
  const pressedLook = isPicture ? styles.faded : { backgroundColor: underlayColor };
  return (
    <Pressable
      role="button"
      hitSlop={beyond}
      {...target}
      // On the phone a disabled control still takes the touch, or the row around it would be pressed instead.
      // A false here would tell its screen reader that the control works.
      disabled={isWeb ? disabled : undefined}
      aria-disabled={disabled}
      onLayout={measure}
      onPress={press}
      style={({ pressed }) => [styles.base, style, pressed && pressedLook]}
    >
      {isWeb && (reach.x > 0 || reach.y > 0) && (
        // Browsers know no hit slop.
        <View
          style={{ position: 'absolute', left: -reach.x, right: -reach.x, top: -reach.y, bottom: -reach.y }}
        />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ base: { borderRadius: 2 }, faded: { opacity: 0.6 } });
