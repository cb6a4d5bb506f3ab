import { isOfEnumType, ProviderFinder } from '@core/models';
import type { CareTeamMember } from '@sdks/careteam/contract';

import type { ListedProvider } from '../services/types';

/** Someone of the care team, as their details are opened with. */
export const providerOfCareTeam = ({
  address,
  fullName = '',
  providerId = '',
  typeCodes,
}: CareTeamMember): ListedProvider => ({
  address: { ...address, addressId: address?.addressId ?? '' },
  id: providerId,
  providerName: fullName,
  typeCodes: typeCodes.filter(isOfEnumType(ProviderFinder.ProviderTypeCode)),
});
