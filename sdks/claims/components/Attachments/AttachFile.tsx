/*
 * Draws the attachments that its caller hands in and keeps no state of its own: files, outcome,
 * problem and the visibility of the drawer all come in through `attachments`. Removing, selecting
 * and dismissing go back through the same object, while opening a file goes to the navigator.
 * Texts, styles and the size limit come from the claims context.
 */
import { View } from 'react-native';

import { formatBytes, formatLabel, pluralize } from '@core/format';
import { Icon } from '@core/models';
import { Attachment, Button, InlineAlert, Popup, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { AttachFileDrawer } from './AttachFileDrawer';
import type { Attachments } from './useAttachments';

/** The attached files, the button that adds more, and what is wrong with them. */
export function AttachFile({ attachments, disabled }: { attachments: Attachments; disabled?: boolean }) {
  const { content: texts, getIconNode, navigation, state, styles } = useClaimsContext();
  // The refs let their owner reach what is drawn here. `outcomeRef` serves two alerts that cannot
  // appear together, since the success alert requires that the total is not too large. `listRef`
  // moves to the next file when the first one is removed.
  const { dismissProblem, emptyRef, files, justAdded, listRef, outcomeRef, problem, setIsDrawerVisible } = attachments;
  const content = texts.onlineClaimsSubmissionAttachClaimFile;
  // Rounded to whole units and used twice, in the error about the total and in the hint below the
  // button, so that both name the same limit.
  const limit = formatBytes(state.totalUploadSizeLimit, 0);
  // The number of files just added decides between the two; the names are joined by a bare comma,
  // as in 'a.pdf,b.pdf'.
  const { multipleFilesUpload, singleFileUpload } = content.uploadPrompt;

  // `disabled` stops adding and removing, but a file can still be opened. Files are keyed by id,
  // since duplicates share a name, and a size of 0 or none leaves the subtitle out.
  return (
    <View style={styles.attachFile.container}>
      <View style={styles.attachFile.listContainer}>
        {justAdded.length > 0 && !attachments.isTooLarge && (
          <InlineAlert ref={outcomeRef} styles={{ container: styles.attachFile.alert }} type="success">
            <Text h5>{content.successMessage}</Text>
            <Text bodySmall>
              {formatLabel(pluralize(justAdded.length, singleFileUpload, multipleFilesUpload), {
                file: justAdded.map(({ name }) => name).join(','),
              })}
            </Text>
          </InlineAlert>
        )}
        {files.map((file, index) => (
          <Attachment
            key={file.id}
            ref={index === 0 ? listRef : undefined}
            errorMessage={file.copyError && content.duplicateError}
            label={file.name}
            onIconPress={disabled ? undefined : () => attachments.onRemovePress(file)}
            onLabelPress={() => navigation.navigate(Screen.VIEW_ATTACHMENT, { file })}
            subtitle={file.size ? formatBytes(file.size, 1) : undefined}
          />
        ))}
      </View>
      {attachments.isTooLarge && (
        <InlineAlert ref={outcomeRef} networkRelated={false} type="error">
          {formatLabel(content.totalSizeError, { limit })}
        </InlineAlert>
      )}
      {problem === 'permissionDenied' && (
        <InlineAlert networkRelated={false} type="error">
          {content.permissionDeniedError}
        </InlineAlert>
      )}
      <View>
        <Button
          ref={emptyRef}
          disabled={disabled}
          icon={getIconNode(Icon.ATTACH)}
          inverted
          onPress={() => setIsDrawerVisible(true)}
          testID="claims.attachFile.attachButton"
          title={files.length > 0 ? content.attachAnother : content.attach}
        />
        <Text caption style={styles.attachFile.infoTypeDescription}>
          {formatLabel(content.infoTypeDescription, { limit })}
        </Text>
      </View>
      <AttachFileDrawer
        isAttachFileDrawerVisible={attachments.isDrawerVisible}
        onRequestClose={() => setIsDrawerVisible(false)}
        onSelectFilePress={(category) => void attachments.onSelectFilePress(category)}
      />
      <Popup
        buttons={[{ onPress: dismissProblem, text: content.selectionError.dismiss }]}
        message={content.selectionError.message}
        onRequestClose={dismissProblem}
        title={content.selectionError.title}
        visible={problem === 'selectionFailed'}
      />
    </View>
  );
}
