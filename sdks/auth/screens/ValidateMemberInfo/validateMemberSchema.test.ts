/*
 * Checks which fields the member schema refuses, for different identifier kinds and rules. Each
 * row changes a few values of an otherwise valid form, and the test compares the names of the
 * fields with issues.
 */
import { ValidateMemberIdOption } from '../../constants';
import { defaultContent } from '../../content';
import { validateMemberSchema } from './validateMemberSchema';

const { EMAIL_ADDRESS, EMPLOYEE_ID, MEMBER_ID } = ValidateMemberIdOption;
/**
 * The blanks around the id, the leap day, the accents and the curly apostrophe all have to pass.
 */
const valid = { dateOfBirth: '02/29/1980', firstName: 'José', id: ' QVA123 ', lastName: 'O’Neil-Núñez' };
const lastYear = `01/01/${new Date().getFullYear() - 1}`;

test.each([
  [MEMBER_ID, {}, {}, []],
  [MEMBER_ID, { id: 'QVA-123', lastName: '  ' }, {}, ['id', 'lastName']],
  [EMPLOYEE_ID, { id: 'E-123' }, {}, []],
  [EMAIL_ADDRESS, { id: 'dana@' }, {}, ['id']],
  [MEMBER_ID, { dateOfBirth: '02/30/1980' }, {}, ['dateOfBirth']],
  [MEMBER_ID, { dateOfBirth: '01/01/2999' }, {}, ['dateOfBirth']],
  [MEMBER_ID, { dateOfBirth: lastYear }, {}, []],
  [MEMBER_ID, { dateOfBirth: lastYear }, { ageValidation: true }, ['dateOfBirth']],
  [MEMBER_ID, { dateOfBirth: '', id: '' }, { skipsDateOfBirth: true, skipsIdentifier: true }, []],
])('%s with %j under %j is refused for %j', (kind, values, rules, refused) => {
  const schema = validateMemberSchema(kind, defaultContent.EN.validateMemberInfo.formErrors, {
    ageValidation: false,
    skipsDateOfBirth: false,
    skipsIdentifier: false,
    ...rules,
  });
  const issues = schema.safeParse({ ...valid, ...values }).error?.issues ?? [];
  // Blanks as a last name break two checks, so the set reduces them to one name; the order is the
  // schema's.
  expect([...new Set(issues.map(({ path }) => path[0]))]).toEqual(refused);
});
