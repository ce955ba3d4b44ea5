import { Path } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';
import { COLORS } from '@/ui/theme';

const OUTLINES = new Map([
  // Two speech bubbles
  ['WHAT_OTHER_RETAILERS_SAY', 'M3.5 4.5h12v8.5H9l-3 3v-3H3.5ZM18.5 9h2v8.5H18v3l-3-3h-4.5V16'],
  // A screen with a play mark
  ['TOP_VIDEOS', 'M3 5.5h18v13H3ZM10 9v6l5-3Z'],
  // A newspaper
  ['NEWS_ON_KIRANA', 'M6.5 17V4.5h14v15h-15a2.5 2.5 0 0 1-2.5-2.5V9.5h3.5M10 8.5h7M10 12h7M10 15.5h4'],
  // Sparkles
  ['NEW_FEATURES', 'M10 6l2 5.5 5.5 2-5.5 2-2 5.5-2-5.5-5.5-2 5.5-2ZM18.5 3v5M16 5.5h5'],
]);
const LIGHT_BULB = 'M9 17.5v-2.3a6.2 6.2 0 1 1 6 0v2.3ZM10 21h4';

export function SectionIcon({ sectionKey }: { sectionKey: string }) {
  return (
    <LineIcon width={20} height={20} color={COLORS.WHITE}>
      <Path d={OUTLINES.get(sectionKey) ?? LIGHT_BULB} />
    </LineIcon>
  );
}
