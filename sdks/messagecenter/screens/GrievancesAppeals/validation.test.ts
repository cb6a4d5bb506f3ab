/*
 * Checks which fields the two schemas refuse, using the default English texts. Each contact case
 * changes a form that is valid for a grievance, so a refusal comes from the changed values or the
 * request type alone.
 */
import { MessageCenter } from '@core/models';

import { defaultContent } from '../../content';
import { contactInfoValidationSchema, overviewValidationSchema } from './validation';

const { grievancesAppeals } = defaultContent.EN;
const { GrievancesAppealsType: Type, MessageSubjectID: Id } = MessageCenter;

// The expected fields stand in the order in which the schema checks them, and the comparison
// depends on it. "(916) 555-014" has nine digits, one too few. "Al " is trimmed to a single word
// and fails as a full name.
test.each([
  [Type.GRIEVANCE, {}, []],
  [Type.APPEAL, {}, ['authorization', 'prescription']],
  [Type.GRIEVANCE, { phoneNumber: '(916) 555-014' }, ['phoneNumber']],
  [Type.GRIEVANCE, { emailAddress: 'maria', phoneNumber: '' }, ['phoneNumber', 'emailAddress']],
  [Type.GRIEVANCE, { contactType: 'Email', phoneNumber: '' }, ['emailAddress']],
  [Type.GRIEVANCE, { grievanceFor: 'SOMEONE_ELSE', name: 'Al ' }, ['name']],
  [Type.GRIEVANCE, { contactType: undefined, grievanceFor: undefined }, ['contactType', 'grievanceFor']],
])('the contact form of a pharmacy %s with %j fails on %j', (requestType, changes, fields) => {
  const blank = { authorization: '', claimNumber: '', doctorName: '', emailAddress: '', name: '', prescription: '' };
  const form = { ...blank, contactType: 'Phone', grievanceFor: 'MYSELF', phoneNumber: '(916) 555-0142', ...changes };
  const schema = contactInfoValidationSchema(grievancesAppeals, { requestType, topic: { id: Id.PHARMACY, name: '' } });
  // A form that passes has no error, so refused is undefined and the set becomes an empty list.
  // The set also folds several issues on one field into one.
  const refused = schema.safeParse(form).error?.issues.map(({ path }) => path[0]);
  expect([...new Set(refused)]).toEqual(fields);
});

// Apostrophe, full stop and hyphen are allowed in a title, while one comma, slash or double quote
// is enough to refuse it.
test.each([
  ["Dr. O'Neil - visit 2", true],
  ['a, b', false],
  ['a/b', false],
  ['"a"', false],
])('the title %s passes: %s', (title, passes) => {
  const form = { requestType: Type.APPEAL, title, topicId: Id.PHARMACY };
  expect(overviewValidationSchema(grievancesAppeals).safeParse(form).success).toBe(passes);
});
