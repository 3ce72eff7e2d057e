/*
 * Shows the update offer as a screen opened on top of another one; leaving it pops back to that
 * screen.
 */
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { navigatePop } from '@/wiring/navigateUtil';
import { SoftUpdate } from './SoftUpdate';

export const OptionalUpgradeVersionModal = () => {
  const navigation = useNavigation();
  return (
    <ScreenView>
      <SoftUpdate onLeave={() => navigatePop(navigation)} />
    </ScreenView>
  );
};
