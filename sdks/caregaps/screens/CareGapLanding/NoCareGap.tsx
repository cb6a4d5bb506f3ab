/*
 * What the landing screen shows when no unanswered care gap remains: a fixed illustration, with
 * title and text from the content.
 */
import { Icon } from '@core/models';
import { EmptyState, Illustration } from '@ui';

import { useCareGapContext } from '../../CareGapContext';

export function NoCareGap() {
  const { content, getIcon } = useCareGapContext();
  return (
    <EmptyState
      body={content.noCareGap.description}
      illustration={<Illustration icon={getIcon(Icon.HEART_HEALTH)} />}
      title={content.noCareGap.title}
    />
  );
}
