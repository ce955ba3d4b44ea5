import { act, screen, userEvent } from '@testing-library/react-native';
import type { Profile } from '@/core/api/types/account';
import { updateState } from '@/core/state/actions';
import { AppText } from './AppText';
import { Touchable } from './Touchable';
import { renderInApp } from './testing';

const NAME = 'Accept';
const delisted: Profile = { code: 7, isDelistedStore: true };
const listed: Profile = { code: 7, isDelistedStore: false };
const toActivation = expect.objectContaining({ payload: expect.objectContaining({ name: 'ActivateStore' }) });

test.each([
  ['no shop yet', { profile: null }, {}, 'acts'],
  ['a listed shop', { profile: listed }, {}, 'acts'],
  ['a delisted shop', { profile: delisted }, {}, 'leads to re-activation'],
  ['a control of the re-activation', { profile: delisted }, { isActivateStore: true }, 'acts'],
  ['a disabled control', { profile: listed }, { disabled: true }, 'does nothing'],
  ['a disabled control of a delisted shop', { profile: delisted }, { disabled: true }, 'does nothing'],
])('%s: a press %s', async (_case, main, props, outcome) => {
  const accept = jest.fn();
  const { navigated } = renderInApp(
    <Touchable onPress={accept} {...props}>
      <AppText>{NAME}</AppText>
    </Touchable>,
    { main },
  );
  const isDisabled = 'disabled' in props;
  await userEvent.press(screen.getByRole('button', { name: NAME, disabled: isDisabled }));
  expect(accept).toHaveBeenCalledTimes(outcome === 'acts' ? 1 : 0);
  expect(navigated).toEqual(outcome === 'leads to re-activation' ? [toActivation] : []);
});

test('the control works again as soon as the shop is listed again', async () => {
  const accept = jest.fn();
  const { store } = renderInApp(<Touchable aria-label={NAME} onPress={accept} />, {
    main: { profile: delisted },
  });
  act(() => void store.dispatch(updateState({ profile: listed })));
  await userEvent.press(screen.getByRole('button', { name: NAME }));
  expect(accept).toHaveBeenCalledTimes(1);
});
