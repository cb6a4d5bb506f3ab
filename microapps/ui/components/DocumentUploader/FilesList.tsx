import { StyleSheet, View } from 'react-native';

import { formatBytes } from '@core/format';
import { Pressable } from '@platform/pressable';

import { useComponentsContent } from '../../content';
import { MIN_TOUCH_TARGET } from '../../theme';
import { Avatar } from '../Avatar/Avatar';
import { HorizontalCard } from '../Card/HorizontalCard';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { UploadedFile } from './types';

interface FilesListProps {
  files: readonly UploadedFile[];
  onFileRemove: (id: string) => void;
  testID?: string;
}

export function FilesList({ files, onFileRemove, testID = 'files-list' }: FilesListProps) {
  const content = useComponentsContent('filesList');
  if (files.length === 0) return null;
  return (
    <View style={styles.list} testID={testID}>
      <Text>{content.header}</Text>
      {files.map((file) => (
        <FileItem
          file={file}
          key={file.id}
          onRemove={onFileRemove}
          removeLabel={content.delete}
          testID={`${testID}-item-${file.id}`}
        />
      ))}
    </View>
  );
}

function iconFor(type: string): string {
  if (type.startsWith('image/')) return 'file-image-outline';
  return type === 'application/pdf' ? 'file-pdf-box' : 'file-document-outline';
}

interface FileItemProps {
  file: UploadedFile;
  onRemove: (id: string) => void;
  removeLabel: string;
  testID: string;
}

function FileItem({ file, onRemove, removeLabel, testID }: FileItemProps) {
  return (
    <HorizontalCard testID={testID} variant="outlined">
      <View style={styles.item}>
        <Avatar icon={iconFor(file.type)} size="md" />
        <View style={styles.column}>
          <Text testID={`${testID}-file-name`} variant="titleMedium">
            {file.name}
          </Text>
          <Text color="Schemes/On Surface Variant" testID={`${testID}-file-size`}>
            {formatBytes(file.size, 1)}
          </Text>
          <Pressable
            aria-label={`${removeLabel}, ${file.name}`}
            onPress={() => onRemove(file.id)}
            role="button"
            style={styles.remove}
            testID={`${testID}-delete-button`}
          >
            <Icon color="Schemes/Primary" name="trash-can-outline" size={20} />
            <Text color="Schemes/Primary" variant="labelLarge">
              {removeLabel}
            </Text>
          </Pressable>
        </View>
      </View>
    </HorizontalCard>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  item: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  list: { gap: 8 },
  remove: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 4, minHeight: MIN_TOUCH_TARGET },
});
