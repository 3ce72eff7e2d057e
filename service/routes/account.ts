/*
 * Answers requests about the signed-in user: profile, contact details, verification tasks and the
 * check of the primary phone. The handlers change the user object directly, and the task list is
 * kept in step with it. A phone is checked in two calls, first asking for a code and then sending
 * it back. Changing the number makes that check necessary again.
 */
import { randomUUID } from 'node:crypto';
import { PhoneTypes } from '../../src/util/domain/application';
import {
  PhoneVerificationMethod,
  VerificationPointsTask,
  VerificationPointsTaskStatus,
} from '../../src/util/domain/verification';
import type { User } from '../data/accounts';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { type Fields, optionalText, selectFields, text } from '../http/fields';
import { get, mergePatch, post, put, type Route } from '../http/router';
import { inboxOf } from '../talk/inbox';
import { setTaskDone, tasksOf } from '../verificationTasks';
import { dataOf } from '../world';

const nothingHidden = Object.fromEntries(
  ['primaryPhone', 'profile', 'avatar', 'location', 'truck', 'companyType', 'documentToolReview', 'mpg'].map(
    task => [`${task}HideCompleted`, false],
  ),
);

const profileOf = (user: User) => ({
  id: user.id,
  roles: user.roles,
  primaryPhone: user.primaryPhone,
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  phone: user.phone,
  phoneExt: user.phoneExt,
  mobile: user.mobile,
  companyId: user.company?.id,
  companyName: user.company?.name,
  companyCity: user.company?.address?.city,
  companyState: user.company?.address?.state,
  companyCountry: user.company?.address?.country,
  appReviewPromptRequired: user.appReviewPromptRequired,
});

const contactOf = (user: User) => {
  const { firstName, lastName, email, phone, phoneExt, mobile, primaryPhone } = user;
  return { id: user.contactId, firstName, lastName, email, phone, phoneExt, mobile, primaryPhone };
};

/** Every phone gets this one: there is nobody to call. */
const VERIFICATION_CODE = '246810';
const CODE_LIFETIME_IN_SECONDS = 600;
const MAXIMUM_CODES = 5;

/**
 * Zero as the expiry means that no code is open, either because none was asked for or because it
 * has been used.
 */
const codesOf = dataOf((_: User) => ({ sent: 0, expiresAt: 0 }));

/**
 * The id changes with the number, so a call with the id of a former phone fails here.
 */
const checkPhone = (user: User, id: string | undefined) => {
  if (id !== user.primaryPhone.id) throw notFound('This is not a phone of yours.');
};

export const account: Route[] = [
  get('/profile', ({ user, query }) => selectFields(profileOf(user), optionalText(query, 'fields'))),
  get('/info', ({ user }) => ({
    messagesInfo: { unreadMessagesCount: inboxOf(user).filter(({ read }) => !read).length },
  })),

  get('/contacts', ({ user }) => contactOf(user)),
  put('/contacts/:id', ({ user, params, body }) => {
    if (params.id !== user.contactId) throw notFound('No such contact');
    // A field that is left out keeps its old value, so a partial body erases nothing.
    const values = (name: keyof Fields & string, old: string) => optionalText(body, name) ?? old;
    const phone = values('phone', user.phone);
    // Compared before the user is overwritten below. A new number gets a new id and loses its
    // verified state, as the proof was for the old one.
    if (phone !== user.phone) {
      user.primaryPhone = { id: randomUUID(), lineType: PhoneTypes.Mobile };
      setTaskDone(user, VerificationPointsTask.PRIMARY_PHONE, false);
    }
    Object.assign(user, {
      phone,
      firstName: values('firstName', user.firstName),
      lastName: values('lastName', user.lastName),
      email: values('email', user.email),
      phoneExt: values('phoneExt', user.phoneExt),
      mobile: values('mobile', user.mobile),
    });
    // Any accepted update completes this task, whatever fields it carried.
    setTaskDone(user, VerificationPointsTask.PROFILE);
    return contactOf(user);
  }),

  get('/contacts/verifications', ({ user, query }) =>
    selectFields({ ...Object.fromEntries(tasksOf(user)), ...nothingHidden }, optionalText(query, 'fields')),
  ),
  mergePatch('/contacts/verifications', ({ user, body }) => {
    // Unknown names are passed over; the request fails only if no known task is left.
    const tasks = Object.keys(body).filter(task => tasksOf(user).has(task));
    if (tasks.length === 0) throw badRequest('No task is named.');
    // The values in the body are not read: to name a task is to complete it.
    for (const task of tasks) tasksOf(user).set(task, VerificationPointsTaskStatus.COMPLETED);
    return Object.fromEntries(tasks.map(task => [task, VerificationPointsTaskStatus.COMPLETED]));
  }),

  post('/phones/:id/requestVerificationCode', ({ user, params, body }) => {
    checkPhone(user, params.id);
    const isText = text(body, 'channel') === PhoneVerificationMethod.TextMessage;
    text(body, 'category');
    // An extension rules out text messages just as a landline does; other channels are not held
    // back by either.
    if (isText && (user.primaryPhone.lineType === PhoneTypes.Landline || user.phoneExt)) {
      throw badRequest('A landline takes no text messages.', 6030);
    }
    const codes = codesOf(user);
    // Tested before counting: the fifth request passes and the sixth is refused, without
    // prolonging the code already sent.
    if (codes.sent >= MAXIMUM_CODES)
      throw new ServiceError(429, 1, 'Too many codes were sent to this phone.');
    codes.sent++;
    // Each new request starts the ten minutes again. The clock runs in milliseconds, while the
    // answer gives seconds.
    codes.expiresAt = Date.now() + CODE_LIFETIME_IN_SECONDS * 1000;
    return { expiresIn: CODE_LIFETIME_IN_SECONDS, phoneGUID: user.primaryPhone.id };
  }),
  post('/phones/:id/verifyCode', ({ user, params, body }) => {
    checkPhone(user, params.id);
    // Without an open code the expiry is 0, so this answers "expired" even if none was ever asked
    // for.
    if (codesOf(user).expiresAt < Date.now()) throw badRequest('This code has expired.', 341);
    if (text(body, 'verificationCode') !== VERIFICATION_CODE)
      throw badRequest('This code is not right.', 1294);
    // A code works once. A wrong one does not get this far, so the user may try again until the
    // time is up.
    codesOf(user).expiresAt = 0;
    setTaskDone(user, VerificationPointsTask.PRIMARY_PHONE);
  }),
];
