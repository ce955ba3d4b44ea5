import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/helpers/numbers';
import { buttonNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CoachMark } from '@/ui/coachMarks/CoachMark';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { FootBar } from '@/ui/FootBar';
import { PagedList } from '@/ui/PagedList';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { RecommendationKind, Recommendations } from './useRecommendations';

const WORDS = {
  PRODUCT: {
    title: 'ADD_PRODUCTS',
    about: 'RECOMMENDATIONS_DESC',
    none: 'NO_PRODUCTS_TO_ADD',
    acceptAll: 'ADD_ALL_PRODUCTS',
    question: 'ADD_PRODUCTS_CONFIRMATION_DESC',
    confirm: 'ADD_ALL',
    coachMark: 'ProductRecommendation',
  },
  PRICE: {
    title: 'UPDATE_PRICES',
    about: 'UPDATE_PRICES_DESC',
    none: 'NO_PRODUCTS_TO_UPDATE',
    acceptAll: 'UPDATE_ALL_PRICES',
    question: 'UPDATE_PRICES_CONFIRMATION_DESC',
    confirm: 'UPDATE_ALL',
    coachMark: 'PriceRecommendation',
  },
} as const;

interface Props<Row extends { id: number; displayName: string }> {
  kind: RecommendationKind<Row>;
  recommendations: Recommendations<Row>;
  /** Shown if the server reports a count but sends no rows. */
  empty?: string;
  renderRow: (row: Row, index: number) => ReactElement;
}

/** The content of a tab: its recommendations, and the button that accepts all of them. */
export function RecommendationList<Row extends { id: number; displayName: string; rejected?: boolean }>({
  kind,
  recommendations,
  empty,
  renderRow,
}: Props<Row>) {
  const text = useText();
  const { list, isSubmitting, closeDialog } = recommendations;
  const words = WORDS[kind.type];
  const count = list.count === null ? null : Math.max(0, list.count);

  function answer(button: string, action: () => unknown) {
    action();
    trackTap({ button, screen: kind.screen });
  }

  if (count === 0 && list.rows.every(({ rejected }) => rejected)) {
    return <EmptyBlock words={text(words.none)} />;
  }
  return (
    <>
      <PagedList
        list={list}
        canPull={false}
        empty={empty}
        header={
          count === null ? null : (
            <View style={styles.heading}>
              <AppText role="heading" aria-level={2} weight="BLACK">
                {`${text(words.title)} (${formatNumber(count)})`}
              </AppText>
              <AppText size="SM" color="BLACK_LIGHTER">
                {text(words.about)}
              </AppText>
            </View>
          )
        }
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => renderRow(item, index)}
      />
      {count !== null && (
        <FootBar>
          <Button
            label={text(words.acceptAll).toUpperCase()}
            color="BLUE"
            isBusy={isSubmitting === 'all'}
            onPress={recommendations.ask}
          />
          <CoachMark screen={words.coachMark} />
        </FootBar>
      )}
      <NoticeDialog
        show={recommendations.confirmationDialog}
        heading={text(words.title)}
        backdropTappable={false}
        isBusy={isSubmitting === 'all'}
        buttons={[
          { label: text('GO_BACK'), onPress: () => answer(buttonNames.GO_BACK, closeDialog) },
          {
            label: text(words.confirm),
            color: 'BLUE',
            onPress: () => answer(kind.buttons.acceptAll, recommendations.acceptAll),
          },
        ]}
        onClose={closeDialog}
      >
        {text(words.question)}
      </NoticeDialog>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SPACERS[1], padding: SPACERS[4], backgroundColor: COLORS.GREY_LIGHTER },
});
