/*
 * Shows what a typed query finds: sections of specialties, procedures and the like, then a few
 * providers, then links to wider searches. `LookupSearch` waits for a pause and a long enough
 * query, then mounts `LookupResults` inside an error boundary. `LookupResults` takes its data and
 * handlers from `useLookupSearch` and only lays them out.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useDebouncedValue } from '@core/hooks';
import { CheckBox, Field, InlineAlert, NavigationLink, SubsectionHeader, useSuggestionCount } from '@ui';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { LookupProvider } from './LookupProvider';
import { LookupSection } from './LookupSection';
import { useLookupSearch } from './useLookupSearch';

const TYPING_PAUSE = 350;
const SHORTEST_QUERY = 3;
const SHOWN_PROVIDERS = 5;

function LookupResults({ query }: { query: string }) {
  const lookup = useLookupSearch(query);
  const { content, providers, sections, styles, testId } = lookup;
  // The rest of the providers are reached through the link to view all.
  const shownProviders = providers.slice(0, SHOWN_PROVIDERS);
  // Providers count as shown, but sections count in full, even the items behind their "show more"
  // link. Eight providers and sections of 6 and 2 items give 5 + 8 = 13.
  const count = shownProviders.length + sections.reduce((sum, { items }) => sum + items.length, 0);
  useSuggestionCount(count);

  return (
    <View>
      {count === 0 && (
        <InlineAlert accessibilityLiveRegion="polite">{formatLabel(content.noMatch, { query })}</InlineAlert>
      )}
      {sections.map((section) => (
        <LookupSection key={section.title} {...section} />
      ))}
      {providers.length > 0 && <SubsectionHeader styles={styles.subSectionHeader} title={content.providers} />}
      {shownProviders.map((provider) => (
        <LookupProvider key={provider.id} onPress={lookup.onProviderPress} provider={provider} query={query} />
      ))}
      <NavigationLink
        label={formatLabel(content.viewAll, { query })}
        onPress={lookup.onViewAllPress}
        testID={testId`viewAll`}
      />
      {lookup.offersOutOfNetwork && (
        <Field label={content.outOfNetwork} reverse styles={{ container: styles.showMore }} type="checkbox">
          <CheckBox checked={lookup.oonSelected} onPress={lookup.onOutOfNetworkToggle} />
        </Field>
      )}
      <NavigationLink label={content.primaryCare} onPress={lookup.onPcpPress} testID={testId`primaryCare`} />
    </View>
  );
}

/** Lists what fits the member's words. It is asked for in the pauses of typing. */
export function LookupSearch({ query }: { query: string }) {
  const { content, theme } = useProviderFinderContext('lookupSearch');
  const { selectedMemberUid, selectedPlan } = useSearchParams();
  const settled = useDebouncedValue(query, TYPING_PAUSE).trim();
  // The hint to type more appears only while the field itself is too short. With "kne" just typed
  // and the pause not yet over, nothing is rendered, so the hint does not linger.
  if (settled.length < SHORTEST_QUERY)
    return query.trim().length < SHORTEST_QUERY && <InlineAlert>{content.typeMore}</InlineAlert>;

  // Another query, member or plan gives a new key, which remounts the boundary and the results. A
  // caught error and the out-of-network choice therefore do not carry over.
  const setting = [settled, selectedMemberUid, selectedPlan?.contractUid].join();
  return (
    <theme.errorBoundary.screen key={setting}>
      <LookupResults query={settled} />
    </theme.errorBoundary.screen>
  );
}
