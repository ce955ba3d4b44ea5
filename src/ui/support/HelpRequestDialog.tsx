import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CloseCircleIcon } from '../drawings/CloseCircleIcon';
import { CloseIcon } from '../drawings/CloseIcon';
import { Spinner } from '../Spinner';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import type { HelpRequest } from './useHelpRequest';

interface Props {
  request: HelpRequest;
  /** Shown after a successful request. */
  children: ReactNode;
}

/** The progress of a request for help: a spinner, then the outcome. */
export function HelpRequestDialog({ request: { isShown, state, send, close }, children }: Props) {
  const text = useText();

  const outcome = (
    <>
      <Touchable aria-label={text('CLOSE')} style={styles.close} onPress={close}>
        <CloseIcon width={48} height={48} viewBox="-9 -9 42 42" />
      </Touchable>
      {state === 'error' ? (
        <>
          <CloseCircleIcon width={80} height={80} fill={COLORS.RED} stroke={COLORS.WHITE} />
          <AppText role="alert" size="LG" align="center">
            {text('OOPS_SOMETHING_WENT_WRONG')}
          </AppText>
          <Button
            color="RED"
            label={text('RETRY').toUpperCase()}
            textStyles={{ weight: 'BLACK' }}
            style={styles.retry}
            onPress={send}
          />
        </>
      ) : (
        children
      )}
    </>
  );
  return (
    <AppModal
      show={isShown}
      onClose={close}
      type={AppModalType.DIALOG}
      label={text('SUPPORT')}
      style={{ modalContainer: styles.box }}
      body={
        <View style={styles.body}>{state === 'loading' ? <Spinner size={96} color="GREEN" /> : outcome}</View>
      }
    />
  );
}

const styles = StyleSheet.create({
  box: { width: '80%' },
  body: { alignItems: 'center', gap: SPACERS[3], padding: SPACERS[4], paddingBottom: SPACERS[6] },
  close: { alignSelf: 'flex-end', margin: -SPACERS[3] },
  retry: { alignSelf: 'stretch', marginHorizontal: SPACERS[4] },
});
