import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon, MessageCenter } from '@core/models';
import { Drawer, Radio, Text, Touchable } from '@ui';

import type { Summaries } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { MessageSortOption } from './sortMessages';

const { FolderType } = MessageCenter;

const folderIcons = {
  [FolderType.ARCHIVED]: Icon.ARCHIVED,
  [FolderType.CHAT_TRANSCRIPTS]: Icon.CHAT,
  [FolderType.DELETED]: Icon.TRASH,
  [FolderType.IMPORTANT]: Icon.STAR,
  [FolderType.INBOX]: Icon.MESSAGE,
  [FolderType.SENT]: Icon.SEND,
  [FolderType.UNREAD]: Icon.URGENT_MESSAGE,
};

const SORT_ITEMS = [
  [MessageSortOption.NEWEST_FIRST, 'newest'],
  [MessageSortOption.OLDEST_FIRST, 'oldest'],
  [MessageSortOption.READ, 'read'],
  [MessageSortOption.UNREAD, 'unread'],
  [MessageSortOption.SUBJECT_A_Z, 'subject'],
  [MessageSortOption.SUBJECT_Z_A, 'subjectReversed'],
] as const;

interface DrawerFolderProps {
  folder: MessageCenter.FolderType;
  isActive: boolean;
  onPress: () => void;
  unread?: number;
}

function DrawerFolder({ folder, isActive, onPress, unread }: DrawerFolderProps) {
  const {
    content,
    getIcon,
    styles: { drawer: styles },
  } = useMessageCenterContextOnly();
  const name = content.folders[folder];
  return (
    <Touchable
      aria-checked={isActive}
      aria-label={unread ? formatLabel(content.drawer.folderWithUnread, { folder: name, unread }) : name}
      onPress={onPress}
      role="radio"
      style={styles.folder}
    >
      {getIcon(folderIcons[folder], { style: [styles.icon, isActive && styles.active] })}
      <Text bold={isActive} style={[styles.name, isActive && styles.active]}>
        {name}
      </Text>
      {unread ? (
        <Text h6 style={[styles.count, isActive && styles.activeCount]}>
          {unread}
        </Text>
      ) : null}
    </Touchable>
  );
}

interface SummaryDrawerProps {
  activeFolder: MessageCenter.FolderType;
  onFolderSelect: (folder: MessageCenter.FolderType) => void;
  onOptionSelect: (option: MessageSortOption) => void;
  onRequestClose: () => void;
  selectedOption: MessageSortOption;
  summaries: Summaries;
  visible: boolean;
}

export function SummaryDrawer({
  activeFolder,
  onFolderSelect,
  onOptionSelect,
  selectedOption,
  summaries,
  ...drawer
}: SummaryDrawerProps) {
  const { content, messageCenterService, styles } = useMessageCenterContextOnly();
  const { folders, sort, sortBy } = content.drawer;
  return (
    <Drawer {...drawer} title={content.summary.sortTitle}>
      <View aria-label={folders} role="radiogroup" style={styles.drawer.folders}>
        {messageCenterService.getFolders().map((folder) => (
          <DrawerFolder
            key={folder}
            folder={folder}
            isActive={folder === activeFolder}
            onPress={() => onFolderSelect(folder)}
            unread={summaries[folder]?.unread}
          />
        ))}
      </View>
      <Text h4 role="heading">
        {sortBy}
      </Text>
      <Radio
        accessibilityLabel={sortBy}
        items={SORT_ITEMS.map(([value, text]) => ({ label: sort[text], value }))}
        onValueChange={onOptionSelect}
        value={selectedOption}
      />
    </Drawer>
  );
}
