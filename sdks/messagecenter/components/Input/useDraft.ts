import { useEffect, useEffectEvent, useState } from 'react';

import { useIsMounted } from '@core/hooks';

import type { Attachment } from '../../contract';
import { useSend } from '../../hooks/useSend';
import { type UnsentDraft, useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useAttachments } from '../Attachments/useAttachments';

/**
 * The text and files of a message that is being written. Both stay when sending fails. If its writer has left by then,
 * they wait for them in the same `place`.
 */
export function useDraft(place: string) {
  const { content, setState, state } = useMessageCenterContextOnly();
  const isMounted = useIsMounted();
  const [unsent] = useState(state.unsentDrafts[place]);
  const [body, setBody] = useState(unsent?.body ?? '');
  const attachments = useAttachments(unsent?.files);
  const { notSentMessage, sentSuccessMessage, unsettledMessage } = content.summary;
  const { send, status } = useSend('Failed to send a message', {
    failed: notSentMessage,
    unsettled: unsettledMessage,
  });

  const keep = (draft?: UnsentDraft) =>
    setState(({ unsentDrafts }) => ({ unsentDrafts: { ...unsentDrafts, [place]: draft } }));
  // From here on the member decides what becomes of it.
  const takeOver = useEffectEvent(() => unsent && keep());
  useEffect(() => takeOver(), []);

  async function sendBy(deliver: (message: { body: string; fileAttachments: Attachment[] }) => Promise<void>) {
    const isSent = await send(() => deliver({ body, fileAttachments: attachments.getAttachments() }));
    if (!isMounted.current) {
      if (isSent) setState({ lateOutcome: { alertType: 'success', ...sentSuccessMessage } });
      else keep({ body, files: attachments.files });
    }
    return isSent;
  }

  return {
    attachments,
    body,
    /** Leaving now would throw something away. */
    isUnsent: (body.trim() !== '' || attachments.count > 0) && status !== 'sending' && status !== 'sent',
    canSend: body.trim() !== '' && !attachments.isUploading && !attachments.hasInvalidAttachments,
    send: sendBy,
    setBody,
    status,
  };
}

export type Draft = ReturnType<typeof useDraft>;
