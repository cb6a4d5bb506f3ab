/*
 * Supplies the mail form with its address, labels and handlers. The addresses are read from the
 * profile service, one of them is picked as the mailing address, and that same address is both
 * displayed and, if the feature allows, sent along with the request.
 */
import { findMailingAddress, formatAddress } from '@core/format';
import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import type { IDCard } from '../../services/types';

export function useMailIdCard() {
  const { content, features, idCardService, navigationHandler, profileService, styles } = useIDCardContext();
  // The profile service is optional in the context but indispensable here, so its absence stops
  // the render before the addresses are requested.
  if (!profileService) throw new Error('IDCard SDK requires profileContext');

  const [readAddresses] = useAsyncResource(profileService.getAddresses);
  const address = findMailingAddress(readAddresses());
  const labels = content.mailIdCard;

  function handleMailIdCard({ id }: IDCard) {
    // Without an address the back end uses the one it holds.
    if (!address || !features.isEnabled(IDCardFeatures.CAN_MAIL_TO_PRIMARY_ADDRESS))
      return idCardService.mailIdCard({ idCardUid: id });
    // Splits a nine-digit ZIP, with or without hyphen: '12345-6789' and '123456789' both give
    // '12345' and '6789'. Anything else fails to match, so the empty array leaves zipCode as it
    // was and the suffix undefined.
    const [, zipCode = address.zipCode, zipCodeSuffix] = /^(\d{5})-?(\d{4})$/.exec(address.zipCode ?? '') ?? [];
    return idCardService.mailIdCard({ address: { ...address, zipCode, zipCodeSuffix }, idCardUid: id });
  }

  // Changing the address takes both the feature and an app that can open the profile. Empty
  // address lines are filtered out so that they leave no blank line in the text.
  return {
    changeAddressEnabled:
      features.isEnabled(IDCardFeatures.UPDATE_MAILING_ADDRESS) && navigationHandler.canLinkTo(AppUrl.PROFILE),
    formattedMailingAddress: address
      ? [address.streetAddress1, address.streetAddress2, formatAddress(address)].filter(Boolean).join('\n')
      : labels.noAddressFound,
    handleMailIdCard,
    hasAddress: address !== undefined,
    labels,
    onChangeMailingPress: () => navigationHandler.linkTo({ action: AppUrl.PROFILE }),
    onContactUsPress: () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US }),
    styles: styles.sendIdCard,
  };
}
