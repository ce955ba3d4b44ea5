import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInApp } from '../testing';
import { TextField } from './FormField';
import { SearchField } from './SearchField';
import { Switch } from './Switch';

function Search({ onSearch }: { onSearch: (text: string) => void }) {
  const [value, setValue] = useState('');
  const field = { value, onSearch, onChangeText: setValue };
  return <SearchField {...field} placeholder="Search" delayMs={100} hasClearIcon />;
}

describe('the search field', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function type(text: string, thenWaitMs: number) {
    fireEvent.changeText(screen.getByLabelText('Search'), text);
    act(() => jest.advanceTimersByTime(thenWaitMs));
  }

  test('searches once for each pause, and not after it has closed', () => {
    const onSearch = jest.fn();
    renderInApp(<Search onSearch={onSearch} />);
    type('r', 99);
    type('ri', 100);
    type('ric', 99);
    screen.unmount();
    jest.advanceTimersByTime(100);
    expect(onSearch.mock.calls).toEqual([['ri']]);
  });

  test('clears at once, and forgets what was waiting', () => {
    const onSearch = jest.fn();
    renderInApp(<Search onSearch={onSearch} />);
    type('rice', 50);
    fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
    act(() => jest.advanceTimersByTime(100));
    expect(onSearch.mock.calls).toEqual([['']]);
    expect(screen.getByLabelText('Search')).toHaveDisplayValue('');
    expect(screen.queryByRole('button')).toBeNull();
  });
});

test.each([
  ['asks for the other value', false, false, [[false]]],
  ['does nothing while disabled', true, false, []],
  ['does nothing in a delisted shop', false, true, []],
])('a switch %s', (_, disabled, isDelistedStore, calls) => {
  const change = jest.fn();
  renderInApp(<Switch label="Stock" value disabled={disabled} onValueChange={change} />, {
    main: { profile: { isDelistedStore } as never },
  });
  fireEvent.press(screen.getByRole('switch', { name: 'Stock', checked: true }));
  expect(change.mock.calls).toEqual(calls);
});

const IFSC = { holds: 'one word', maxLength: 11 } as const;
const PHONE = { holds: 'phone number', value: '987' } as const;

test.each([
  ['a phone number with all that a copy brings along', PHONE, '+91 98765-43210', '9876543210'],
  ['no phone number that is too long', PHONE, '98765432101', undefined],
  [
    'a shorter one in place of one that was loaded too long',
    { ...PHONE, value: '123456789012' },
    '12345678901',
    '12345678901',
  ],
  ['a code without the blank behind it', IFSC, 'HDFC0001234 ', 'HDFC0001234'],
  ['no code that is too long', IFSC, 'HDFC00012345', undefined],
])('a field takes %s', (_, field, typed, taken) => {
  const onChangeText = jest.fn();
  renderInApp(<TextField label="Field" {...field} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Field'), typed);
  expect(onChangeText.mock.calls).toEqual(taken === undefined ? [] : [[taken]]);
});

test("a text field is named by its label, and tells what is wrong in the retailer's language", () => {
  const error = { en: 'Too short', hi: 'बहुत छोटा', mr: '', gu: '', kn: '', te: '' };
  renderInApp(<TextField label="Name" value="A" error={error} />, { main: { language: 'hi' } });
  expect(screen.getByLabelText('Name')).toHaveDisplayValue('A');
  expect(screen.getByRole('alert')).toHaveTextContent('बहुत छोटा');
});
