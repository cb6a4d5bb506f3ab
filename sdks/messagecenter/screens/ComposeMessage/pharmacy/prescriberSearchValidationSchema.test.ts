/*
 * Checks which fields the prescriber search refuses, starting from a valid form and changing only
 * what each row names.
 */
import { defaultContent } from '../../../content';
import { prescriberSearchValidationSchema } from './prescriberSearchValidationSchema';

const schema = prescriberSearchValidationSchema(defaultContent.EN.prescriberSearch.errors);

test.each([
  [{ lastName: "O'Neil-Ray" }, []],
  [{ firstName: 'A', lastName: 'De Luca' }, ['firstName', 'lastName']],
  [{ zipCode: '9581' }, ['zipCode']],
  [{ city: 'Davis', zipCode: ' ' }, ['zipCode', 'state']],
  [{ city: 'St. Paul', state: 'MN', zipCode: '' }, ['city']],
])('a prescriber search with %j fails on %j', (changes, fields) => {
  const form = { city: '', firstName: 'Al', lastName: 'Ray', state: '', zipCode: '95814', ...changes };
  const refused = schema.safeParse(form).error?.issues.map(({ path }) => path[0]);
  // One field can raise several issues, so repeats are removed; the order of the remaining fields
  // still counts.
  expect([...new Set(refused)]).toEqual(fields);
});
