/*
 * Works out what the member can do with the selected cards and returns it as props for buttons.
 * The cards, the feature flags and the platform go into calculateButtonEnabledStates, whose
 * results are put on a fixed list of buttons; those not enabled are then dropped. The rest keep
 * the order of the list, and the caller adds onPress, using kind to tell which request a press
 * stands for.
 */
import { isWebPage } from '@microapps/runtime';
import type { ButtonProps } from '@microapps/ui';
import { Feature, type HealthIdentificationCard } from '@models/lib/idcard';

import { analyzeCardTypes, calculateButtonEnabledStates } from '../data/cards';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

export type RequestKind = 'download' | 'downloadColdState' | 'email' | 'fax' | 'mailToMe' | 'print';

/** What the member can do with the selected cards, on this device and with these flags. */
export function useActionButtons(selectedCards: readonly HealthIdentificationCard[]) {
  const { content, features, testId } = useIdCardComponentContext('actionButtons');
  const states = calculateButtonEnabledStates({
    cardAnalysis: analyzeCardTypes(selectedCards),
    hasDownloadColdStateFeature: features.has(Feature.OFFLINE_DOWNLOAD),
    hasFaxFeature: features.has(Feature.FAX),
    hasShareTransientFeature: features.has(Feature.SHARE_TRANSIENT),
    isWeb: isWebPage(),
  });
  // Both kinds of download share this icon and label, so only kind and testID tell them apart.
  const download = { icon: 'tray-arrow-down', label: content.download };
  const buttons = [
    {
      accessibilityLabel: content.printAccessibilityLabel,
      enabled: states.printEnabled,
      icon: 'printer-outline',
      kind: 'print',
      label: content.print,
      testID: testId`print-button`,
    },
    {
      enabled: states.emailEnabled,
      icon: 'email-outline',
      kind: 'email',
      label: content.email,
      testID: testId`email-button`,
    },
    {
      enabled: states.faxEnabled,
      icon: 'file-document-outline',
      kind: 'fax',
      label: content.fax,
      testID: testId`fax-button`,
    },
    {
      enabled: states.mailToMeEnabled,
      icon: 'local-post-office',
      kind: 'mailToMe',
      label: content.mailToMe,
      testID: testId`mail-to-me-button`,
    },
    { ...download, enabled: states.downloadEnabled, kind: 'download', testID: testId`download-button` },
    {
      ...download,
      // The phone keeps one card at a time.
      enabled: states.downloadColdStateEnabled && selectedCards.length === 1,
      kind: 'downloadColdState',
      testID: testId`download-cold-state-button`,
    },
  ] satisfies (Omit<ButtonProps, 'onPress'> & { enabled: boolean; kind: RequestKind })[];
  // A button that can't be used is removed, not greyed out. The enabled flag is taken off the
  // others, so that it doesn't reach the button as a prop.
  return buttons.filter(({ enabled }) => enabled).map(({ enabled: _enabled, ...button }) => button);
}
