import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SoftUpdate } from './SoftUpdate';

export const OptionalUpgradeVersionModal = () => {
  const { pop } = useNavigation();
  return (
    <ScreenView>
      <SoftUpdate onLeave={() => pop()} />
    </ScreenView>
  );
};
