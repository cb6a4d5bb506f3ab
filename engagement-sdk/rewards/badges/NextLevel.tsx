import { Caption } from '@components';

import { useContent } from '../../core/hooks';
import { fillPlaces } from '../fillPlaces';
import type { Achievement } from '../types';

/** The level that the member is on the way to. */
export function NextLevel({ badge: { completed, inProgress, nextLevelLabel } }: { badge: Achievement }) {
  const { nextLevel } = useContent().badges;
  return (
    <Caption>
      {inProgress && !completed ? fillPlaces(nextLevel, { '{level}': nextLevelLabel }) : nextLevelLabel}
    </Caption>
  );
}
