import { Circle, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import { Tick } from './parts/Tick';

interface Props extends SvgProps {
  selected: boolean;
  color?: string;
  ringColor?: string;
}

/** The mark of a row in a list of choices: a ticked disc, or an empty ring. */
export function RadioMarkIcon({
  width = 24,
  height = 24,
  selected,
  color = COLORS.BLUE,
  ringColor = COLORS.GREY,
  ...rest
}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      {selected ? (
        <>
          <Circle cx={12} cy={12} r={11} fill={color} />
          <Tick />
        </>
      ) : (
        <Circle cx={12} cy={12} r={10.25} fill={COLORS.WHITE} stroke={ringColor} strokeWidth={1.5} />
      )}
    </Svg>
  );
}
