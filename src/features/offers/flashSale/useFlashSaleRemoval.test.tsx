import { act } from '@testing-library/react-native';
import type { Answer } from '@/core/api/http';
import type { MonolithPage } from '@/core/api/types/pages';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { useFlashSaleRemoval } from './useFlashSaleRemoval';

jest.mock('@/core/api/offerApi', () => ({ flashSale: jest.fn(), removeFlashSale: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
const api = jest.requireMock('@/core/api/offerApi');

const [rice, ghee] = [{ appExId: 1 }, { appExId: 2 }];
const noAnswer: Answer<never> = { ok: false, failure: { kind: 'no answer' } };
const yes = <T,>(data: T): Answer<T> => ({ ok: true, status: 200, data });
const list = (...results: MonolithPage<typeof rice>['results']) => yes({ count: results.length, results });

type Removal = ReturnType<typeof useFlashSaleRemoval>;

function Probe({ show }: { show: (removal: Removal) => void }) {
  show(useFlashSaleRemoval());
  return null;
}

/** The retailer wants to end the sale of rice. `REMOVE` and `LIST` are answered in turn, the last answer for ever. */
function askToRemoveRice(answers: { REMOVE: Answer<unknown>[]; LIST: Answer<unknown>[] }) {
  const asked: string[] = [];
  const answer = (name: keyof typeof answers) => async () => {
    asked.push(name);
    return answers[name].length > 1 ? answers[name].shift() : answers[name][0];
  };
  api.removeFlashSale.mockImplementation(answer('REMOVE'));
  api.flashSale.mockImplementation(answer('LIST'));
  let removal = {} as Removal;
  const show = (shown: Removal) => {
    removal = shown;
  };
  const { store } = renderInApp(<Probe show={show} />, {
    main: { flashSale: { count: 2, results: [rice, ghee] } },
  });
  act(() => removal.ask(rice));
  return {
    asked,
    confirm: () => act(async () => removal.confirm()),
    isAsking: () => removal.isAsking,
    sale: () => store.getState().main.flashSale,
  };
}

beforeEach(() => jest.mocked(showToast).mockClear());

test.each([
  ['is done at once', [yes({})], [list(ghee)], 'REMOVE'],
  ['was done although its answer got lost', [noAnswer], [list(ghee)], 'REMOVE LIST'],
  ['works at the second try', [noAnswer, yes({})], [list(rice, ghee)], 'REMOVE LIST REMOVE'],
])('a removal that %s takes one sale from the list and its count', async (_, REMOVE, LIST, requests) => {
  const { asked, confirm, isAsking, sale } = askToRemoveRice({ REMOVE, LIST });
  await confirm();
  expect(asked.join(' ')).toBe(requests);
  expect(sale()).toEqual({ count: 1, results: [ghee] });
  expect(isAsking()).toBe(false);
  expect(showToast).not.toHaveBeenCalled();
});

test('nothing is removed again before the list has told how things stand', async () => {
  const LIST = [noAnswer, noAnswer, noAnswer, list(rice, ghee)];
  const { asked, confirm, isAsking, sale } = askToRemoveRice({ REMOVE: [noAnswer, yes({})], LIST });
  await confirm();
  expect(asked.splice(0)).toEqual(['REMOVE', 'LIST', 'LIST', 'LIST']);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect([isAsking(), sale()?.count]).toEqual([true, 2]);
  await confirm();
  expect(asked).toEqual(['LIST', 'REMOVE']);
  expect([isAsking(), sale()?.count]).toEqual([false, 1]);
});
