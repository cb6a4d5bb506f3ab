import { useMemo } from 'react';

import { useDashboardConfig } from '@app/features/dashboard/DashboardContext';
import { PharmacyContext } from '@app/features/pharmacy/PharmacyContext';
import { DashboardSDK, type DashboardSDKConfig } from '@sdks/dashboard';

import { ClaimsProviders } from './claims';
import { renderScreen } from './render';

type Settings = Partial<DashboardSDKConfig>;

function Dashboard({ settings }: { settings?: Settings }) {
  const config = useDashboardConfig();
  return <DashboardSDK config={useMemo(() => ({ ...config, ...settings }), [config, settings])} />;
}

/** Opens the home tab inside the contexts that it borrows from. `settings` are laid over the host's. */
export function openDashboard(options: Parameters<typeof renderScreen>[1], settings?: Settings) {
  return renderScreen(
    <ClaimsProviders>
      <PharmacyContext>
        <Dashboard settings={settings} />
      </PharmacyContext>
    </ClaimsProviders>,
    options,
  );
}
