import qrcode from 'qrcode-generator';
import { Path } from '@/platform/svg';
import { Svg } from './drawings/parts/Svg';
import { COLORS } from './theme';

interface Props {
  /** The content of the code, usually an address. */
  value: string;
  size: number;
  color?: string;
}

/** A QR code without a margin. The caller has to leave some space around it. */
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
