/*
 * Lets a member write a message and attach files, and is driven by a draft that its parent owns.
 * The text goes straight to the draft, while files go through the drawer, which shares the draft's
 * attachments. Below the input it reports refused files and a send that failed or remained
 * unsettled, and it guards unsent work against leaving.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { InlineAlert, Link, LoadingIndicator, NotificationBadge, UnsavedChanges } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { AttachmentDrawer } from '../Attachments/AttachmentDrawer';
import { MessageTextInput } from './MessageTextInput';
import type { Draft } from './useDraft';

export function DraftEditor({ draft, label, short }: { draft: Draft; label: string; short?: boolean }) {
  const { content, getIconNode, messageCenterService, styles } = useMessageCenterContextOnly();
  // Kept here and not in the drawer, because picking a file closes the drawer and opens it again
  // later, even after the upload has ended.
  const [showAttachmentDrawer, setShowAttachmentDrawer] = useState(false);
  const { attachments } = draft;
  // The count label is empty while nothing has been uploaded, so the link then falls back to its
  // plain name. Otherwise that label already speaks the number, which is why the badge is hidden
  // from screen readers.
  const texts = content.attachmentDrawer;

  // The general alert about refused files shows only while the drawer is closed, since the open
  // drawer gives the reason on each row.
  return (
    <>
      <MessageTextInput label={label} message={draft.body} onMessageTextChange={draft.setBody} short={short}>
        {messageCenterService.supports.attachments && (
          <View style={styles.messageTextInput.attachment}>
            <Link
              accessibilityLabel={
                attachments.getAttachmentCountAccessibilityLabel(texts.attachments) || texts.attachments
              }
              icon={getIconNode(Icon.ATTACH)}
              label={texts.attachments}
              onPress={() => setShowAttachmentDrawer(true)}
              role="button"
            />
            {attachments.isUploading && <LoadingIndicator size="small" />}
            {attachments.count > 0 && (
              <View aria-hidden>
                <NotificationBadge label={String(attachments.count)} medium />
              </View>
            )}
          </View>
        )}
      </MessageTextInput>
      {attachments.hasInvalidAttachments && !showAttachmentDrawer && (
        <InlineAlert networkRelated={false} type="error">
          {texts.invalidAttachments}
        </InlineAlert>
      )}
      {draft.status === 'failed' && <InlineAlert type="error">{content.common.sendFailed}</InlineAlert>}
      {draft.status === 'unsettled' && <InlineAlert type="error">{content.common.sendUnsettled}</InlineAlert>}
      <AttachmentDrawer
        attachments={attachments}
        setShowAttachmentDrawer={setShowAttachmentDrawer}
        showAttachmentDrawer={showAttachmentDrawer}
      />
      <UnsavedChanges when={draft.isUnsent} />
    </>
  );
}
