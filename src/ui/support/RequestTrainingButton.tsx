import { StyleSheet, View } from 'react-native';
import { logTranning } from '@/core/api/accountApi';
import { Kirovo } from '@/core/constants/Kirovo';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { openLink } from '@/platform/links';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CallIcon } from '../drawings/CallIcon';
import { RequestReceivedIllustration } from '../drawings/RequestReceivedIllustration';
import { SuccessBadgeIcon } from '../drawings/SuccessBadgeIcon';
import { TrainingIcon } from '../drawings/TrainingIcon';
import { TrainingVideoIllustration } from '../drawings/TrainingVideoIllustration';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import { HelpButton } from './HelpButton';
import { HelpRequestDialog } from './HelpRequestDialog';
import { useHelpRequest } from './useHelpRequest';
import { useShopOfEvents } from './useShopOfEvents';

interface Props {
  /**
   * The appearance: a row of the account menu, a bar below tips and posts, or by default a button of the support
   * sheet.
   */
  view?: 'account_page' | 'store_perf_indicator_detail' | '';
  /** If `requestTrainingViaDeeplink` is set, the request is sent at once. */
  route?: { params?: { requestTrainingViaDeeplink?: string } };
  /** Called with false when the dialog closes. */
  toggleHelp?: (isShown: boolean) => void;
}

/** Requests a training on the app from the marketplace's staff. */
export function RequestTrainingButton({ view = '', route, toggleHelp }: Props) {
  const text = useText();
  const shop = useShopOfEvents();
  const training = useHelpRequest({
    ask: () =>
      logTranning('POST', undefined, {
        source: 'STORE',
        storeCode: shop.storeId,
        tranningIdentifier: true,
      }),
    onClose: () => toggleHelp?.(false),
    isAskedByLink: Boolean(route?.params?.requestTrainingViaDeeplink),
  });
  const isFirstRequest = training.data?.status === true;

  function ask(screen: string) {
    const button = buttonNames.REQUEST_TRAINING_CLICKED;
    logButtonClick({ button, screen, ...shop });
    weLogEvent({ BUTTON: button, screen, ...shop });
    training.send();
  }

  function callSupport() {
    void openLink(`tel: +91${Kirovo.supportNumber}`);
    training.close();
  }

  return (
    <>
      {view === 'account_page' && <MenuRow onPress={() => ask(screenNames.ACCOUNT_PAGE)} />}
      {view === 'store_perf_indicator_detail' && <NeedHelpFooter onPress={training.send} />}
      {!view && (
        <HelpButton
          Icon={TrainingIcon}
          label={text('REQUEST_TRAINING')}
          onPress={() => ask(screenNames.MY_SHOP)}
        />
      )}
      <HelpRequestDialog request={training}>
        {isFirstRequest ? <SuccessBadgeIcon width={96} height={96} /> : <RequestReceivedIllustration />}
        <AppText size="LG" align="center">
          {text(isFirstRequest ? 'YOUR_TRANING_REQ_RECEIVED' : 'YOUR_TRANING_REQ_ALREADY_RECEIVED')}
        </AppText>
        <AppText size="MD" color="BLACK_72" align="center">
          {text('OUR_TEAM_WILL_GET_IN_TOUCH_ASAP')}
        </AppText>
        <Button
          label={text('CONTACT_US')}
          Icon={CallIcon}
          iconSize={24}
          textStyles={{ size: 'XREG' }}
          style={styles.contact}
          onPress={callSupport}
        />
      </HelpRequestDialog>
    </>
  );
}

function MenuRow({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <View style={styles.disc} />
      <View>
        <TrainingIcon color={COLORS.BLUE_DARK} strokeWidth={1.5} />
      </View>
      <AppText style={styles.rowText}>{text('REQUEST_TRAINING')}</AppText>
      <View style={styles.badge}>
        <AppText size="SM" color="RED">
          {text('NEW').toUpperCase()}
        </AppText>
      </View>
    </Touchable>
  );
}

function NeedHelpFooter({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <Touchable style={styles.footer} underlayColor={COLORS.BLUE_DARK} onPress={onPress}>
      <View style={styles.footerWords}>
        <AppText weight="BOLD" color="WHITE">{`${text('NEED_HELP')}?`}</AppText>
        <View style={styles.pill}>
          <AppText size="SM" weight="BOLD" color="BLUE" align="center">
            {text('REQUEST_TRAINING').toUpperCase()}
          </AppText>
        </View>
      </View>
      <TrainingVideoIllustration />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  disc: {
    position: 'absolute',
    left: 5,
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: COLORS.YELLOW,
  },
  rowText: { flexShrink: 1, marginLeft: SPACERS[4] },
  badge: {
    marginLeft: SPACERS[2],
    paddingHorizontal: SPACERS[2],
    borderRadius: 8,
    backgroundColor: COLORS.YELLOW,
  },

  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: SPACERS[4],
    overflow: 'hidden',
    borderRadius: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: COLORS.BLUE,
  },
  footerWords: {
    flexShrink: 1,
    alignItems: 'flex-start',
    gap: SPACERS[2],
    paddingVertical: SPACERS[4],
    paddingHorizontal: SPACERS[2],
  },
  pill: {
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },

  contact: { alignSelf: 'stretch', marginHorizontal: SPACERS[4] },
});
