/*
 * Checks `getAccountType` against the default English labels.
 */
import { Business, MemberUnit, PlanCode } from '@core/models';

import { defaultContent } from '../../content';
import { getAccountType } from './storedAccounts';

// The rows follow the function's branches in order: no data, an empty config, a plan code, a
// business without a unit, and a unit.
test.each([
  [undefined, undefined],
  [{}, undefined],
  [{ planCode: PlanCode.TXMCD_STAR }, 'Medicaid'],
  [{ business: Business.COMMERCIAL }, 'Employer Group Plan'],
  [{ memberBusinessUnit: MemberUnit.SNR_EGR }, 'Medicare'],
])('the account %j is described as %s', (config, expected) => {
  expect(getAccountType(config, defaultContent.EN.menuLanding.selectMemberMenu.showPlanName)).toBe(expected);
});
