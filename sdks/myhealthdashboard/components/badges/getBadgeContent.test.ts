/*
 * Checks which status each level of a badge gets from the member's earned and target badge.
 */
import { Engagement } from '@core/models';

import { defaultContent } from '../../content';
import { getBadgeContent } from './getBadgeContent';

const { COMPLETED, INPROGRESS } = Engagement.BadgeStatus;

/**
 * Each row is spread over this record, so its fields win. An inactive badge keeps its earned
 * levels but shows none in progress, and an unknown id gives an empty list instead of an error.
 */
const record = { id: Engagement.BadgeID.LEARN, progressLevel: 'SILVER' };

test.each([
  [{ earnedBadge: 'SILVER', targetBadge: 'GOLD' }, [COMPLETED, COMPLETED, INPROGRESS, undefined]],
  [
    { earnedBadge: 'SILVER', progressLevel: 'INACTIVE', targetBadge: 'GOLD' },
    [COMPLETED, COMPLETED, undefined, undefined],
  ],
  [{ progressLevel: 'BASIC', targetBadge: 'BRONZE' }, [INPROGRESS, undefined, undefined, undefined]],
  [{ earnedBadge: 'PLATINUM' }, [COMPLETED, COMPLETED, COMPLETED, COMPLETED]],
  [{ id: 'UNKNOWN' }, []],
])('%j gives the levels %j', (progress, expected) => {
  const [group] = getBadgeContent(defaultContent.EN.badges, [{ ...record, ...progress }]);
  expect(group?.badges.map(({ status }) => status)).toEqual(expected);
});
