import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { userFeedback } from '@/core/api/appApi';
import { isLost, mayHaveBeenDone } from '@/core/api/failures';
import { Kirovo } from '@/core/constants/Kirovo';
import { openUrl } from '@/core/helpers/openUrl';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { stringsTable, type TextKey } from '@/core/texts';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { AppTextInput } from '@/ui/AppTextInput';
import { Button } from '@/ui/Button';
import { StarIcon } from '@/ui/drawings/StarIcon';
import { FootBar } from '@/ui/FootBar';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';

const STARS = [1, 2, 3, 4, 5];
const BEST = 5;
const screen = screenNames.ACCOUNT_PAGE;

interface Props {
  onClose: () => void;
  /** Called after the server has received the feedback. */
  handleStatusBar: () => void;
}

/** With five stars it leads to the app's page in the Play Store, with fewer it asks what to improve. */
export function RatingFeedbackSheet({ onClose, handleStatusBar }: Props) {
  const language = useMain((main) => main.language);
  const isOpen = useIsOpen();
  const { running, runAlone } = useOneAtATime<'submitting'>();
  const [rating, setRating] = useState(BEST);
  const [content, setContent] = useState('');
  const [error, setError] = useState(false);
  // The server can't be asked whether feedback arrived, so the retailer decides whether to send it again.
  const [mayHaveArrived, setMayHaveArrived] = useState(false);
  // This sheet shows the app's own texts, not those that the server may have changed.
  const text = (key: TextKey) => stringsTable[key][language];
  const tellFailure = useFailureToast(text('RATE_KIROVO_PARTNER'));
  const isBest = rating === BEST;
  const unsure = `${text('NO_CONFIRMATION_CAME')} ${text('FEEDBACK_MAY_HAVE_ARRIVED')}`;

  function rateOnStore() {
    onClose();
    void openUrl(Kirovo.playStoreLink);
    logButtonClick({ button: buttonNames.RATE_ON_PLAY_STORE, screen });
    weLogEvent({ BUTTON: buttonNames.RATE_ON_PLAY_STORE, screen });
  }

  async function submit() {
    const feedback = { feedbackContent: content, feedbackRating: rating };
    setError(false);
    trackTap({ button: buttonNames.SUBMIT_RATING_FEEDBACK, screen, ...feedback });
    const answer = await userFeedback('POST', feedback);
    if (answer.ok) {
      if (isOpen.current) onClose();
      return handleStatusBar();
    }
    if (!isOpen.current) {
      const { failure } = answer;
      return tellFailure(mayHaveBeenDone(failure) ? unsure : '', !isLost(failure));
    }
    setError(!isLost(answer.failure));
    if (mayHaveBeenDone(answer.failure)) setMayHaveArrived(true);
  }

  const size = isBest ? 48 : 32;
  const body = (
    <>
      <View style={styles.form}>
        <View role="radiogroup" style={[styles.stars, isBest && styles.centred]}>
          {STARS.map((star) => (
            <Touchable
              key={star}
              role="radio"
              aria-label={`${star} / ${BEST}`}
              aria-checked={star === rating}
              style={styles.star}
              onPress={() => setRating(star)}
            >
              <StarIcon width={size} height={size} color={COLORS.BLUE} isHollow={star > rating} />
            </Touchable>
          ))}
        </View>
        {!isBest && (
          <AppTextInput
            autoFocus
            multiline
            numberOfLines={4}
            textAlignVertical="top"
            aria-label={text('TELL_US_HOW_TO_IMPROVE')}
            placeholder={text('TELL_US_HOW_TO_IMPROVE')}
            value={content}
            style={styles.input}
            onChangeText={setContent}
          />
        )}
      </View>
      <FootBar>
        {!isBest && error && (
          <AppText role="alert" size="SM" color="RED">
            {text('OOPS_SOMETHING_WENT_WRONG')}
          </AppText>
        )}
        {!isBest && mayHaveArrived && (
          <AppText role="alert" size="SM">
            {unsure}
          </AppText>
        )}
        {isBest ? (
          <OutlinedButton
            isLarge
            color="GREEN_DARK_1"
            label={text('RATE_ON_PLAY_STORE')}
            onPress={rateOnStore}
          />
        ) : (
          <Button
            color="BLUE"
            label={text(mayHaveArrived ? 'SEND_AGAIN' : 'SUBMIT_FEEDBACK').toUpperCase()}
            isBusy={running !== null}
            onPress={() => runAlone('submitting', submit)}
          />
        )}
      </FootBar>
    </>
  );
  return (
    <AppModal
      type={AppModalType.BOTTOM_SHEET}
      heading={text(isBest ? 'GIVE_US_5_STARS_ON_PLAY_STORE' : 'SHARE_YOUR_FEEDBACK')}
      closeButton
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: SPACERS[3], padding: SPACERS[4] },
  stars: { flexDirection: 'row' },
  centred: { justifyContent: 'center' },
  star: { padding: 6, borderRadius: 30 },
  input: { minHeight: 104, borderRadius: 8, borderColor: COLORS.BLUE },
});
