import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { NoResultsIllustration } from '@/ui/drawings/NoResultsIllustration';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

export function NoVideos() {
  const text = useText();
  return (
    <View style={styles.block}>
      <NoResultsIllustration width={82} height={82} />
      <AppText color="BLACK_LIGHTER" align="center">
        {text('NO_VIDEOS_FOUND')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: SPACERS[4],
    paddingVertical: SPACERS[16],
    paddingHorizontal: SPACERS[4],
  },
});
