import { StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useNavigator } from '@/core/navigation/routes';
import type { Banner } from '@/core/services/remoteConfig';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { onboardingStyles } from '../onboardingStyles';
import { registrationSteps } from '../registrationSteps';

/** The steps of the registration, with a video about them. */
export function RegisterSteps({ picture }: { picture: Banner }) {
  const looks = onboardingStyles();
  const navigator = useNavigator();
  const text = useText();
  const language = useMain((main) => main.language);
  const heading = text('STEPS_TO_REGISTER');

  return (
    <View style={looks.block}>
      <AppText weight="BLACK" role="heading" aria-level={2}>
        {heading}
      </AppText>
      <View style={styles.row}>
        <View style={styles.steps}>
          {registrationSteps.map((step, index) => (
            <View key={step} style={styles.step}>
              <View style={looks.stepCircle}>
                <AppText size="SM" weight="BOLD" color="PINK">
                  {index + 1}
                </AppText>
              </View>
              <AppText size="MD" style={looks.flex1}>
                {text(step)}
              </AppText>
            </View>
          ))}
        </View>
        <Touchable
          style={styles.video}
          onPress={() =>
            navigator.navigate('YoutubeHelp', { videoId: demoVideos.auth.stepsToRegister[language], heading })
          }
        >
          <AppImage source={picture} label="" placeholder={null} style={looks.videoThumbnail} />
          <View style={[looks.videoThumbnail, styles.play]}>
            <PlayCircleIcon width={24} height={24} />
          </View>
          <AppText size="XXS" weight="BOLD" color="WHITE" align="center" style={styles.caption}>
            {heading.toUpperCase()}
          </AppText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACERS[4] },
  steps: { flex: 1, gap: SPACERS[3] },
  step: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  video: { width: 74, overflow: 'hidden', borderRadius: 8, backgroundColor: COLORS.BLUE },
  play: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  caption: { padding: SPACERS[1] },
});
