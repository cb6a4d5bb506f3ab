import { useState } from 'react';

import { useIsMounted } from '@core/hooks';

import type { Attachment, InboxBanner } from '../../contract';
import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useAttachments } from '../Attachments/useAttachments';

/** The text and files of a message that is being written. Both stay when sending fails. */
export function useDraft() {
  const { content, setState } = useMessageCenterContextOnly();
  const isMounted = useIsMounted();
  const [body, setBody] = useState('');
  const attachments = useAttachments();
  const { send, status } = useSend('Failed to send a message');

  async function sendBy(deliver: (message: { body: string; fileAttachments: Attachment[] }) => Promise<void>) {
    const isSent = await send(() => deliver({ body, fileAttachments: attachments.getAttachments() }));
    if (!isMounted.current) {
      const { notSentMessage, sentSuccessMessage } = content.summary;
      const lateOutcome: InboxBanner = isSent
        ? { alertType: 'success', ...sentSuccessMessage }
        : { alertType: 'error', ...notSentMessage };
      setState({ lateOutcome });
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
