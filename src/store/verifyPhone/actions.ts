import type { CodeSent } from '@/network/clients/userClient';
import { apiAction } from '@/store/core/actions';
import type { CodeCheck, CodeRequest } from './types';

/** Asks for a code on the phone. */
export const createPhoneVerification = apiAction<CodeSent, CodeRequest>('CREATE_PHONE_VERIFICATION');
/** Is this the code? */
export const createCodeVerification = apiAction<unknown, CodeCheck>('CREATE_CODE_VERIFICATION');
