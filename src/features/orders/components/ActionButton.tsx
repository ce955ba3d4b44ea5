import type { ComponentProps } from 'react';
import { Button } from '@/ui/Button';

/** The green button with which an order goes on. It takes the room that is left. */
export function ActionButton(props: Omit<ComponentProps<typeof Button>, 'style' | 'textStyles'>) {
  return <Button {...props} style={{ flexGrow: 1 }} textStyles={{ size: 'XREG' }} />;
}
