import { useEffect, useEffectEvent, useState } from 'react';

import type { PopupButton } from '../Popup/Popup';

export interface Disclaimer {
  body: string;
  consentBody: string;
  consentStatement?: string;
  /** Holds the placeholder `${privacyPolicyLink}`. */
  privacyNote?: string;
  privacyPolicyLink?: string;
  privacyPolicyLinkLabel?: string;
  subTitle?: string;
  title: string;
}

export interface DisclaimerOptions {
  analytics?: { onCancelTracking?: () => void; onContinueTracking?: () => void; onPopupViewTracking?: () => void };
  /** The two button labels, and one entry per disclaimer id. */
  content: { cancel: string; continue: string } & Partial<Record<string, Disclaimer | string>>;
  /** Empty hides the popup. */
  disclaimerId?: string;
  /** A representative acting as the member cannot consent for them. */
  isEmulation?: boolean;
  onCancelPress: () => void;
  onContinuePress: () => void;
}

export function useDisclaimerPopup({
  analytics,
  content,
  disclaimerId,
  isEmulation,
  onCancelPress,
  onContinuePress,
}: DisclaimerOptions) {
  const [consentChecked, setConsentChecked] = useState(false);
  const [shownId, setShownId] = useState(disclaimerId);
  if (shownId !== disclaimerId) {
    setShownId(disclaimerId);
    setConsentChecked(false);
  }

  const trackView = useEffectEvent(() => analytics?.onPopupViewTracking?.());
  useEffect(() => {
    if (disclaimerId) trackView();
  }, [disclaimerId]);

  const answer = (track: (() => void) | undefined, onAnswer: () => void) => () => {
    track?.();
    setConsentChecked(false);
    onAnswer();
  };
  const handleCancelPress = answer(analytics?.onCancelTracking, onCancelPress);

  const buttons: PopupButton[] = [
    { onPress: handleCancelPress, style: 'cancel', text: content.cancel },
    {
      disabled: isEmulation || !consentChecked,
      onPress: answer(analytics?.onContinueTracking, onContinuePress),
      text: content.continue,
    },
  ];

  return { buttons, consentChecked, handleCancelPress, setConsentChecked };
}
