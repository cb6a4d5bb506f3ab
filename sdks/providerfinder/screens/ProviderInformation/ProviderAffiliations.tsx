/*
 * Lists the providers that a provider is affiliated with, grouped by kind, with buttons that lead
 * to the filter and sort screens. The outer component settles the defaults and splits the
 * parameters in two: the sort order goes into the request, while the filters are applied to the
 * groups already fetched. The inner one fetches, refines and draws. What is chosen on the filter
 * and sort screens comes in again through the props.
 */
import { View } from 'react-native';

import { argumentsKey } from '@core/cache';
import { formatAddress } from '@core/format';
import { Icon, ProviderFinder } from '@core/models';
import { isOfEnumType } from '@core/utils';
import { LongList, NavigationLink, ScrollView, SubsectionHeader, Text } from '@ui';

import { NoInfo } from '../../components/NoInfo/NoInfo';
import { useFetchProviderAffiliations } from '../../components/ProviderAffiliations/useFetchProviderAffiliations';
import { ProviderTierInfo } from '../../components/ProviderTierInfo/ProviderTierInfo';
import { UtilityButton } from '../../components/UtilityButton/UtilityButton';
import { INITIAL_AFFILIATIONS_FILTER_SELECTIONS, ProviderInformationType } from '../../constants';
import { type ProviderInformationParams, Screen } from '../../navigation/routes';
import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { AffiliatedProvider, ListedProvider, ProviderAffiliationsRequest } from '../../services/types';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { refineAffiliations } from '../../utils/refineAffiliations';

const { AffiliationsSort, ProviderTypeCode } = ProviderFinder;

/**
 * Type codes outside the ProviderTypeCode enum are dropped, since the detail screen takes a
 * ListedProvider. A provider with unknown codes only is passed on with an empty list.
 */
const toListed = ({ typeCodes, ...provider }: AffiliatedProvider): ListedProvider => ({
  ...provider,
  typeCodes: typeCodes.filter(isOfEnumType(ProviderTypeCode)),
});

function AffiliationsList({ affiliationsRequest, ...refinement }: ProviderAffiliationsProps) {
  const { content, navigation, styles, testId } = useProviderFinderContext('providerAffiliations');
  const { groupedAffiliations } = useFetchProviderAffiliations(affiliationsRequest);
  // Tests the groups before refinement: with nothing fetched there is nothing to filter or sort,
  // so the buttons are left out too. When only the filters empty the list, the buttons must stay,
  // or the member could not loosen the filters.
  if (groupedAffiliations.length === 0) return <NoInfo infoType={ProviderInformationType.AFFILIATIONS} />;

  // Runs on what was fetched, so a change of filter alone leaves the request as it was.
  const groups = refineAffiliations(groupedAffiliations, refinement);
  // The row key joins provider and address because one provider may be listed at several
  // addresses, where the id alone would repeat. A row uses push, not navigate, so that the details
  // of an affiliated provider open on top of any details screen already in the stack, and going
  // back retraces the path. The subtitle leaves out a missing address line before joining, so no
  // blank line appears.
  return (
    <>
      <View style={styles.controlsContainer}>
        <UtilityButton
          icon={Icon.SORTING_OPTIONS}
          label={content.filter}
          onPress={() =>
            navigation.navigate(Screen.PROVIDER_AFFILIATIONS_FILTER, {
              affiliationsRequest,
              ...refinement,
            })
          }
          testID={testId`filter`}
        />
        <UtilityButton
          icon={Icon.SORTING_ARROWS}
          label={content.sort}
          onPress={() =>
            navigation.navigate(Screen.PROVIDER_AFFILIATIONS_SORT, {
              affiliationsSortBy: affiliationsRequest.sortBy ?? AffiliationsSort.Distance,
            })
          }
          testID={testId`sort`}
        />
      </View>
      {groups.length === 0 && <Text style={styles.emptyText}>{content.noneFits}</Text>}
      {groups.map(({ affiliations, providerType, providerTypeCode }) => (
        <View key={providerTypeCode}>
          <SubsectionHeader title={providerType} />
          <LongList
            items={affiliations}
            keyOf={({ address, id }) => `${id} ${address.addressId}`}
            renderItem={(provider) => (
              <NavigationLink
                label={getProviderNameWithTitles(provider.providerName, provider.titles)}
                onPress={() => navigation.push(Screen.VELTRACE_PROVIDER_DETAIL, { provider: toListed(provider) })}
                subtitle={
                  <View style={styles.subtitle}>
                    <Text bodySmall>
                      {[provider.address.streetAddress1, formatAddress(provider.address)].filter(Boolean).join('\n')}
                    </Text>
                    <ProviderTierInfo isAffiliation providerTiers={provider.performance.tiers} />
                  </View>
                }
                testID={testId(`affiliation.${provider.id}`)}
              />
            )}
          />
        </View>
      ))}
    </>
  );
}

/**
 * The optional fields have the same names as the route parameters, which lets ProviderInformation
 * spread its params straight into the component.
 */
interface ProviderAffiliationsProps extends Pick<
  ProviderInformationParams,
  'affiliationsProviderTypeFilter' | 'affiliationsSortBy' | 'affiliationsSpecialityTypeFilter'
> {
  affiliationsRequest: ProviderAffiliationsRequest;
}

/** Whom a provider works with, by kind. */
export function ProviderAffiliations({
  affiliationsRequest,
  affiliationsSortBy = AffiliationsSort.Distance,
  ...chosen
}: ProviderAffiliationsProps) {
  const { theme } = useProviderFinderContextOnly();
  // The sort order is written after the spread, so it replaces any sortBy that the incoming
  // request carries; without a choice that is Distance.
  const request = { ...affiliationsRequest, sortBy: affiliationsSortBy };
  // Defaults step in only for null or undefined, so an empty selection made by the member is kept
  // as it is. Naming the two fields also keeps other spread parameters out of the refinement.
  const refinement = {
    affiliationsProviderTypeFilter:
      chosen.affiliationsProviderTypeFilter ?? INITIAL_AFFILIATIONS_FILTER_SELECTIONS.affiliationsProviderTypeFilter,
    affiliationsSpecialityTypeFilter:
      chosen.affiliationsSpecialityTypeFilter ??
      INITIAL_AFFILIATIONS_FILTER_SELECTIONS.affiliationsSpecialityTypeFilter,
  };

  // The key is made from the request, so another sort order or provider mounts a fresh boundary
  // and list, and an error caught for the former request does not linger. The filters are not part
  // of the key, so changing them keeps the list mounted.
  return (
    <ScrollView>
      <theme.errorBoundary.screen key={argumentsKey([request])}>
        <AffiliationsList affiliationsRequest={request} {...refinement} />
      </theme.errorBoundary.screen>
    </ScrollView>
  );
}
