/*
 * Keeps the state behind the choice of a contact for a one-time code: the selection, the popup and
 * the running submission. Contacts are grouped by channel for display. Continue sends at once for
 * a voice call, and otherwise opens a popup whose confirm button sends. The sending itself is the
 * caller's submitOTP.
 */
import { useMemo, useState } from 'react';

import { callPhoneNumber } from '@core/device';
import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { ContactInfoSubType } from '@core/models';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import type { OtpContact } from '../../services/otpContacts';

export type ChosenContact = Pick<OtpContact, 'channel' | 'id'>;

/**
 * Sets the order of the groups on the screen. A contact whose channel is missing here would not be
 * shown.
 */
const CHANNELS = [ContactInfoSubType.TEXT, ContactInfoSubType.EMAIL, ContactInfoSubType.VOICE];

/**
 * Groups without contacts are dropped, and the order within a group is kept: EMAIL a, TEXT b,
 * EMAIL c becomes TEXT with b, then EMAIL with a and c.
 */
function getGroupedOtpMethods(contacts: OtpContact[]) {
  return CHANNELS.map(
    (channel) => [channel, contacts.filter((contact) => contact.channel === channel)] as const,
  ).filter(([, ofChannel]) => ofChannel.length > 0);
}

interface Inputs {
  otpContactDetails: OtpContact[];
  /** Sends the code and moves on, or shows why it could not. */
  submitOTP: (contact: ChosenContact) => Promise<void>;
}

export function useTwoFactorChallenge({ otpContactDetails, submitOTP }: Inputs) {
  const { content, features } = useAuthContextOnly();
  const { errorBanner, popupModels } = content.twoFactorChallenge;
  const contactsByChannelEntries = useMemo(() => getGroupedOtpMethods(otpContactDetails), [otpContactDetails]);
  // One number can be listed under two channels with the same id, so a selection names both.
  const [selectedContact, onSelectedContact] = useState<ChosenContact>();
  const [showPopup, setShowPopup] = useState(false);
  const submission = useAction(submitOTP);

  // Serves both the direct way for voice and the popup's confirm button. Closing comes first, so
  // the popup is gone while the submission runs.
  function send() {
    setShowPopup(false);
    if (selectedContact) void submission.run(selectedContact);
  }

  // The popup has wording for email and for text. The latter is also the fallback for voice and
  // for no selection, though a voice contact goes straight to send and does not open the popup.
  const { email, text } = popupModels;
  return {
    contactsByChannelEntries,
    isAddRecoveryNumber: features.isEnabled(AuthFeatures.ADD_RECOVERY_NUMBER),
    isSubmitting: submission.loading,
    onCallButtonPress: () => callPhoneNumber(errorBanner.helpDeskNumber),
    onContinuePress: () => (selectedContact?.channel === ContactInfoSubType.VOICE ? send() : setShowPopup(true)),
    onModalCancelPress: () => setShowPopup(false),
    onModalConfirmPress: send,
    onSelectedContact,
    popupMessage:
      selectedContact?.channel === ContactInfoSubType.EMAIL
        ? { title: email.title, body: formatLabel(email.body, { emailAddress: email.emailAddress }) }
        : text,
    selectedContact,
    showPopup,
  };
}

/**
 * Derived from the hook's return type, so a field added there reaches the screen without a second
 * declaration.
 */
export interface TwoFactorChallengeModel extends ReturnType<typeof useTwoFactorChallenge> {
  /** Offered while `isAddRecoveryNumber` holds. */
  onAddRecoveryNumberPress?: () => void;
  /**
   * If absent, the link is not drawn.
   */
  onSecurityQuestionsPress?: () => void;
}
