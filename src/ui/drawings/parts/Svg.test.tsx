import { render, screen } from '@testing-library/react-native';
import { Svg } from './Svg';

test('a drawing with a name is read out on the phone, an ornament is not', () => {
  render(<Svg aria-label="Paid" />);
  expect(screen.toJSON()).toMatchObject({ props: { accessible: true, accessibilityLabel: 'Paid' } });
  screen.rerender(<Svg />);
  expect(screen.toJSON()).not.toMatchObject({ props: { accessible: true } });
});
