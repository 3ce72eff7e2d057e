import { useRef } from 'react';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import type { LoadLocation } from '@/util/location/types';
import { navigatePop } from '@/wiring/navigateUtil';
import type { SelectLocation } from './BaseLocationPicker';

/** A second tap, or a position that arrives while the picker closes, changes nothing any more. */
export const useSingleChoice = (selectLocation: (location: LoadLocation) => void): SelectLocation => {
  const navigation = useNavigation();
  const isChosen = useRef(false);
  return (location, close) => {
    if (isChosen.current) return;
    isChosen.current = true;
    selectLocation(location);
    if (close) navigatePop(navigation);
  };
};
