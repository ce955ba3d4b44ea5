import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  Icon: ComponentType<SvgProps>;
  title: string;
  description: string;
  /** Draws a line below the option. */
  isRuled?: boolean;
  /** The option's button. */
  children: ReactNode;
}

/** One way to add products to the shop. */
export function SetupOption({ Icon, title, description, isRuled = false, children }: Props) {
  return (
    <View style={[styles.option, isRuled && styles.ruled]}>
      <Icon width={40} height={40} />
      <View style={styles.column}>
        <AppText weight="BLACK">{title}</AppText>
        <AppText size="SM" style={styles.description}>
          {description}
        </AppText>
        <View style={styles.control}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', gap: SPACERS[4], paddingVertical: SPACERS[4] },
  ruled: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  column: { flex: 1, gap: SPACERS[1] },
  description: { maxWidth: 270 },
  control: { alignSelf: 'flex-start', minWidth: 160, maxWidth: '100%', marginTop: SPACERS[2] },
});
