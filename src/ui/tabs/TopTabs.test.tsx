import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppModal } from '../AppModal';
import { AppTextInput } from '../AppTextInput';
import { renderInApp } from '../testing';
import { TabLabel, TopTabs } from './TopTabs';

const pending = { key: 'Pending' };
const tabs = [pending, { key: 'Paid' }];

function Payments({ onSelect }: { onSelect: (key: string) => void }) {
  const [selected, setSelected] = useState(pending);
  return (
    <TopTabs
      tabs={tabs}
      selected={selected}
      onSelect={(tab) => {
        setSelected(tab);
        onSelect(tab.key);
      }}
      renderLabel={({ key }, isSelected) => <TabLabel title={key} isSelected={isSelected} />}
    >
      {({ key }) => <AppTextInput aria-label={`${key} note`} />}
    </TopTabs>
  );
}

test('a press changes the page, and the hidden one lives on', () => {
  const onSelect = jest.fn();
  renderInApp(<Payments onSelect={onSelect} />);
  const note = screen.getByLabelText('Pending note');
  fireEvent.press(screen.getByRole('tab', { name: 'Paid' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Paid', selected: true }));
  expect(onSelect.mock.calls).toEqual([['Paid']]);
  expect(screen.getByLabelText('Paid note')).toBeVisible();
  expect(note).toBeOnTheScreen();
  expect(note).not.toBeVisible();
});

test.each([
  ['to the left opens the next tab', -100, 0, [['Paid']]],
  ['past the first tab does nothing', 100, 0, []],
  ['that is short does nothing', -40, 0, []],
  ['that is mostly a scroll does nothing', -100, 90, []],
])('a swipe %s', (_, across, down, calls) => {
  const onSelect = jest.fn();
  renderInApp(<Payments onSelect={onSelect} />);
  const page = screen.getByTestId('tab page').props;
  const end = { nativeEvent: { pageX: 200 + across, pageY: 300 + down } };
  page.onStartShouldSetResponderCapture({ nativeEvent: { pageX: 200, pageY: 300 } });
  if (page.onMoveShouldSetResponder(end)) act(() => page.onResponderRelease(end));
  expect(onSelect.mock.calls).toEqual(calls);
});

test('a swipe in a sheet leaves the page behind it alone', () => {
  renderInApp(
    <TopTabs tabs={tabs} selected={pending} onSelect={jest.fn()} renderLabel={() => null}>
      <AppModal onClose={jest.fn()} body={<AppTextInput aria-label="Search" />} />
    </TopTabs>,
  );
  // The phone asks every view from the outermost to the touched one.
  const way = [];
  for (let view = screen.getByLabelText('Search').parent; view; view = view.parent) way.unshift(view.props);
  for (const view of way)
    view.onStartShouldSetResponderCapture?.({ nativeEvent: { pageX: 200, pageY: 300 } });
  const page = screen.getByTestId('tab page').props;
  expect(page.onMoveShouldSetResponder({ nativeEvent: { pageX: 100, pageY: 300 } })).toBe(false);
});
