import qrcode from 'qrcode-generator';
import { Path } from '@/platform/svg';
import { Svg } from './drawings/parts/Svg';
import { COLORS } from './theme';

interface Props {
  /** What a camera reads: an address, as a rule. */
  value: string;
  size: number;
  color?: string;
}

/** A QR code without a margin: whoever places it leaves some room around it. */
export function QrCode({ value, size, color = COLORS.BLACK }: Props) {
  const code = qrcode(0, 'M');
  code.addData(value);
  code.make();
  const cells = Array.from({ length: code.getModuleCount() }, (_, index) => index);
  const dark = cells.flatMap((row) =>
    cells.filter((column) => code.isDark(row, column)).map((column) => `M${column} ${row}h1v1h-1z`),
  );
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${cells.length} ${cells.length}`}>
      <Path d={dark.join('')} fill={color} />
    </Svg>
  );
}
