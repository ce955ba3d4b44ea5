import NetInfo from '@react-native-community/netinfo';

const ANSWER_WITHIN_MS = 3000;

/** Whether the internet can be reached, as far as the phone knows. A check that fails or takes too long says yes. */
export type IsOnline = () => Promise<boolean>;

export const isOnline: IsOnline = () =>
  new Promise((resolve) => {
    const unknown = setTimeout(() => resolve(true), ANSWER_WITHIN_MS);
    NetInfo.fetch()
      .then(
        ({ isConnected, isInternetReachable }) => isConnected === true && isInternetReachable === true,
        () => true,
      )
      .then(resolve)
      .finally(() => clearTimeout(unknown));
  });
