import { NavigateUtil } from '@/wiring/navigateUtil';

const PAUSE = 500;

/** Goes back at once; however many presses follow within the pause, they go back once more when it ends. */
export const createBackHandler = () => {
  let isPausing = false;
  let isAskedAgain = false;
  const onBack = (): boolean => {
    if (isPausing) {
      isAskedAgain = true;
      return true;
    }
    isPausing = true;
    setTimeout(() => {
      isPausing = false;
      if (isAskedAgain) onBack();
      isAskedAgain = false;
    }, PAUSE);
    return NavigateUtil.navigator.pop();
  };
  return onBack;
};
