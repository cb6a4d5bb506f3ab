/*
 * Shows the form for answering a message, with the emergency note above the editor and the send
 * and cancel buttons below. The text and its status live in the draft hook; this component
 * supplies the request and tells the parent when the reply went out or was given up.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Button } from '@ui';

import { DraftEditor } from '../../components/Input/DraftEditor';
import { EmergencyNote } from '../../components/Input/EmergencyNote';
import { useDraft } from '../../components/Input/useDraft';
import type { MessageKey } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

interface ReplyFormProps {
  claimId?: string;
  messageKey: MessageKey;
  onCancel: () => void;
  onSent: () => void;
  /**
   * Goes to the note at the top, so that a screen reader starts there and not in the text field.
   */
  startRef: Ref<HostInstance>;
}

export function ReplyForm({ claimId, messageKey, onCancel, onSent, startRef }: ReplyFormProps) {
  const { content, messageCenterService, styles } = useMessageCenterContextOnly();
  const draft = useDraft(messageKey.msgUid);
  // Cancel is blocked during sending, so that the form cannot be closed while the outcome is still
  // open.
  const isSending = draft.status === 'sending';

  // The claim id is added to the draft's message here. The parent hears of it only if the draft
  // reports success; otherwise the form stays open.
  async function send() {
    if (await draft.send((message) => messageCenterService.replyToMessage(messageKey, { ...message, claimId })))
      onSent();
  }

  return (
    <View style={styles.messageDetail.reply}>
      <EmergencyNote ref={startRef} />
      <DraftEditor draft={draft} label={content.messageDetail.yourReply} short />
      <Button disabled={!draft.canSend} loading={isSending} onPress={() => void send()} title={content.common.send} />
      <Button disabled={isSending} inverted onPress={onCancel} title={content.common.cancel} />
    </View>
  );
}
