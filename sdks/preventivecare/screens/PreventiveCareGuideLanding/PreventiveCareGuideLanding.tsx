/*
 * Lays out the landing screen from top to bottom: header, one card per service, the explanation,
 * news and the drawer. The list of services is read once here and feeds both the header and the
 * cards, so the progress count matches the cards shown.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { EmptyState, ScrollView } from '@ui';

import { MarkAsDoneDrawer } from '../../components/MarkAsDoneDrawer';
import { usePreventiveCares } from '../../hooks/usePreventiveCares';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';
import { ExpandablePreventiveCareGuide } from './ExpandablePreventiveCareGuide';
import { PreventiveCareGuideCard } from './PreventiveCareGuideCard';
import { PreventiveCareGuideHeader } from './PreventiveCareGuideHeader';
import { WhatsNewCard } from './WhatsNewCard';

export function PreventiveCareGuideLanding() {
  const { noServices } = usePreventiveCareGuideContext().content;
  useAnalyticsOnFocus({ tag: PREVENTIVE_CARE_GUIDE_TAGS.STATES.LANDING });
  const services = usePreventiveCares();

  // The service code is the React key, so it must be unique in the list. An empty list shows the
  // empty state, and one drawer is mounted for all cards.
  return (
    <ScrollView>
      <PreventiveCareGuideHeader services={services} />
      {services.map((item) => (
        <PreventiveCareGuideCard key={item.code} item={item} />
      ))}
      {services.length === 0 && (
        <EmptyState body={noServices.description} illustration={null} title={noServices.title} />
      )}
      <ExpandablePreventiveCareGuide />
      <WhatsNewCard />
      <MarkAsDoneDrawer />
    </ScrollView>
  );
}
