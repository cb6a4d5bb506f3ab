/*
 * Hands the active card to a request built by a form and keeps track of the outcome. A success
 * goes into the shared state, where other screens can see it, while a failure stays in the
 * action's own `error`.
 */
import { isAnswerLost } from '@core/errors';
import { useAction, useLateNotice } from '@core/hooks';

import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';

/** Sends a request about the card shown. The landing announces a success; a failure raises the error banner. */
export function useSendIdCard(successMessage: string) {
  const { content, getActiveIDCard, logger, setState } = useIDCardContext();
  const tellLate = useLateNotice();

  const { dismissError, error, loading, run } = useAction(
    async (card: IDCard, request: (card: IDCard) => Promise<unknown>) => {
      // Takes back an earlier success, or a second send that fails would leave it standing.
      setState({ shareIdCardSuccessAlertDetails: undefined });
      await request(card);
      setState({ shareIdCardSuccessAlertDetails: { title: successMessage } });
    },
    (failure) => {
      logger.error('Failed to send the ID card', { error: failure, remote: true });
      const { errorBannerBody, errorTitle, unsettledBody, unsettledTitle } = content.sendIdCard;
      // A lost answer has its own wording, as the request may have arrived all the same.
      tellLate(
        isAnswerLost(failure)
          ? { message: unsettledBody, title: unsettledTitle }
          : { message: errorBannerBody, title: errorTitle },
      );
    },
  );

  // Without an active card nothing is sent and the result is false, with no error set and so no
  // banner raised.
  async function send(request: (card: IDCard) => Promise<unknown>): Promise<boolean> {
    const card = getActiveIDCard();
    return card ? run(card, request) : false;
  }

  return {
    dismissError,
    /** Nothing tells whether the request arrived. */
    isUnsettled: isAnswerLost(error),
    send,
    showErrorBanner: error !== undefined,
    submitting: loading,
  };
}
