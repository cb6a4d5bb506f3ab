/*
 * Holds the state and the actions behind the feedback on a claim: a chat about it, its letters,
 * two modals and the flags for what may be shown. The letters come from the claim itself, and
 * their number decides whether one is downloaded at once or the modal lists them.
 */
import { useChat } from '@microapps/runtime';
import { type ClaimSummaryDetail, Feature } from '@models/lib/claims';
import { useState } from 'react';

import { getClaimID } from '../claim/claimRecord';
import { useNotificationDownload } from '../documents/useNotificationDownload';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export function useClaimInfoFeedback({ summaryDetail: { claim } }: { summaryDetail: ClaimSummaryDetail }) {
  const { features, logger } = useClaimsMicroappContext('claimInfoFeedback');
  const chat = useChat();
  const { downloading, handleNotificationDownload } = useNotificationDownload();
  const [showInfoModal, setShowInfoModal] = useState(false);
  const [showNotificationModal, setShowNotificationModal] = useState(false);
  // A claim without a list counts as one with no letters.
  const documents = claim.notificationDocuments ?? [];

  /** The host tells the member when there is no chat. */
  async function handleChatWithAgent(): Promise<void> {
    const claimNumber = getClaimID(claim);
    try {
      await chat.handle({
        data: { claimNumber, subject: `Inquiry about denied claim ${claimNumber}` },
        event: 'claim_denied_inquiry',
      });
    } catch (error) {
      // Logged and not thrown on, so the promise resolves and the caller needs no catch.
      logger.error('Failed to initiate chat', { error });
    }
  }

  /** A single letter opens at once. If it can't, the list offers it again. */
  async function handleViewNotifications(): Promise<void> {
    // With no letter nothing happens, with one it is downloaded, and with three the modal opens
    // and nothing is downloaded yet.
    const [document] = documents;
    if (!document) return;
    if (documents.length > 1) {
      setShowNotificationModal(true);
      return;
    }
    try {
      await handleNotificationDownload(document);
    } catch (error) {
      setShowNotificationModal(true);
      logger.error('Failed to download notification', { error });
    }
  }

  // The download is handed out as it is, so whoever calls it directly has to deal with a
  // rejection, which handleViewNotifications does for itself.
  return {
    canChat: chat.canHandle(),
    documents,
    downloading,
    handleChatWithAgent,
    handleNotificationDownload,
    handleViewNotifications,
    hasNotificationDocuments: documents.length > 0,
    setShowInfoModal,
    setShowNotificationModal,
    showCostBreakdownCsrAmount: features.has(Feature.DETAILS_COST_BREAKDOWN_CSR_AMOUNT),
    showDenialAppeal: features.has(Feature.DETAILS_DENIAL_APPEAL),
    showDenialReasons: features.has(Feature.DETAILS_DENIAL_REASONS),
    showInfoModal,
    showNotificationModal,
  };
}
