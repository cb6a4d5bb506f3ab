/*
 * Draws the connect button for an online provider and the disclaimer popup that may follow a
 * press. The hook decides whether the button shows, where a press leads and which disclaimer is
 * pending. Its `disclaimerId` ties the two together: it goes to the popup and also selects the
 * analytics tags.
 */
import { Button, DisclaimerPopup } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { disclaimerAnalyticsTags } from './disclaimerAnalyticsTags';
import { useVirtualProviderConnect, type VirtualProviderConnectProps } from './useVirtualProviderConnect';

/** Leads to a provider who gives care online, after the member's consent where that is needed. */
export function VirtualProviderConnect({ provider }: VirtualProviderConnectProps) {
  const { content, metrics, state, styles } = useProviderFinderContextOnly();
  const { disclaimerId, onConnectPress, onDisclaimerCancelPress, onDisclaimerContinuePress, showConnect } =
    useVirtualProviderConnect({ provider });
  // Stands after the hooks, which React must run in the same order on every render.
  if (!showConnect) return null;

  const { connectNow } = content.providerGeneralInfo;
  // An id without an entry gives undefined, and the popup then gets no analytics.
  const tags = disclaimerAnalyticsTags[disclaimerId ?? ''];
  return (
    <>
      <Button
        accessibilityLabel={`${connectNow}: ${provider.providerName}`}
        onPress={onConnectPress}
        small
        testID="connectNow"
        title={connectNow}
      />
      <DisclaimerPopup
        analytics={
          tags && {
            // These are callbacks, so nothing is tracked until the popup calls them.
            onCancelTracking: () => metrics.trackAction(tags.cancelAction),
            onContinueTracking: () => metrics.trackAction(tags.continueAction),
            onPopupViewTracking: () => metrics.trackState(tags.state),
          }
        }
        content={content.disclaimerPopUp}
        disclaimerId={disclaimerId}
        isEmulation={Boolean(state.memberContext.emulation)}
        onCancelPress={onDisclaimerCancelPress}
        onContinuePress={onDisclaimerContinuePress}
        styles={styles.disclaimerPopUp}
      />
    </>
  );
}
