/*
 * Checks the Tolva service and the household helpers against canned answers keyed by endpoint
 * name. The cases centre on what callers rely on when things go wrong: which error comes out,
 * whether a lost answer counts as success, and what is refused as an empty household.
 */
import { inBothLanguages } from '@core/content';
import { Business, FamilyAccounts } from '@core/models';
import { type CannedAnswers, fakeServiceContext, httpError } from '@testing/service';

import { familyAccounts } from '../content';
import { household } from '../mocks';
import { getDeclinedOrRemovedFamilyMembersAlerts, hasDependents } from '../utils/household';
import { TolvaFamilyAccountsService } from './TolvaFamilyAccountsService';
import { DependentInformationMismatchError } from './types';

const { AccessStatus, MemberType } = FamilyAccounts;

/**
 * Each call makes a fresh service with its own call record, so cases share no state. The login
 * mapping returns a context without a profile, which is why a switch is bound to fail here.
 */
function build(answers: CannedAnswers) {
  const context = fakeServiceContext({ answers });
  const service = new TolvaFamilyAccountsService(context, { transformResponse: () => ({ business: Business.TOLVA }) });
  return { calls: context.serviceProvider.calls, service };
}

test('only a refusal of the details is a mismatch', async () => {
  const request = { dateOfBirth: '06/15/2020', firstName: 'Amara', hcid: 'A1', lastName: 'Brooks' };
  // The same request meets two statuses: 422 must become the mismatch error, while 500 must come
  // through with its status intact.
  const add = (status: number) => build({ ADD_FAMILY_ACCOUNT: httpError(status) }).service.addFamilyAccount(request);
  await expect(add(422)).rejects.toBeInstanceOf(DependentInformationMismatchError);
  await expect(add(500)).rejects.toMatchObject({ status: 500 });
});

test.each([
  [AccessStatus.PENDING, true],
  [AccessStatus.UNLINKED, false],
])('a request to a relative who is %s after its answer was lost has arrived: %s', async (accessStatus, expected) => {
  // The fake clock moves on by itself in steps of 100 ms, so pending timers can still fire while
  // the test awaits the promise.
  jest.useFakeTimers({ advanceTimers: 100 });
  const dependents = [{ accessStatus, fullName: 'Amara Brooks', hcid: 'A1' }];
  const { service } = build({
    ADD_FAMILY_ACCOUNT: httpError(504),
    GET_FAMILY_ACCOUNTS: { ...household, dependents },
  });
  // The request says 'a1' where the household says 'A1', so the PENDING row also proves that
  // letter case is ignored.
  const request = { dateOfBirth: '06/15/2020', firstName: 'Amara', hcid: 'a1', lastName: 'Brooks' };
  const hasArrived = service.addFamilyAccount(request).then(
    () => true,
    () => false,
  );
  expect(await hasArrived).toBe(expected);
  jest.useRealTimers();
});

test('an answer that names nobody is a failure, of a refresh and of a switch', async () => {
  const { service } = build({ GET_FAMILY_ACCOUNTS: {}, SWITCH_FAMILY_ACCOUNT: {} });
  await expect(service.getFamilyAccounts()).rejects.toThrow('names no member');
  await expect(service.switchFamilyAccount({ memberType: MemberType.HEAD_OF_HOUSEHOLD })).rejects.toThrow(
    'names no member',
  );
});

test('an update goes out under the back end’s names', async () => {
  const { calls, service } = build({ UPDATE_FAMILY_ACCOUNT: {} });
  await service.updateFamilyAccount({ hcid: 'A1', isHeadOfHousehold: false, status: AccessStatus.DENIED });
  expect(calls[0]?.body).toEqual({ hcid: 'A1', isHoH: false, status: 'DENIED' });
});

test.each([
  [[AccessStatus.DENIED, AccessStatus.REVOKED], ['Request declined', 'Access removed'], false],
  [[AccessStatus.APPROVED, AccessStatus.PENDING], [], true],
])('of dependants who are now %j, %j is reported until dismissed', async (statuses, titles, canSwitch) => {
  // The status doubles as the hcid, which gives each relative a distinct key and lets the set
  // below refer to one by 'DENIED'.
  const dependents = statuses.map((accessStatus) => ({
    accessStatus,
    fullName: 'Dylan Brooks',
    hasChangedStatus: true,
    hcid: accessStatus,
  }));
  const { memberInfo } = await build({ GET_FAMILY_ACCOUNTS: { ...household, dependents } }).service.getFamilyAccounts();
  const alerts = (dismissed?: Set<string>) =>
    getDeclinedOrRemovedFamilyMembersAlerts(memberInfo, inBothLanguages(familyAccounts).EN, dismissed).map(
      ({ alertTitle }) => alertTitle,
    );

  expect(alerts()).toEqual(titles);
  // Dismissing 'DENIED' drops the first title and leaves 'Access removed'. In the second row the
  // list is empty before and after.
  expect(alerts(new Set(['DENIED']))).toEqual(titles.slice(1));
  expect(hasDependents(memberInfo)).toBe(canSwitch);
});
