/*
 * Loads one provider and lays out the header, booking, actions and tabs, with the body of the
 * current tab beneath. The details are read first, because the locations and the tabs are worked
 * out from them, and are then shared with the children through a context. The caller can replace
 * the scroll container around it all.
 */
import { type ReactNode, useMemo } from 'react';

import { InputScroll, Tabs } from '@ui';

import type { ProviderDetailsParams } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { BookAppointment } from '../Booking/BookAppointment';
import { ProviderActions } from '../ProviderActions/ProviderActions';
import { ProviderCosts } from '../ProviderCosts/ProviderCosts';
import { ProviderMoreDetails } from '../ProviderMoreDetails/ProviderMoreDetails';
import { ProviderOverview } from '../ProviderOverview/ProviderOverview';
import { ProviderDetailsContextProvider, useProviderDetailsContext } from './ProviderDetailsContext';
import { ProviderDetailsHeader } from './ProviderDetailsHeader';
import { useFetchProviderDetails } from './useFetchProviderDetails';
import { DetailsTab, useProviderDetailsTabs } from './useProviderDetailsTabs';
import { useProviderLocationsInfo } from './useProviderLocationsInfo';

/**
 * Has to be rendered below the details context, as it takes its scroll ref from there.
 */
function PlainBody({ children }: { children: ReactNode }) {
  const { styles } = useProviderFinderContextOnly();
  return (
    <InputScroll
      contentContainerStyle={styles.providerDetails.plainBody}
      ref={useProviderDetailsContext().providerOverViewScrollRef}
    >
      {children}
    </InputScroll>
  );
}

/**
 * Returns an element instead of calling hooks itself. The function runs while
 * ProviderDetailsContent renders, where a hook would look for the context above the provider;
 * PlainBody looks from below it. Being a module constant, it also stays the same between renders.
 */
const renderPlainBody = (children: ReactNode) => <PlainBody>{children}</PlainBody>;

export interface ProviderDetailsContentProps extends ProviderDetailsParams {
  /** Puts what scrolls the details around them, in their context. */
  renderBody?: (children: ReactNode) => ReactNode;
}

/** Everything about one provider. It waits for the details, and fails with them. */
export function ProviderDetailsContent({ renderBody = renderPlainBody, ...params }: ProviderDetailsContentProps) {
  const { providerDetailsReader, styles } = useFetchProviderDetails(params);
  const details = providerDetailsReader().provider;
  const locations = useProviderLocationsInfo(details);
  const { open24Hours } = locations;
  // Adds the opening state worked out from the locations, overriding any such field of the
  // details. The memo keeps the object the same until one of the two changes, so readers of the
  // context are not rendered again without need.
  const providerDetails = useMemo(() => ({ ...details, open24Hours }), [details, open24Hours]);
  const { currentTab, tabs } = useProviderDetailsTabs(params, details);

  // The body of the current tab alone is mounted. Leaving a tab unmounts it, so local state such
  // as a procedure picked under the costs starts again from the route parameters on return.
  return (
    <ProviderDetailsContextProvider providerDetails={providerDetails}>
      {renderBody(
        <>
          <ProviderDetailsHeader />
          <BookAppointment provider={details} testID="providerDetails.book" />
          <ProviderActions provider={details} />
          <Tabs styles={styles.tabs} tabs={tabs} />
          {currentTab === DetailsTab.OVERVIEW && <ProviderOverview locations={locations} />}
          {currentTab === DetailsTab.MORE_DETAILS && <ProviderMoreDetails locations={locations} />}
          {currentTab === DetailsTab.COST_ESTIMATE && <ProviderCosts {...params} />}
        </>,
      )}
    </ProviderDetailsContextProvider>
  );
}
