import NetInfo from '@react-native-community/netinfo';

const ANSWER_WITHIN_MS = 3000;
const FIRST_LOOK_MS = 300;

/** Whether the internet can be reached, as far as the phone knows. A check that fails or takes too long says yes. */
export type IsOnline = () => Promise<boolean>;

export const isOnline: IsOnline = () =>
  new Promise((resolve) => {
    const unknown = setTimeout(() => resolve(true), ANSWER_WITHIN_MS);
    networkState()
      .then(
        ({ type, isConnected, isInternetReachable }) =>
          type === 'unknown' || (isConnected === true && isInternetReachable === true),
        () => true,
      )
      .then(resolve)
      .finally(() => clearTimeout(unknown));
  });

/** Android begins to look when it is first asked, and until then answers that there is no connection. */
async function networkState() {
  const state = await NetInfo.fetch();
  if (state.type !== 'unknown') return state;
  await new Promise((later) => setTimeout(later, FIRST_LOOK_MS));
  return NetInfo.refresh();
}
