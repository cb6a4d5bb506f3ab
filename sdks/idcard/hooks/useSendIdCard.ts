import { useState } from 'react';

import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';

/** Sends a request about the card shown. The landing announces a success; a failure raises the error banner. */
export function useSendIdCard(successMessage: string) {
  const { getActiveIDCard, logger, setState } = useIDCardContext();
  const [submitting, setSubmitting] = useState(false);
  const [showErrorBanner, setShowErrorBanner] = useState(false);

  async function send(request: (card: IDCard) => Promise<unknown>): Promise<boolean> {
    const card = getActiveIDCard();
    if (!card) return false;
    setState({ shareIdCardSuccessAlertDetails: undefined });
    setShowErrorBanner(false);
    setSubmitting(true);
    try {
      await request(card);
      setState({ shareIdCardSuccessAlertDetails: { title: successMessage } });
      return true;
    } catch (error) {
      logger.error('Failed to send the ID card', { error, remote: true });
      setShowErrorBanner(true);
      return false;
    } finally {
      setSubmitting(false);
    }
  }

  return { send, setShowErrorBanner, showErrorBanner, submitting };
}
