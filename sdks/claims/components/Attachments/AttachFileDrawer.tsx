import { View } from 'react-native';

import { DocumentUploadCategories as Category } from '@core/files';
import { Icon } from '@core/models';
import { Drawer, Link } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

const ICONS: Partial<Record<Category, Icon>> = {
  [Category.CAMERA_AND_PHOTOS]: Icon.CAMERA,
  [Category.PHOTO]: Icon.PICTURE,
};

interface AttachFileDrawerProps {
  isAttachFileDrawerVisible: boolean;
  onRequestClose: () => void;
  onSelectFilePress: (category: Category) => void;
}

export function AttachFileDrawer({
  isAttachFileDrawerVisible,
  onRequestClose,
  onSelectFilePress,
}: AttachFileDrawerProps) {
  const { content, getIconNode, styles } = useClaimsContext('attachFileDrawer');
  return (
    <Drawer onRequestClose={onRequestClose} title={content.attachFilesLabel} visible={isAttachFileDrawerVisible}>
      {content.fileUploadCategories.map(({ label, type }) => (
        <View key={label} style={styles.drawerOptionButton}>
          <Link icon={getIconNode(ICONS[type] ?? Icon.ATTACH)} label={label} onPress={() => onSelectFilePress(type)} />
        </View>
      ))}
    </Drawer>
  );
}
