import { act, render, screen } from '@testing-library/react-native';
import { whenIdle } from '@/platform/whenIdle';
import { AppText } from '@/ui/AppText';
import { drawingTurns, InTurn } from './inTurn';

jest.mock('@/platform/whenIdle');

const BLOCKS = ['SMS', 'Coupons', 'Reviews', 'Combos'];
const drawn = () => BLOCKS.filter((block) => screen.queryByText(block));
/** The phone has a moment for what has asked for one. */
const idle = () => {
  const asked = jest.mocked(whenIdle).mock.calls.splice(0);
  act(() => {
    for (const [task] of asked) task();
  });
};

test('blocks are drawn one in each idle moment, or at once when the retailer scrolls', () => {
  const turns = drawingTurns();
  const page = (blocks: string[]) => (
    <>
      {blocks.map((block) => (
        <InTurn key={block} turns={turns}>
          <AppText>{block}</AppText>
        </InTurn>
      ))}
    </>
  );
  const { rerender } = render(page(BLOCKS));
  expect(drawn()).toEqual([]);
  idle();
  expect(drawn()).toEqual(['SMS']);
  act(turns.hurry);
  expect(drawn()).toEqual(['SMS', 'Coupons']);

  // A block that goes before its turn doesn't hold up the others.
  rerender(page(BLOCKS.filter((block) => block !== 'Reviews')));
  idle();
  expect(drawn()).toEqual(['SMS', 'Coupons', 'Combos']);
  idle();
  rerender(page(BLOCKS));
  idle();
  expect(drawn()).toEqual(BLOCKS);
});
