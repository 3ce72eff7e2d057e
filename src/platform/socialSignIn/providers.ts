/*
 * Gathers the phone app's three providers under their ExternalGrantProvider names.
 */
import { apple } from './apple';
import { facebook } from './facebook';
import { google } from './google';
import type { SocialSignIns } from './types';

export const providers: SocialSignIns = { APPLE: apple, FACEBOOK: facebook, GOOGLE: google };
