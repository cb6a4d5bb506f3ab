import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Icon, type MessageCenter } from '@core/models';
import { Text, Touchable } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

export function SummaryHeader({
  activeInbox,
  onSortIconPress,
  titleRef,
}: {
  activeInbox: MessageCenter.FolderType;
  onSortIconPress: () => void;
  titleRef: Ref<HostInstance>;
}) {
  const {
    content,
    getIcon,
    styles: { summary: styles },
  } = useMessageCenterContextOnly();
  return (
    <View style={styles.header}>
      <Text ref={titleRef} aria-level={1} h3 role="heading">
        {content.folders[activeInbox]}
      </Text>
      <Touchable onPress={onSortIconPress} style={styles.headerSort} testID="messagecenter.messageSummary.sortIcon">
        {getIcon(Icon.SORTING_ARROWS, { style: styles.sortIcon })}
        <Text h6 style={styles.sortTitle}>
          {content.summary.sortTitle}
        </Text>
      </Touchable>
    </View>
  );
}
