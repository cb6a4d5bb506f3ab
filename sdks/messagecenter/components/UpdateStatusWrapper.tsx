import { createContext, type ReactNode, useCallback, useState } from 'react';

import { showErrorModal } from '@core/events';
import { useRequiredContext } from '@core/hooks';
import { MessageCenter } from '@core/models';
import { getStringProp } from '@core/utils';
import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { Popup } from '@ui';

import type { MessageReference } from '../contract';
import { useMessageCenterContextOnly } from '../MessageCenterContext';

/** Never rejects: a failure has been shown to the member by the time it answers. */
type UpdateStatus = (
  message: MessageReference,
  status: MessageCenter.MessageStatus,
) => Promise<'CANCEL' | 'FAILED' | 'UPDATED'>;

const UpdateStatusContext = createContext<UpdateStatus | undefined>(undefined);

export function useUpdateStatus(): UpdateStatus {
  return useRequiredContext(UpdateStatusContext, 'useUpdateStatus must be used within an UpdateStatusWrapper');
}

/** Lets the screens move and flag messages, and asks the member before one is deleted. */
export function UpdateStatusWrapper({ children }: { children: ReactNode }) {
  const { content, logger, messageCenterService } = useMessageCenterContextOnly();
  const [question, setQuestion] = useState<{ answer: (isConfirmed: boolean) => void }>();

  const [outcome, setOutcome] = useState('');
  useSpokenText(outcome);

  const updateStatus = useCallback<UpdateStatus>(
    async ({ isChatTranscript, origin, uid }, status) => {
      setOutcome('');
      if (status === MessageCenter.MessageStatus.DELETED) {
        const isConfirmed = await new Promise<boolean>((answer) => setQuestion({ answer }));
        setQuestion(undefined);
        if (!isConfirmed) return 'CANCEL';
      }
      try {
        await messageCenterService.updateMessageStatus({
          isChatTranscriptMessage: isChatTranscript,
          msgOrigin: origin,
          msgUid: uid,
          status,
        });
        setOutcome(getStringProp(content.moved, status) ?? '');
        return 'UPDATED';
      } catch (error) {
        logger.error('Failed to update the status of a message', { error });
        showErrorModal();
        return 'FAILED';
      }
    },
    [content.moved, logger, messageCenterService],
  );

  const cancel = () => question?.answer(false);
  return (
    <UpdateStatusContext value={updateStatus}>
      {children}
      <Popup
        {...content.confirmDelete}
        buttons={[
          { onPress: cancel, style: 'cancel', text: content.common.cancel },
          { onPress: () => question?.answer(true), text: content.actions.delete },
        ]}
        onRequestClose={cancel}
        visible={question !== undefined}
      />
    </UpdateStatusContext>
  );
}
