import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { LatestReviews } from './LatestReviews';

test.each([
  [0, 0, false],
  [2, 1, false],
  [1, 1, true],
])('with %i good and %i bad reviews the shop is warned: %s', (positiveCount, negativeCount, isWarned) => {
  renderInApp(<LatestReviews summary={{ count: 1, results: [], positiveCount, negativeCount }} />);
  expect(screen.queryByText(/negative reviews very high/) !== null).toBe(isWarned);
});
