import { useState } from 'react';

import type { Attachment } from '../../contract';
import { useSend } from '../../hooks/useSend';
import { useAttachments } from '../Attachments/useAttachments';

/** The text and files of a message that is being written. Both stay when sending fails. */
export function useDraft() {
  const [body, setBody] = useState('');
  const attachments = useAttachments();
  const { send, status } = useSend('Failed to send a message');

  return {
    attachments,
    body,
    /** Leaving now would throw something away. */
    isUnsent: (body.trim() !== '' || attachments.count > 0) && status !== 'sending' && status !== 'sent',
    canSend: body.trim() !== '' && !attachments.isUploading && !attachments.hasInvalidAttachments,
    send: (deliver: (message: { body: string; fileAttachments: Attachment[] }) => Promise<void>) =>
      send(() => deliver({ body, fileAttachments: attachments.getAttachments() })),
    setBody,
    status,
  };
}

export type Draft = ReturnType<typeof useDraft>;
