/*
 * Checks the lookup of employer resources and the choice and order of plan definitions.
 */
import { Benefits } from '@core/models';

import { defaultContent } from '../../content';
import { findEmployerResources, getPlanDefinitions } from './resourceRules';

const { DENTAL, MEDICAL } = Benefits.CoverageTypeCode;

// S3 has no entry of its own and falls back to its group. The last row makes sure that a property
// inherited by all objects is not taken for a group.
test.each([
  ['G1', 'S2', 'subgroup'],
  ['G1', 'S3', 'group'],
  ['G1', undefined, 'group'],
  ['constructor', undefined, undefined],
])('group %s with subgroup %s has the resources of the %s', (groupId, subGroupId, expected) => {
  expect(findEmployerResources({ G1: 'group', G1_S2: 'subgroup' }, groupId, subGroupId)).toBe(expected);
});

// The numbers are sort orders. The base is 2, 3, 4, 6, 7, or 2, 3, 4 for retirees; the dental
// definitions add 1 and 5, and only for a dental plan with Surnel.
test.each([
  [DENTAL, true, false, [1, 2, 3, 4, 5, 6, 7]],
  [DENTAL, true, true, [1, 2, 3, 4, 5]],
  [DENTAL, false, false, [2, 3, 4, 6, 7]],
  [MEDICAL, true, true, [2, 3, 4]],
])('definitions of %s, Surnel %s, retiree %s', (planType, hasSurnelDentalSystem, isGroupRetireeSolutions, order) => {
  const definitions = getPlanDefinitions(defaultContent.EN.planDefinitions, {
    hasSurnelDentalSystem,
    isGroupRetireeSolutions,
    planType,
  });
  expect(definitions.map(({ sortOrder }) => sortOrder)).toEqual(order);
});
