import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';
import { Svg } from '@/ui/drawings/parts/Svg';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { COLORS } from '@/ui/theme';

const TYPE_GLYPHS = new Map([
  ['New', 'M7 1.3l1.6 3.4 3.7.5-2.7 2.6.7 3.7L7 9.7l-3.3 1.8.7-3.7-2.7-2.6 3.7-.5Z'],
  ['Repeat', 'M2 6V5.5a2 2 0 0 1 2-2h8M10 1.5l2 2-2 2M12 7v.5a2 2 0 0 1-2 2H2M4 7.5l-2 2 2 2'],
  ['Imported', 'M7 1.5v7M4.2 5.8 7 8.5l2.8-2.7M2 9v1.5a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1V9'],
]);

/** A star for new, two circling arrows for repeat, and a download arrow for imported customers. */
export function CustomerTypeIcon({ customerType }: { customerType: string }) {
  const glyph = TYPE_GLYPHS.get(customerType);
  if (!glyph) return null;
  return (
    <LineIcon width={14} height={13} viewBox="0 0 14 13" strokeWidth={1.4} color={COLORS.WHITE}>
      <Path d={glyph} />
    </LineIcon>
  );
}

/** A sheet of paper with a folded corner, on a disc. */
export function NoteButtonIcon() {
  return (
    <LineIcon width={44} height={44} viewBox="0 0 44 44" color={COLORS.BLUE}>
      <Circle cx={22} cy={22} r={20} fill={COLORS.BLUE_LIGHTER} stroke="none" />
      <Path d="M16 13h12a2 2 0 0 1 2 2v10l-6 6h-8a2 2 0 0 1-2-2V15a2 2 0 0 1 2-2ZM30 25h-4a2 2 0 0 0-2 2v4M18 18h8M18 22h5" />
    </LineIcon>
  );
}

/** A speech bubble on a disc. */
export function MessageButtonIcon({ isOff }: { isOff: boolean }) {
  return (
    <LineIcon width={44} height={44} viewBox="0 0 44 44" color={COLORS.WHITE}>
      <Circle cx={22} cy={22} r={20} fill={isOff ? COLORS.GREY_LIGHT_3 : COLORS.GREEN_DARK} stroke="none" />
      <Path d="M22.2 12.7a9.2 9.2 0 1 1-4.4 17.3L13 31.3l1.4-4.6a9.2 9.2 0 0 1 7.8-14ZM18.5 20h7.5M18.5 24h5" />
    </LineIcon>
  );
}

export function TickBadgeIcon({ width = 38, height = 38 }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} fill="none">
      <Rect width={width} height={height} rx={19} fill={COLORS.GREEN_DARK} />
      <Path
        d={`M${width / 2 - 8} ${height / 2}l5.5 6 10.5-11.5`}
        stroke={COLORS.WHITE}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export const CheckedCircleIcon = () => <RadioMarkIcon selected color={COLORS.GREEN} />;
export const UncheckedCircleIcon = () => <RadioMarkIcon selected={false} />;

/** A person in a circle. */
export function AddContactIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={10} />
      <Circle cx={12} cy={9.5} r={3.25} />
      <Path d="M5.5 19.4c1.1-2.4 3.5-3.7 6.5-3.7s5.4 1.3 6.5 3.7" />
    </LineIcon>
  );
}

export const AddContactIconWhite = (props: SvgProps) => <AddContactIcon {...props} color={COLORS.WHITE} />;
