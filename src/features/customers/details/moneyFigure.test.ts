import { moneyFigure } from './moneyFigure';

test.each([
  [125000, '₹125000'],
  [124.5, '₹124.50'],
  [0, '--'],
  [undefined, '--'],
])('%s reads %s', (amount, figure) => {
  expect(moneyFigure(amount)).toBe(figure);
});
