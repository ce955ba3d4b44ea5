import { act, screen } from '@testing-library/react-native';
import { updateState } from '@/core/state/actions';
import { AppText } from './AppText';
import { renderInApp } from './testing';
import { fillText, useText } from './useText';

test.each([
  ['Add {productCount} Product(s)?', { productCount: 3 }, 'Add 3 Product(s)?'],
  ['{rate}% is high, {rate}%!', { rate: '5.01' }, '5.01% is high, 5.01%!'],
  ['under “{categoryName}”', { categoryName: 'Dal $& {rate}' }, 'under “Dal $& {rate}”'],
  ['at {time}', { rate: 5 }, 'at {time}'],
])('%s filled with %j', (template, values, filled) => {
  expect(fillText(template, values)).toBe(filled);
});

function Greeting() {
  const text = useText();
  return <AppText>{text('OTP_SENT_TO_NOTE', { number: 98 })}</AppText>;
}

test('a text follows the language', () => {
  const texts = { en: 'OTP has been sent to {number}', te: '{number}కి OTP పంపించాం' };
  const { store } = renderInApp(<Greeting />, { main: { Strings: { OTP_SENT_TO_NOTE: texts } } });
  expect(screen.getByText('OTP has been sent to 98')).toBeOnTheScreen();

  act(() => store.dispatch(updateState({ language: 'te' })));
  expect(screen.getByText('98కి OTP పంపించాం')).toBeOnTheScreen();
});
