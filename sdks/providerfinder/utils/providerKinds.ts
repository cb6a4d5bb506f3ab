import { Icon, ProviderFinder } from '@core/models';

import type { ProviderFinderIllustration } from '../illustrations';
import type { Provider } from '../services/types';

const { ProviderAvatarImageName, ProviderCategoryCode, ProviderTypeCode } = ProviderFinder;

type Record = Pick<Provider, 'affiliationList' | 'costInfo' | 'eycCostInfo'>;

/** Found by a search for a treatment, with the cost of all its visits. */
export const isTccSurgeon = ({ eycCostInfo }: Record) => eycCostInfo !== undefined;

/** Found by a search for one procedure, with its cost. */
export const isProcedureProvider = ({ affiliationList, costInfo }: Record) =>
  affiliationList !== undefined && costInfo !== undefined;

export const isIndividual = ({ categoryCode }: Pick<Provider, 'categoryCode'>) =>
  categoryCode === ProviderCategoryCode.INDIVIDUAL_PROVIDER;

/** Can be somebody's primary doctor. */
export const hasPcpId = ({ pcpIds, pcpInfos }: Pick<Provider, 'pcpIds' | 'pcpInfos'>) =>
  Boolean(pcpIds?.length || pcpInfos?.length);

export const getAvatar = ({ avatarImage }: Pick<Provider, 'avatarImage'>): ProviderFinderIllustration => {
  if (avatarImage === ProviderAvatarImageName.FEMALE) return 'CARD_FEMALE';
  return avatarImage === ProviderAvatarImageName.MALE ? 'CARD_MALE' : 'CARD_GENERIC';
};

/** For a place, which has no portrait. */
export const getPlaceIcon = ({ typeCodes }: Pick<Provider, 'typeCodes'>) =>
  typeCodes?.includes(ProviderTypeCode.PHARMACY) ? Icon.MORTAR_AND_PESTLE : Icon.CLINIC;
