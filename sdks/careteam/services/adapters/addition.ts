/*
 * Translates a provider from the provider finder's shape into the body of an addition, renaming
 * fields and wrapping codes in objects.
 */
import { AbstractAdapter } from '@core/service';

import type { AddCareTeamProviderRequest } from '../types';
import type { AddCareTeamProviderBody } from '../wire';

export class CommercialAddCareTeamProviderAdapter extends AbstractAdapter {
  transformRequest({ careTeam, contractUid, mbrUid }: AddCareTeamProviderRequest): AddCareTeamProviderBody {
    // Without the default, a provider that lists no specialties would fail at `map`; this way an
    // empty list is sent.
    const { address, phone, specialties = [] } = careTeam;
    // `address` is built even if the provider has none, because the phone number travels inside
    // it. Its other fields are then undefined, and `stateCd` is an object with an undefined
    // `code`.
    return {
      careTeam: {
        address: {
          addressId: address?.addressId,
          addressLineOne: address?.streetAddress1,
          city: address?.city,
          phone: phone?.number,
          stateCd: { code: address?.state },
          zipCd: address?.zipCode,
        },
        isRemoved: false,
        nationalProviderId: careTeam.nationalProviderId,
        nickName: careTeam.nickName,
        providerDisplayNm: careTeam.providerName,
        providerFirstNm: careTeam.firstName,
        providerId: careTeam.id,
        providerLastNm: careTeam.lastName,
        providerTypeCodes: careTeam.typeCodes,
        source: 'reroraro',
        specialtyCd: specialties.map((code) => ({ code })),
      },
      contractUid,
      mbrUid,
    };
  }
}
