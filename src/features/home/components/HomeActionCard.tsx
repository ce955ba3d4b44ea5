import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';

interface Props {
  image: ComponentType<SvgProps>;
  heading: string;
  headingColor?: ColorName;
  subheading: string;
  actionLabel: string;
  action: () => void;
  showAddButton?: boolean;
  /** Shown after the label instead of the plus. */
  extra?: ReactNode;
}

/** A card that asks the retailer for one action. */
export function HomeActionCard({
  image: Picture,
  heading,
  headingColor,
  subheading,
  actionLabel,
  action,
  showAddButton = true,
  extra,
}: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Picture width="100%" height={72} />
        <AppText size="XL" weight="BLACK" color={headingColor} align="center" role="heading" aria-level={2}>
          {heading}
        </AppText>
        <AppText size="MD" color="BLACK_LIGHTER" align="center">
          {subheading}
        </AppText>
      </View>
      <Button
        label={actionLabel}
        style={styles.action}
        extra={extra ?? (showAddButton && <PlusIcon color={COLORS.WHITE} />)}
        onPress={() => action()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.WHITE },
  top: { gap: SPACERS[2], padding: SPACERS[4] },
  action: { borderRadius: 0 },
});
