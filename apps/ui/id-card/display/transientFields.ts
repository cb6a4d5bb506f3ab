/*
 * Picks the fields of a card out of its identifier and coverage class lists and arranges them in
 * rows, three rows of two on a phone and two rows of three elsewhere.
 */
import { type CardInfo, CardInfoIdentifierType, CoverageClassType } from '@models/lib/idcard';

/**
 * The first entry of the type wins. Without one the result is undefined, which the field keeps, so
 * its row doesn't shrink.
 */
const findValue = <T extends string>(list: readonly { type: T; value: string }[], type: T) =>
  list.find((entry) => entry.type === type)?.value;

/** The rows of a card that is drawn from its data. */
export function getFieldGroups({ coverage, identifier }: CardInfo, isMobile: boolean) {
  // The const assertions keep the keys literal, which lets a caller use them to index its labels
  // with type checking.
  const group = { key: 'groupId', value: findValue(identifier, CardInfoIdentifierType.GroupId) } as const;
  const member = { key: 'memberId', value: findValue(identifier, CardInfoIdentifierType.HealthcareId) } as const;
  const plan = { key: 'plan', value: findValue(coverage.class, CoverageClassType.Plan) } as const;
  const rxbin = { key: 'rxbin', value: findValue(coverage.class, CoverageClassType.Rxbin) } as const;
  const rxgrp = { key: 'rxgrp', value: findValue(coverage.class, CoverageClassType.Rxgroup) } as const;
  const rxpcn = { key: 'rxpcn', value: findValue(coverage.class, CoverageClassType.Rxpcp) } as const;
  return isMobile
    ? [
        [member, group],
        [plan, rxbin],
        [rxpcn, rxgrp],
      ]
    : [
        [member, group, plan],
        [rxbin, rxpcn, rxgrp],
      ];
}
