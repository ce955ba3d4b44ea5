import { act, renderHook } from '@testing-library/react-native';
import type { Answer } from '@/core/api/http';
import { useSingleCard } from './useSingleCard';

test('a second link to the open page shows its own card, whenever the first one comes', async () => {
  const answers: Record<string, (answer: Answer<string>) => void> = {};
  const load = (id: string) =>
    new Promise<Answer<string>>((resolve) => {
      answers[id] = resolve;
    });
  const answer = (id: string) =>
    act(async () => answers[id]?.({ ok: true, status: 200, data: `card ${id}` }));
  const { result, rerender } = renderHook(({ id }: { id: string }) => useSingleCard(id, load), {
    initialProps: { id: '1' },
  });
  await act(async () => new Promise((resolve) => setTimeout(resolve)));

  rerender({ id: '2' });
  await act(async () => new Promise((resolve) => setTimeout(resolve)));
  await answer('2');
  await answer('1');
  expect(result.current.state).toEqual({ kind: 'ready', card: 'card 2' });

  rerender({ id: '3' });
  expect(result.current.state).toEqual({ kind: 'loading' });
});
