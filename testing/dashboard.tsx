import { useMemo } from 'react';

import { useDashboardConfig } from '@app/features/dashboard/DashboardContext';
import { DashboardSDK, type DashboardSDKConfig } from '@sdks/dashboard';

import { renderScreen } from './render';

type Settings = Partial<DashboardSDKConfig>;

function Dashboard({ settings }: { settings?: Settings }) {
  const config = useDashboardConfig();
  return <DashboardSDK config={useMemo(() => ({ ...config, ...settings }), [config, settings])} />;
}

/** Opens the home tab. `settings` are laid over the host's. */
export function openDashboard(options: Parameters<typeof renderScreen>[1], settings?: Settings) {
  return renderScreen(<Dashboard settings={settings} />, { hosted: true, ...options });
}
