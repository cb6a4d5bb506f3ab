import { Features } from '@core/features';
import { FileCopyError } from '@core/files';
import { AppUrl, MessageCenter, MimeType } from '@core/models';

import { validateFile } from './components/Attachments/validateFiles';
import { defaultContent } from './content';
import { MessageCenterFeatures } from './contract';
import { prescriberSearchValidationSchema } from './screens/Compose/pharmacy/prescriberSearchValidationSchema';
import { getRedirection } from './screens/Compose/subjects';
import { contactInfoValidationSchema, overviewValidationSchema } from './screens/GrievancesAppeals/validation';

const { compose, grievancesAppeals, prescriberSearch } = defaultContent.EN;
const { GrievancesAppealsType: Type, MessageSubjectID: Id } = MessageCenter;

const refused = ({ error }: { error?: { issues: { path: PropertyKey[] }[] } }) => [
  ...new Set(error?.issues.map(({ path }) => path[0])),
];

test.each([
  [{ size: 4 }, undefined],
  [{ size: 11 }, FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE],
  [{ size: 5 }, FileCopyError.EXCEEDS_TOTAL_ATTACHMENT_SIZE],
  [{ name: 'first.pdf', size: 3 }, FileCopyError.DUPLICATE],
  [{ isPasswordProtected: true }, FileCopyError.PASSWORD_PROTECTED],
  [{ type: MimeType.PNG }, FileCopyError.INVALID_FILE_TYPE],
  [{ size: 0 }, FileCopyError.GENERIC],
])('a second file %j is refused as %s', (changes, expected) => {
  const first = { id: 1, name: 'first.pdf', size: 3, type: MimeType.PDF };
  const limits = { singleFileUploadSizeLimit: 5, totalUploadSizeLimit: 7 };
  expect(validateFile({ ...first, id: 2, name: 'second.pdf', size: 1, ...changes }, [first], limits)).toBe(expected);
});

test.each([
  [Id.BILLING, [], true, undefined],
  ['321', ['IDCARD'], true, { destination: AppUrl.IDCARD_LANDING, isUnsupported: false }],
  ['321', [], true, { ...compose.idCardNotSupported, isUnsupported: true }],
  ['350', [], true, { ...compose.unsupported, isUnsupported: true }],
  ['350', ['PF'], true, { destination: AppUrl.FIND_CARE_SEARCH }],
  ['350', ['PF'], false, { ...compose.unsupported, isUnsupported: true }],
])(
  'subject %s with the flags %j (destination there: %s) is redirected as it should be',
  (id, flags, canOpen, expected) => {
    const redirection = getRedirection(id, compose, new Features(MessageCenterFeatures, flags), () => canOpen);
    expect(redirection).toEqual(expected && expect.objectContaining(expected));
  },
);

test.each([
  [{ lastName: "O'Neil-Ray" }, []],
  [{ firstName: 'A', lastName: 'De Luca' }, ['firstName', 'lastName']],
  [{ zipCode: '9581' }, ['zipCode']],
  [{ city: 'Davis', zipCode: ' ' }, ['zipCode', 'state']],
  [{ city: 'St. Paul', state: 'MN', zipCode: '' }, ['city']],
])('a prescriber search with %j fails on %j', (changes, fields) => {
  const form = { city: '', firstName: 'Al', lastName: 'Ray', state: '', zipCode: '95814', ...changes };
  expect(refused(prescriberSearchValidationSchema(prescriberSearch.errors).safeParse(form))).toEqual(fields);
});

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
  expect(refused(schema.safeParse(form))).toEqual(fields);
});

test.each([
  ["Dr. O'Neil - visit 2", true],
  ['a, b', false],
  ['a/b', false],
  ['"a"', false],
])('the title %s passes: %s', (title, passes) => {
  const form = { requestType: Type.APPEAL, title, topicId: Id.PHARMACY };
  expect(overviewValidationSchema(grievancesAppeals).safeParse(form).success).toBe(passes);
});
