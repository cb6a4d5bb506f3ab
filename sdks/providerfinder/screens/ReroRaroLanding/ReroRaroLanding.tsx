/*
 * Lays out the landing screen: a search header, a scrolling body and the drawers for member, plan
 * and place. The state from useReroRaroLanding opens and closes the drawers, and the search entry
 * is shared by the field, the panel, the deep link and the beta button. While a search is under
 * way the panel has the body to itself and the sections below it are unmounted. Landing has to sit
 * inside the information drawer's provider.
 */
import { InlineBoundary, InputScroll, ScrollViewContentNoPadding, useHasLargeText } from '@ui';

import { Alerts } from '../../components/Alerts/Alerts';
import { CareTeamMembers } from '../../components/CareTeam/CareTeamMembers';
import { ChangeLocationDrawer } from '../../components/ChangeLocationDrawer/ChangeLocationDrawer';
import { ChangeMemberDrawer } from '../../components/ChangeMemberDrawer/ChangeMemberDrawer';
import { TryBetaButton } from '../../components/FreeTextSearch/TryBetaButton';
import { InformationDrawer } from '../../components/InformationDrawer/InformationDrawer';
import { InformationDrawerContextProvider } from '../../components/InformationDrawer/InformationDrawerContext';
import { ManageAppointmentCard } from '../../components/ManageAppointmentCard/ManageAppointmentCard';
import { PlanSelection } from '../../components/PlanSelection/PlanSelection';
import { Programs } from '../../components/Programs/Programs';
import { ProviderDetailsOverlay } from '../../components/ProviderDetails/ProviderDetailsOverlay';
import { QuickLinks } from '../../components/QuickLinks/QuickLinks';
import { ReroRaroLiveChat } from '../../components/ReroRaroLiveChat/ReroRaroLiveChat';
import { SearchField } from '../../components/SearchEntry/SearchField';
import { SearchPanel } from '../../components/SearchEntry/SearchPanel';
import { useSearchEntry } from '../../components/SearchEntry/useSearchEntry';
import { useSearchDeeplink } from '../../hooks/useSearchDeeplink';
import { useSelectedProvider } from '../../hooks/useSelectedProvider';
import { providerOfCareTeam } from '../../utils/listedProvider';
import { MacroCosts } from './MacroCosts';
import { MoreSearchOptions } from './MoreSearchOptions';
import { ReroRaroLandingDisclaimer } from './ReroRaroLandingDisclaimer';
import { SearchAndResultsHeader } from './SearchAndResultsHeader';
import { useHideHeader } from './useHideHeader';
import { useReroRaroLanding } from './useReroRaroLanding';

function Landing() {
  const landing = useReroRaroLanding();
  // planKey goes into the React keys of the sections that depend on the plan. Changing plan thus
  // remounts them, which discards their local state and any error caught by their boundary. The
  // prefix in each key keeps siblings distinct.
  const { contractUid, planKey, prefix, styles } = landing;
  // Called once and passed down; a second call in the field or the panel could give each a query
  // of its own.
  const entry = useSearchEntry();
  // Gets the setter, so a query arriving by link takes the same path as a typed one.
  useSearchDeeplink(entry.setQuery);
  // The navigation header gives way as soon as a search begins and returns when it ends.
  useHideHeader({ visible: !entry.isSearching });
  const { onProviderCardDismiss, onProviderPress, selectedProvider } = useSelectedProvider();
  // Decides where the search header goes. Normally it is fixed above the scrolling body; with
  // large text it scrolls as the first item of that body.
  const hasLargeText = useHasLargeText();
  // Built once and placed in one of two spots below. With large text it gets no scroll position,
  // since it already moves with the content. A member without family gets no press handler, as
  // there is nobody to switch to.
  const header = (
    <SearchAndResultsHeader
      onLocationPress={landing.onLocationSelectionToggle}
      onMemberPress={landing.hasFamily ? landing.onChangeMemberDrawerToggle : undefined}
      onPlanPress={landing.onPlanSelectionToggle}
      scrollRoom={landing.scrollRoom}
      scrollY={hasLargeText ? undefined : landing.scrollY}
    >
      <SearchField entry={entry} />
    </SearchAndResultsHeader>
  );

  // The overlay has details only while a care team provider is selected. Taps are persisted as
  // "handled", so a result can be pressed with the keyboard open instead of the first tap merely
  // closing it. The drawers sit outside the scrolling body and stay mounted during a search. Each
  // uses the same toggle to open and to close, so a handler must not be called twice for one
  // action.
  return (
    <ProviderDetailsOverlay
      details={selectedProvider && { provider: providerOfCareTeam(selectedProvider) }}
      onDismiss={onProviderCardDismiss}
    >
      {!hasLargeText && header}
      <InputScroll
        contentContainerStyle={styles.contentContainer}
        keyboardShouldPersistTaps="handled"
        onScroll={landing.onScroll}
        testID={landing.testId('content')}
      >
        {/* Fixed, it would leave neither the field nor what it finds any room above the keyboard. */}
        {hasLargeText && <ScrollViewContentNoPadding top>{header}</ScrollViewContentNoPadding>}
        <TryBetaButton onPress={() => entry.setQuery('')} />
        <SearchPanel entry={entry} />
        {!entry.isSearching && (
          <>
            <Alerts />
            <InlineBoundary expectedHeight={0} key={`appointments ${planKey}`}>
              <ManageAppointmentCard />
            </InlineBoundary>
            <InlineBoundary key={`links ${planKey}`}>
              <QuickLinks onLocationSelectionToggle={landing.onLocationSelectionToggle} />
            </InlineBoundary>
            <InlineBoundary key={`care team ${planKey}`}>
              <CareTeamMembers onProviderPress={onProviderPress} />
            </InlineBoundary>
            <InlineBoundary key={`options ${planKey}`}>
              <MoreSearchOptions
                contractUid={contractUid}
                isLegacyFlow={false}
                onCardPress={landing.onMoreOptionPress}
                prefix={prefix}
              />
            </InlineBoundary>
            <Programs />
            <MacroCosts key={`costs ${planKey}`} />
            <ReroRaroLiveChat />
            <ReroRaroLandingDisclaimer />
          </>
        )}
      </InputScroll>

      <ChangeMemberDrawer
        initialMemberSelection={landing.initialMemberSelection}
        onChangePlanPress={landing.onPlanSelectionToggle}
        onRequestClose={landing.onChangeMemberDrawerToggle}
        visible={landing.showChangeMemberDrawer}
      />
      <PlanSelection onDismiss={landing.onPlanSelectionToggle} visible={landing.showPlanSelection} />
      <ChangeLocationDrawer onDismiss={landing.onLocationSelectionToggle} visible={landing.showLocationTypeSelector} />
      <InformationDrawer />
    </ProviderDetailsOverlay>
  );
}

/**
 * The provider is a separate layer because a component cannot read a context that it provides
 * itself; Landing and its children can.
 */
export const ReroRaroLanding = () => (
  <InformationDrawerContextProvider>
    <Landing />
  </InformationDrawerContextProvider>
);
