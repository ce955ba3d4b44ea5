import { StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppHeader } from '@/ui/AppHeader';
import { COLORS } from '@/ui/theme';

interface Props {
  title: string;
  /** Called after the header has gone back. */
  onBack?: () => void;
  /** False hides the help video. */
  showImpNavigations?: boolean;
}

/** The page header of the catalogue and the offers. */
export function ProductsHeader({ title, onBack, showImpNavigations = true }: Props) {
  const navigator = useNavigator();
  const language = useMain((main) => main.language);

  function goBack() {
    backHandler(navigator);
    onBack?.();
  }

  return (
    <View style={productsHeaderStyles.container}>
      <AppHeader
        screen={screenNames.PRODUCTS}
        pageTitle={title}
        videoId={showImpNavigations ? demoVideos.home.promoteShop[language] : ''}
        onPageBack={goBack}
      />
    </View>
  );
}

const productsHeaderStyles = StyleSheet.create({
  // The coins toast reaches below the header and has to cover the page.
  container: { width: '100%', zIndex: 1, backgroundColor: COLORS.WHITE },
});
