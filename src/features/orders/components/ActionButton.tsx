import type { ComponentProps } from 'react';
import { Button } from '@/ui/Button';

/** A green button that fills the free width. */
export function ActionButton(props: Omit<ComponentProps<typeof Button>, 'style' | 'textStyles'>) {
  return <Button {...props} style={{ flexGrow: 1 }} textStyles={{ size: 'XREG' }} />;
}
