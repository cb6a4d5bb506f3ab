/*
 * Puts the landing page together in one scrolling surface: header, alerts, external plan notice,
 * then tabs, chips, cards and the go-digital offer. Without patients the card parts give way to an
 * empty state, while alerts and the plan notice remain. The parts take no data as props here; they
 * read it from the context, so this must be rendered inside IdCardDataContextProvider.
 */
import { EmptyState, GoDigitalCard, GoDigitalDialog, ScrollSurface, Tabs } from '@microapps/ui';
import { Feature } from '@models/lib/idcard';
import { View } from 'react-native';

import { useIdCardDataContext } from '../data/IdCardDataContext';
import { AlertRenderer } from '../page/AlertRenderer';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { ExternalPlanAlert } from './ExternalPlanAlert';
import { IdCardHeader } from './IdCardHeader';
import { IdCardList } from './IdCardList';
import { PatientChipSelector } from './PatientChipSelector';
import { useGoDigital } from './useGoDigital';
import { useIdCardTabs } from './useIdCardTabs';
import { useScrollToAlerts } from './useScrollToAlerts';

const TABS_LOOK = { backgroundColor: 'transparent' };

/**
 * The dialog is always rendered and only its visibility changes. It hangs on isOpen and not on
 * shouldShowCard, so it isn't torn down if the offer disappears while it is open.
 */
function GoDigital() {
  const { testId } = useIdCardComponentContext('idCardLanding');
  const { accept, emailAvailable, isOpen, preferences, setIsOpen, shouldShowCard } = useGoDigital();
  return (
    <>
      {shouldShowCard && <GoDigitalCard onPress={() => setIsOpen(true)} testID={testId`go-digital`} />}
      <GoDigitalDialog
        emailAvailable={emailAvailable}
        onAccept={accept}
        onDismiss={() => setIsOpen(false)}
        preferences={preferences}
        testID={testId`go-digital-dialog`}
        visible={isOpen}
      />
    </>
  );
}

export function IdCardLandingContent() {
  const { features, styles, testId } = useIdCardComponentContext('idCardLandingContent');
  // The empty state's texts are kept with those of the list, hence the second lookup.
  const { content } = useIdCardComponentContext('idCardList');
  // The two belong together: the ref goes on the scrolling surface and the layout handler on the
  // view around the alerts, so the position is known once they are laid out.
  const { handleAlertRendererLayout, scrollRef } = useScrollToAlerts();
  const { activeTab, shouldShowTabs, tabs, tabsLabel } = useIdCardTabs();
  // Either feature is enough, and both together still give a single notice.
  const hasExternalPlan = features.has(Feature.EXTERNAL_PLAN_ALERT) || features.has(Feature.STANDALONE_EXTERNAL_PLAN);
  // Counts patients, not cards: a patient without cards still brings up the list.
  const hasCards = useIdCardDataContext().idCardData.patient.length > 0;
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={styles.contentContainer}
      ref={scrollRef}
      style={styles.container}
      testID={testId`container`}
    >
      <View>
        {hasCards && <IdCardHeader />}
        <View onLayout={handleAlertRendererLayout}>
          <AlertRenderer />
        </View>
      </View>
      {hasExternalPlan && <ExternalPlanAlert />}
      {hasCards ? (
        <>
          {shouldShowTabs && (
            <Tabs accessibilityLabel={tabsLabel} activeTab={activeTab} tabs={tabs} tokens={TABS_LOOK} />
          )}
          <PatientChipSelector />
          <IdCardList />
          <GoDigital />
        </>
      ) : (
        <EmptyState icon="member-id-card" message={content.noCardsMessage} title={content.noCardsTitle} />
      )}
    </ScrollSurface>
  );
}
