import { ScrollView, StyleSheet, View } from 'react-native';
import type { StoryTextStep } from '@/core/api/types/shopStory';
import { retailerProfileMetaData } from '@/core/constants/retailerProfileMetaData';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { Input } from '@/ui/form/FormField';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MediaSections } from './MediaSections';
import type { DraftState, StoryDraft } from './storyDraft';
import { isTextStep, type StoryPage, TEXT_STEPS } from './storyRecord';
import { trackStory } from './trackStory';

interface Props extends DraftState {
  step: StoryPage;
  draft: StoryDraft;
}

/** The current step of the story: one question, the photos and videos, or the preview of everything. */
export function StoryWizard(props: Props) {
  const { step, story, texts, draft } = props;
  const text = useText();
  const isPreview = step === 'PREVIEW_PAGE';

  const inputFor = (question: StoryTextStep) => (
    <AnswerInput
      step={question}
      value={texts[question]}
      isCompact={isPreview}
      onChange={draft.handleChange}
    />
  );

  return (
    <>
      {/* Media page and preview share a key, so that a tile with an open file picker isn't unmounted between them. */}
      <ScrollView
        key={isTextStep(step) ? step : 'media'}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        {isPreview && (
          <>
            <View>
              <AppText size="LG" weight="BLACK" role="heading" aria-level={2}>
                {text('MY_PROFILE')}
              </AppText>
              <AppText size="MD" color="BLACK_LIGHTER">
                {text('YOUR_STORY_INSPIRE_US')}
              </AppText>
            </View>
            {TEXT_STEPS.map((question) => (
              <View key={question} style={styles.group}>
                <AppText size="SM">{retailerProfileMetaData[question].question}</AppText>
                {inputFor(question)}
              </View>
            ))}
          </>
        )}
        {isTextStep(step) ? (
          <>
            <Progress index={retailerProfileMetaData[step].index} />
            <AppText size="XREG" weight="BOLD" role="heading" aria-level={2}>
              {retailerProfileMetaData[step].question}
            </AppText>
            {inputFor(step)}
          </>
        ) : (
          <MediaSections story={story} onPicked={draft.setFormData} />
        )}
      </ScrollView>
      <Buttons {...props} />
    </>
  );
}

function Progress({ index }: { index: number }) {
  const text = useText();
  const percent = (100 * index) / TEXT_STEPS.length;
  return (
    <View style={styles.group}>
      <AppText size="MD" weight="BOLD" color="BLUE">{`${text('STEP')} ${index}`}</AppText>
      <View style={styles.track}>
        <View style={[styles.done, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

interface AnswerInputProps {
  step: StoryTextStep;
  value: string;
  isCompact: boolean;
  onChange: StoryDraft['handleChange'];
}

function AnswerInput({ step, value, isCompact, onChange }: AnswerInputProps) {
  const { question, prefilledText } = retailerProfileMetaData[step];
  const field = {
    'aria-label': question,
    placeholder: prefilledText,
    value,
    onChangeText: (typed: string) => onChange(step, typed),
  };
  if (step === 'YEAR_OF_ESTABLISHMENT')
    return <Input {...field} maxLength={4} keyboardType="numeric" style={styles.year} />;
  return (
    <Input
      {...field}
      multiline
      numberOfLines={4}
      maxLength={500}
      textAlignVertical="top"
      style={isCompact ? styles.compact : styles.roomy}
    />
  );
}

function Buttons({ step, texts, saving, draft }: Props) {
  const text = useText();
  const track = trackStory(useMain((main) => main.profile));
  const hasBack = step !== 'PREVIEW_PAGE' && retailerProfileMetaData[step].prevStep !== '';

  function goBack() {
    if (step === 'PREVIEW_PAGE') return;
    draft.goToPrevStep(step);
    if (isTextStep(step)) track.back(step, texts[step]);
  }

  function goOn() {
    if (step === 'PREVIEW_PAGE') {
      void draft.onUpdate();
      track.update();
    } else if (isTextStep(step)) {
      void draft.goToNextStep(step);
      track.next(step, texts[step]);
    } else {
      void draft.onUploadImage();
      track.upload(step);
    }
  }

  let label = text('UPLOAD').toUpperCase();
  if (step === 'PREVIEW_PAGE') label = text('UPDATE');
  else if (isTextStep(step)) label = text('NEXT');

  return (
    <FootBar>
      <View style={styles.buttons}>
        {hasBack && (
          <OutlinedButton
            isLarge
            label={text('BACK').toUpperCase()}
            disabled={saving}
            style={[styles.half, saving && styles.faded]}
            onPress={goBack}
          />
        )}
        <Button
          color="BLUE"
          label={label}
          disabled={isTextStep(step) && texts[step] === ''}
          isBusy={saving}
          style={styles.half}
          onPress={goOn}
        />
      </View>
    </FootBar>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACERS[5], padding: SPACERS[4] },
  group: { gap: SPACERS[2] },
  track: { height: 6, borderRadius: 3, backgroundColor: COLORS.BLUE_LIGHTER },
  done: { height: 6, borderRadius: 3, backgroundColor: COLORS.BLUE },
  year: { width: 96 },
  roomy: { minHeight: 160 },
  compact: { height: 110 },
  buttons: { flexDirection: 'row', gap: SPACERS[3] },
  faded: { opacity: 0.4 },
  half: { flex: 1 },
});
