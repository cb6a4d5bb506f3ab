/*
 * Draws a card with just a header, whose title and subtitle come from the pharmacy updates content
 * of the dashboard context.
 */
import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardCard, DashboardCardHeader } from '../../DashboardCard';

export function PharmacyUpdatesWidget() {
  const { description, title } = useDashboardContextOnly().content.pharmacyUpdates;
  return (
    <DashboardCard>
      <DashboardCardHeader extraSpacing hideDivider subtitle={description} title={title} />
    </DashboardCard>
  );
}
