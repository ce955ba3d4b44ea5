import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/** Takes the phone's back button from the navigator while the screen is in view. */
export function useBackButton(goBack: () => void) {
  'use no memo';
  const press = useEffectEvent(() => {
    goBack();
    return true;
  });
  // One function for the life of the screen: a new one would listen anew at every drawing.
  useFocusEffect(useCallback(() => onBackButton(() => press()), []));
}
