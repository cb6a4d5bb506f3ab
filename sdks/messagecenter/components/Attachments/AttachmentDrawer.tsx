/*
 * Shows the files of a draft in a drawer, where they can be previewed, removed or added to. The
 * list belongs to the draft and the open state to the parent, so closing the drawer loses neither
 * files nor running uploads. While a refused file is listed, the link for adding another is
 * disabled until that file is removed.
 */
import { View } from 'react-native';

import { formatBytes } from '@core/format';
import { Icon } from '@core/models';
import { Attachment, Drawer, InlineAlert, Link, Text, useFocusAfterRemoval } from '@ui';

import { useMessageCenterContext } from '../../MessageCenterContext';
import { type AttachmentDrawerProps, useAttachmentDrawer } from './useAttachmentDrawer';

export function AttachmentDrawer(props: AttachmentDrawerProps) {
  const { styles } = useMessageCenterContext('page');
  const {
    errorMessage,
    getIconNode,
    hint,
    labels,
    onAttachFilePress,
    onOpenSettingPress,
    onPreviewFilePress,
    showPermissionDeniedError,
  } = useAttachmentDrawer(props);
  const { files, hasInvalidAttachments, remove } = props.attachments;
  // One ref sits on the first row and the other on the link below the list, so there is a place
  // for the focus whether or not any files are left.
  const { emptyRef, listRef } = useFocusAfterRemoval(files.length);
  const close = () => props.setShowAttachmentDrawer(false);

  // A refused file has `uploaded` set to false, while one still on its way has it undefined. The
  // rows therefore compare with undefined: a test for a falsy value would show refused files as
  // uploading.
  return (
    <Drawer
      buttons={[{ onPress: close, title: labels.done }]}
      onRequestClose={close}
      title={labels.attachments}
      visible={props.showAttachmentDrawer}
    >
      <Text bodySmall style={[styles.secondary, styles.section]}>
        {hint}
      </Text>
      <View>
        {files.map((file, index) => (
          <Attachment
            key={file.id}
            ref={index === 0 ? listRef : undefined}
            errorMessage={errorMessage(file)}
            label={file.name}
            onIconPress={() => remove(file.id)}
            onLabelPress={() => onPreviewFilePress(file)}
            progress={file.progress}
            subtitle={formatBytes(file.size ?? 0)}
            testID="messageCenter.attachment.attachFile"
            uploading={file.uploaded === undefined}
          />
        ))}
      </View>
      <Link
        ref={emptyRef}
        disabled={hasInvalidAttachments}
        icon={getIconNode(Icon.ATTACH)}
        label={labels.attachFile}
        onPress={onAttachFilePress}
        role="button"
        testID={
          hasInvalidAttachments
            ? 'messageCenter.attachment.attachFileIconDisable'
            : 'messageCenter.attachment.attachFileIconEnable'
        }
      />
      {showPermissionDeniedError && (
        <InlineAlert networkRelated={false} type="error">
          <Text>{labels.permissionDeniedErrorMessage}</Text>
          <Link label={labels.updatePermission} onPress={onOpenSettingPress} />
        </InlineAlert>
      )}
    </Drawer>
  );
}
