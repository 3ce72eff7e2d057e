import { applicationSettings } from './applicationSettings';
import type { Feature } from './core/types';
import { datePicker } from './datePicker';
import { dialog } from './dialog';
import { imageCache } from './imageCache';
import { navigation } from './navigation';
import { status } from './status';
import { toast } from './toast';
import { underDevelopment } from './underDevelopment';
import { updatedFeatures } from './updatedFeatures';

/** Every feature of the store, one line each. For one action, the effects of an earlier feature speak first. */
export const features: readonly Feature[] = [
  applicationSettings,
  datePicker,
  imageCache,
  navigation,
  dialog,
  toast,
  status,
  updatedFeatures,
  underDevelopment,
];
