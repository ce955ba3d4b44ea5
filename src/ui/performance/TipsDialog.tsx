import type { ComponentProps } from 'react';
import { AppModal, AppModalType } from '../AppModal';
import { PerformanceImprovementTips } from './PerformanceImprovementTips';

export function TipsDialog(props: ComponentProps<typeof PerformanceImprovementTips>) {
  return (
    <AppModal
      onClose={props.onClose}
      type={AppModalType.DIALOG}
      animationType="fade"
      backdropTappable={false}
      style={{ modalContainer: { width: '80%' } }}
      body={<PerformanceImprovementTips {...props} />}
    />
  );
}
