/*
 * Checks the way from a record to the form and back to what is saved, by altering one or two
 * fields of a freshly made form.
 */
import { CompanyInfoFields as Field } from '@/util/domain/business';
import { changedCompany, changedUser, profileFormOf } from './profileForm';

const profile = { id: '1', firstName: 'Rosa', lastName: 'Calder', email: 'r@x.example', phone: '9725550143' };
/**
 * It has no MC number, so that field starts empty. The phone is no part of the form and must come
 * through a save untouched.
 */
const company = { id: '9', name: 'Lone Mesa', usdotNumber: 318, phone: { number: '1', extension: '7' } };

test('only what the user has changed is saved, and a company keeps what it holds besides', () => {
  const form = profileFormOf(profile, company);
  expect([changedUser(form, profile), changedCompany(form, company)]).toEqual([undefined, undefined]);

  expect(changedUser({ ...form, firstName: ' Rose ' }, profile)).toEqual({
    firstName: 'Rose',
    lastName: 'Calder',
  });
  expect(changedCompany({ ...form, [Field.MC]: '902114' }, company)).toEqual({
    ...company,
    mcNumber: 902_114,
  });
});

// The untouched MC field gives undefined. Note that toEqual treats such a property like an absent
// one.
test('a typed company is a new one where the user has none', () => {
  const form = { ...profileFormOf(profile), [Field.NAME]: 'Calder Freight', [Field.DOT]: '77' };
  expect(changedCompany(form)).toEqual({ name: 'Calder Freight', usdotNumber: 77, mcNumber: undefined });
});
