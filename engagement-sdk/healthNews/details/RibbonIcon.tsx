import { IconNames, ToggleableIcon } from '@components';

import { useContent } from '../../core/hooks';

/** Tells what an activity earns. */
export function RibbonIcon({ onPress }: { onPress: () => void }) {
  const { bookmark } = useContent().healthNews.healthNews;
  return <ToggleableIcon accessibilityLabel={bookmark} icon={IconNames.RIBBON} isReward onPress={onPress} selected />;
}
