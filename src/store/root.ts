import { applicationSettings } from './applicationSettings';
import type { Feature } from './core/types';
import { datePicker } from './datePicker';
import { dialog } from './dialog';
import { imageCache } from './imageCache';
import { navigation } from './navigation';
import { toast } from './toast';

/** Every feature of the store, one line each. For one action, the effects of an earlier feature speak first. */
export const features: readonly Feature[] = [
  applicationSettings,
  datePicker,
  imageCache,
  navigation,
  dialog,
  toast,
];
