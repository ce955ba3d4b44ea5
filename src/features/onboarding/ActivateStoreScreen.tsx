import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { errorToast } from '@/core/helpers/errorToast';
import type { TextKey } from '@/core/texts';
import { AppText } from '@/ui/AppText';
import { AppTextInput } from '@/ui/AppTextInput';
import { Button } from '@/ui/Button';
import { ActivateStoreIllustration } from '@/ui/drawings/ActivateStoreIllustration';
import { CheckboxIcon } from '@/ui/drawings/CheckboxIcon';
import { Page } from '@/ui/Page';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { WaysOut } from './components/WaysOut';
import { useRelisting } from './useRelisting';

const PLEDGES: TextKey[] = [
  'I_AGREE_TO_DELIVER_ORDER',
  'I_COMMIT_NOT_TO_CANCELLING_MY_ORDER',
  'I_PROMISE_TO_PROMPTLY_RESPOND_TO_CALLS',
  'I_PROMISE_TO_REGULARLY_UPDATE_MY_INVENTORY',
];

/**
 * Relists a delisted shop. Every control here needs `isActivateStore`, or its press would open this page
 * again.
 */
export function ActivateStoreScreen() {
  const text = useText();
  const { phoneNumber, otp, setOtp, resendClock, resendOTP, isLoading, relist } = useRelisting();
  const [accepted, setAccepted] = useState<TextKey[]>([]);

  function toggle(pledge: TextKey) {
    const others = accepted.filter((each) => each !== pledge);
    setAccepted(accepted.includes(pledge) ? others : [...accepted, pledge]);
  }

  function submit() {
    if (accepted.length === PLEDGES.length) relist();
    else errorToast('Please accept all the terms of agreement!', false);
  }

  return (
    <Page screen="Activate_Store" pageTitle={text('ACTIVATE_STORE')} isWhiteHeader isActivateStore isForm>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <View style={styles.illustration}>
          <ActivateStoreIllustration />
        </View>
        <View style={styles.card}>
          <View>
            <AppText weight="BLACK">{text('WELCOME_BACK_TO_KIROVO')}</AppText>
            <AppText>{text('PLEASE_AGREE_TO_THE_TERMS_BELOW')}</AppText>
          </View>
          <View>
            {PLEDGES.map((pledge) => (
              <Touchable
                key={pledge}
                isActivateStore
                role="checkbox"
                aria-checked={accepted.includes(pledge)}
                style={styles.pledge}
                onPress={() => toggle(pledge)}
              >
                <View style={styles.tickBox}>
                  <CheckboxIcon checked={accepted.includes(pledge)} />
                </View>
                <AppText size="MD" weight="BOLD" style={styles.pledgeText}>
                  {text(pledge)}
                </AppText>
              </Touchable>
            ))}
          </View>
          <View style={styles.divider} />
          <AppText align="center">
            <AppText weight="BLACK">Enter OTP</AppText>
            {'\u00a0sent to\u00a0'}
            <AppText weight="BLACK">{phoneNumber}</AppText>
          </AppText>
          <View>
            <AppTextInput
              aria-label={text('ENTER_OTP')}
              inputMode="tel"
              autoComplete="one-time-code"
              holds="one word"
              maxLength={4}
              value={otp}
              onChangeText={setOtp}
              style={styles.field}
            />
            <Button
              label={text('SUBMIT')}
              isActivateStore
              isBusy={isLoading}
              disabled={otp === ''}
              style={styles.submit}
              onPress={submit}
            />
          </View>
          {resendClock ? (
            <AppText align="center" style={styles.resend}>
              {text('RESEND_OTP_IN', { time: resendClock })}
            </AppText>
          ) : (
            <Touchable isActivateStore style={styles.resend} onPress={resendOTP}>
              <AppText weight="BLACK" color="BLUE" align="center">
                {text('RESEND_OTP')}
              </AppText>
            </Touchable>
          )}
        </View>
        <WaysOut />
      </ScrollView>
    </Page>
  );
}

/** How far the illustration overlaps the card. */
const OVERLAP = 100;

const styles = StyleSheet.create({
  body: { padding: SPACERS[4], paddingBottom: SPACERS[2] },
  illustration: { alignItems: 'center', zIndex: 1 },
  card: {
    gap: SPACERS[4],
    marginTop: -OVERLAP,
    paddingTop: OVERLAP + SPACERS[4],
    paddingBottom: SPACERS[4],
    paddingHorizontal: SPACERS[4],
    borderRadius: 24,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  pledge: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: SPACERS[2] },
  tickBox: { width: '20%', alignItems: 'center' },
  pledgeText: { flex: 1 },
  divider: { height: 1, backgroundColor: COLORS.WHITE },
  field: {
    minHeight: 48,
    borderWidth: 0,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    textAlign: 'center',
    backgroundColor: COLORS.WHITE,
  },
  submit: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  resend: { minHeight: 24, justifyContent: 'center' },
});
