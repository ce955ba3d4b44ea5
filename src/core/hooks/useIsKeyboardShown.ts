import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the phone's keyboard is open, for pages that then hide a part. Always false in a browser. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const showing = Keyboard.addListener('keyboardDidShow', () => setIsShown(true));
    const hiding = Keyboard.addListener('keyboardDidHide', () => setIsShown(false));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return isShown;
}
