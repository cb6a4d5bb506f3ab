import { View } from 'react-native';

import type { MessageCenter } from '@core/models';
import { Drawer } from '@ui';

import type { Summaries } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { DrawerFolder } from './DrawerFolder';
import { DrawerSorters } from './DrawerSorters';
import type { MessageSortOption } from './sortMessages';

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

  return (
    <Drawer {...drawer} title={content.summary.sortTitle}>
      <View aria-label={content.drawer.folders} role="radiogroup" style={styles.drawer.folders}>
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
      <DrawerSorters onOptionSelect={onOptionSelect} selectedOption={selectedOption} />
    </Drawer>
  );
}
