import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/** Handles the phone's back button while the screen is in front, instead of the navigator. */
export function useBackButton(goBack: () => void) {
  'use no memo';
  const press = useEffectEvent(() => {
    goBack();
    return true;
  });
  // The same function for the screen's whole life: a new one would register again at every render.
  useFocusEffect(useCallback(() => onBackButton(() => press()), []));
}
