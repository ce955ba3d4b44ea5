import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { whenIdle } from '@/platform/whenIdle';
import { AppText } from './AppText';
import { DrawingTurns, drawingTurns, InTurn, useRowInTurn } from './inTurn';

jest.mock('@/platform/whenIdle');

const BLOCKS = ['SMS', 'Coupons', 'Reviews', 'Banners', 'Combos', 'Values'];
const drawn = () => BLOCKS.filter((block) => screen.queryByText(block));
/** The phone has a moment for what has asked for one. */
const idle = () => {
  const asked = jest.mocked(whenIdle).mock.calls.splice(0);
  act(() => {
    for (const [task] of asked) task();
  });
};

afterEach(() => jest.useRealTimers());

test('blocks are drawn three in each idle moment, or at once when the retailer scrolls', () => {
  const turns = drawingTurns();
  const page = (blocks: string[]) => (
    <DrawingTurns value={turns}>
      {blocks.map((block) => (
        <InTurn key={block}>
          <AppText>{block}</AppText>
        </InTurn>
      ))}
    </DrawingTurns>
  );
  const { rerender } = render(page(BLOCKS));
  expect(drawn()).toEqual([]);
  idle();
  expect(drawn()).toEqual(['SMS', 'Coupons', 'Reviews']);
  act(turns.hurry);
  expect(drawn()).toEqual(['SMS', 'Coupons', 'Reviews', 'Banners']);

  // A block that goes before its turn doesn't hold up the others.
  rerender(page(BLOCKS.filter((block) => block !== 'Combos')));
  idle();
  expect(drawn()).toEqual(['SMS', 'Coupons', 'Reviews', 'Banners', 'Values']);
  idle();
  rerender(page(BLOCKS));
  idle();
  expect(drawn()).toEqual(BLOCKS);
});

function Row() {
  const { data, onTouchStart, fullWidth } = useRowInTurn(BLOCKS);
  return (
    <FlatList
      horizontal
      testID="row"
      contentContainerStyle={fullWidth}
      data={data}
      onTouchStart={onTouchStart}
      renderItem={({ item }) => <AppText>{item}</AppText>}
    />
  );
}

test('the cards of a row that are out of sight come after the blocks, or at a touch', () => {
  jest.useFakeTimers();
  const page = (
    <DrawingTurns value={drawingTurns()}>
      <Row />
      <InTurn>
        <AppText>Referral</AppText>
      </InTurn>
    </DrawingTurns>
  );
  render(page);
  // As many as the window of the tests is wide.
  const inSight = BLOCKS.slice(0, 3);
  expect(drawn()).toEqual(inSight);
  act(() => jest.advanceTimersByTime(1000));
  idle();
  expect(screen.getByText('Referral')).toBeTruthy();
  expect(drawn()).toEqual(inSight);
  idle();
  expect(drawn()).toEqual(BLOCKS);

  screen.unmount();
  render(page);
  fireEvent(screen.getByTestId('row'), 'touchStart');
  expect(drawn()).toEqual(BLOCKS);
});
