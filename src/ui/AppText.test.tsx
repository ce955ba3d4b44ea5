import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';

test.each([
  ['SM', 'Orders', 16],
  ['SM', 'ऑर्डर', 20],
  ['SM', 'ಆರ್ಡರ್‌ಗಳು', 21],
  ['MD', 'ऑर्डर', 23],
  ['BIG', 'ऑर्डर', 68],
  ['XXS', '₹42', 14],
] as const)('a line of size %s has room for the letters of %s', (size, text, lineHeight) => {
  render(<AppText size={size}>{text}</AppText>);
  expect(StyleSheet.flatten(screen.getByText(text).props.style)).toMatchObject({ lineHeight });
});
