import type { ComponentProps } from 'react';
import { Button } from '@/ui/Button';
import { COLORS } from '@/ui/theme';
import { ArrowIcon } from '../drawings/ArrowIcon';

/** The button at the bottom of a card, with an icon after its label, by default an arrow. */
export function CardButton({ Icon = ArrowIcon, ...button }: ComponentProps<typeof Button>) {
  const isPale = button.disabled || button.isBusy;
  return (
    <Button
      textStyles={{ size: 'MD' }}
      {...button}
      extra={<Icon width={18} height={18} color={isPale ? COLORS.GREY_DARK : COLORS.WHITE} />}
    />
  );
}
