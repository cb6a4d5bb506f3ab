/*
 * Draws one folder of the drawer as a radio option with icon, name and unread count. The active
 * state drives both the look and what a screen reader hears, while the choice itself belongs to
 * the parent.
 */
import { formatLabel } from '@core/format';
import { Icon, MessageCenter } from '@core/models';
import { Text, Touchable } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

const { FolderType } = MessageCenter;

/**
 * Looked up by folder type, so a type that is added needs an icon here and a name in the content.
 */
const folderIcons = {
  [FolderType.ARCHIVED]: Icon.ARCHIVED,
  [FolderType.CHAT_TRANSCRIPTS]: Icon.CHAT,
  [FolderType.DELETED]: Icon.TRASH,
  [FolderType.IMPORTANT]: Icon.STAR,
  [FolderType.INBOX]: Icon.MESSAGE,
  [FolderType.SENT]: Icon.SEND,
  [FolderType.UNREAD]: Icon.URGENT_MESSAGE,
};

interface DrawerFolderProps {
  folder: MessageCenter.FolderType;
  isActive: boolean;
  onPress: () => void;
  /**
   * Missing and 0 are treated alike: no count is drawn and the label is the bare name.
   */
  unread?: number;
}

export function DrawerFolder({ folder, isActive, onPress, unread }: DrawerFolderProps) {
  const {
    content,
    getIcon,
    styles: { drawer: styles },
  } = useMessageCenterContextOnly();
  const name = content.folders[folder];
  // The label replaces the separate texts for a screen reader, so the count has to be part of it:
  // a folder with 3 unread is read out with both name and number.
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
