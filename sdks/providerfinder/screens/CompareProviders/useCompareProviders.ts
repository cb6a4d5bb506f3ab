/*
 * Assembles the comparison from the picked providers: it fetches their details, applies each field
 * to both and keeps the rows in which at least one side has something to show. Affiliations and
 * plans are loaded by the cells themselves, which report back through the comparison callbacks;
 * describe then words what the two have in common.
 */
import { useMemo, useState } from 'react';

import { formatLabel } from '@core/format';

import type { CompareProvidersContext } from '../../components/Compare/CompareProvidersContext';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { type CompareRow, type RowData, ViewType } from './compareRow';
import { useCompareProviderFields } from './useCompareProviderFields';
import { useFetchCompareProviders } from './useFetchCompareProviders';

/**
 * A list needs at least one entry, while the other fields count by being present. Two cells of {
 * list: [] } therefore drop their row.
 */
const hasContent = ({ affiliationsRequest, list, plans, rating, texts }: RowData) =>
  Boolean(affiliationsRequest ?? plans ?? rating ?? texts) || Boolean(list?.length);

type Loaded = Partial<Record<string, string[]>>;

/** What the cells of both providers have loaded alike. */
function useInCommon(ids: string[]) {
  const { content } = useProviderFinderContext('compareProviders');
  const [affiliations, setAffiliations] = useState<Loaded>({});
  const [plans, setPlans] = useState<Loaded>({});
  // The callbacks touch nothing but state setters, so they never go stale and the context value
  // can keep one identity across renders.
  const comparison = useMemo<NonNullable<React.ContextType<typeof CompareProvidersContext>>>(
    () => ({
      // Merging by provider id lets the two cells report in either order without erasing each
      // other.
      onAffiliationsLoad: ({ groupedAffiliations, providerId }) =>
        setAffiliations((known) => ({
          ...known,
          [providerId]: groupedAffiliations.flatMap((group) =>
            group.affiliations.map(({ providerName }) => providerName),
          ),
        })),
      onPlansLoad: ({ providerId, providerPlans }) =>
        setPlans((known) => ({ ...known, [providerId]: providerPlans.flatMap(({ planNames }) => planNames) })),
    }),
    [],
  );
  const [left = '', right = ''] = ids;
  // Until both sides have loaded, nothing is shared. A left side of A, A, B and a right side of B,
  // A give A, B: duplicates removed, in the left's order.
  const shared = (loaded: Loaded) => [...new Set(loaded[left])].filter((name) => loaded[right]?.includes(name));
  const names = shared(affiliations);
  const count = shared(plans).length;

  return {
    comparison,
    describe(viewType: ViewType): string | undefined {
      if (viewType === ViewType.Affiliations && names.length > 0) {
        return formatLabel(content.sharedAffiliations, { names: names.join(', ') });
      }
      return viewType === ViewType.InsurancePlan && count > 0 ? formatLabel(content.sharedPlans, { count }) : undefined;
    },
  };
}

export function useCompareProviders(picked: Provider[]) {
  const { content, navigation, setState, styles } = useProviderFinderContext('compareProviders');
  const fields = useCompareProviderFields();
  const found = useFetchCompareProviders(picked)?.providers ?? [];
  // In the order in which they were picked.
  const providers = picked.flatMap(({ id }) => found.find((provider) => provider.id === id) ?? []);

  const rows = fields.flatMap(({ getData, title, viewType }): CompareRow[] => {
    // The data follows the order of providers, which lets a cell find its share by position.
    const data = providers.map(getData);
    return data.some(hasContent) ? [{ data, title, viewType }] : [];
  });

  return {
    ...useInCommon(providers.map(({ id }) => id)),
    content,
    /** The other stays, and waits in the results for a new one beside it. */
    onReplacePress(id: string) {
      setState({ compareProviders: picked.filter((provider) => provider.id !== id), isCompareMode: true });
      navigation.goBack();
    },
    providers,
    rows,
    styles,
  };
}
