/*
 * Checks that the items built by getPatientItems carry the right labels, and that their values
 * lead getMemberInfo back to the same patient even when a member id is absent.
 */
import { DateTime } from 'luxon';

import { getMemberInfo, getOnlyPatientId, getPatientItems } from './patients';

const person = (firstName: string, memberId?: string) => ({
  dateOfBirth: DateTime.local(2026, 3, 5),
  firstName,
  lastName: 'Reyes',
  memberId,
});

test('only patients with the same name have their date of birth beside it', () => {
  const elder = { ...person('Ana', 'm2'), dateOfBirth: DateTime.local(1990, 1, 2) };
  const labels = getPatientItems([person('Ana', 'm1'), elder, person('Bo', 'm3')]).map(({ label }) => label);
  expect(labels).toEqual(['Ana Reyes (03/05/2026)', 'Ana Reyes (01/02/1990)', 'Bo Reyes']);
});

test('patients can be chosen who are not on the plan, and so have no member id', () => {
  // Bo and Di have no id and Cy has an empty one, which counts as missing too, so their values are
  // "patient 1", "patient 2" and "patient 3", after their places in the list.
  const patients = [person('Ana', 'm1'), person('Bo'), person('Cy', ''), person('Di')];
  const chosen = getPatientItems(patients).map(({ value }) => getMemberInfo(patients, value).firstName);
  expect(chosen).toEqual(['Ana', 'Bo', 'Cy', 'Di']);
  expect(getMemberInfo([person('Bo')], getOnlyPatientId([person('Bo')])).firstName).toBe('Bo');
});
