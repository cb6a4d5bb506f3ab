/*
 * Gathers what the overview shows for reaching a provider: address, phone, TTY number, e-mail and
 * website. It also supplies the handlers for the address and website links, which record the press
 * and then leave the app.
 */
import { openMap, openOutside } from '@core/device';
import { ProviderFinder } from '@core/models';
import { consoleLog } from '@core/utils';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';
import { getProviderAddress, getProviderPhone } from '../../utils/providerFacts';

const { ACTIONS } = PROVIDER_FINDER_TAGS;
const { ActionEventTaken, ActionEventType } = ProviderFinder;

export function useProviderContactInfo({ providerDetails }: { providerDetails: ProviderDetails }) {
  const context = useProviderFinderContext('providerContactInfo');
  const { content, metrics, providerFinderService, state } = context;
  const { address, categoryCode, email, id, onlineUrl, ttyNumber } = providerDetails;
  const { latitude, longitude } = address;
  // A map needs both numbers, so if either is missing or zero there are no coordinates and the
  // address press does nothing.
  const coordinates = latitude && longitude ? { latitude, longitude } : undefined;

  function onAddressPress() {
    if (!coordinates) return;
    metrics.trackAction(ACTIONS.PROVIDER_DETAILS_ADDRESS_LINK);
    // Nothing waits for this report, and a failure is only logged, so the map opens either way.
    // With id 12 and address 7, `actionId` is "12~7".
    providerFinderService
      .trackAction({
        actionId: `${id}~${address.addressId}`,
        actionIdType: categoryCode,
        actionTaken: ActionEventTaken.GET_DIRECTIONS,
        eventType: ActionEventType.PROVIDER_NON_PM_DETAIL_LINK,
        mbrUid: state.selectedMemberUid,
      })
      .catch(consoleLog.warn);
    void openMap(coordinates, { directions: true });
  }

  // The context is spread first, so that the provider's own values win over context entries of the
  // same name.
  return {
    ...context,
    address: getProviderAddress(providerDetails, content.address),
    coordinates,
    email,
    isPharmacy: getProviderDetailsType(providerDetails) === ProviderDetailsType.PHARMACY,
    onAddressPress,
    onWebsitePress() {
      metrics.trackAction(ACTIONS.PROVIDER_DETAILS_WEBSITE_LINK);
      // A provider without a website opens nothing.
      if (onlineUrl) openOutside(onlineUrl);
    },
    phone: getProviderPhone(providerDetails),
    ttyNumber: ttyNumber ? `(${content.ttyText} ${ttyNumber})` : '',
    website: onlineUrl,
  };
}
