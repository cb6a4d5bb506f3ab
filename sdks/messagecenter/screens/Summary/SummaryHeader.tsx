import { View } from 'react-native';

import { Icon, type MessageCenter } from '@core/models';
import { Text, Touchable } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

export function SummaryHeader({
  activeInbox,
  onSortIconPress,
}: {
  activeInbox: MessageCenter.FolderType;
  onSortIconPress: () => void;
}) {
  const {
    content,
    getIcon,
    styles: { summary: styles },
  } = useMessageCenterContextOnly();
  return (
    <View style={styles.header}>
      <Text aria-level={1} h3 role="heading">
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
