import type { ComponentProps } from 'react';
import { AppModal, AppModalType } from '../AppModal';
import { PerformanceImprovementTips } from './PerformanceImprovementTips';

interface Props extends ComponentProps<typeof PerformanceImprovementTips> {
  /** What the tips are about. */
  label: string;
}

export function TipsDialog({ label, ...tips }: Props) {
  return (
    <AppModal
      onClose={tips.onClose}
      type={AppModalType.DIALOG}
      label={label}
      animationType="fade"
      backdropTappable={false}
      style={{ modalContainer: { width: '80%' } }}
      body={<PerformanceImprovementTips {...tips} />}
    />
  );
}
