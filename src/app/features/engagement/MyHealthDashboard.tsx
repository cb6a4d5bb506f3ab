import { DashboardScreen, useRootScrollRef } from '@sdks/engagement';

/** The start of the wellness area. Its view model can scroll it. */
export function MyHealthDashboard() {
  return <DashboardScreen refCallback={useRootScrollRef('dashboard')} />;
}
