/*
 * Shows a provider's accepted plans in a drawer.
 */
import { Drawer } from '@ui';

import type { ProviderPlansRequest } from '../../services/types';
import { PageInDrawer } from '../PageInDrawer/PageInDrawer';
import { ProviderPlans } from './ProviderPlans';
import { useInsurancePlansDrawer } from './useInsurancePlansDrawer';

interface InsurancePlansDrawerProps {
  insurancePlansRequest: ProviderPlansRequest;
  isVisible: boolean;
  onRequestClose: () => void;
}

/**
 * The drawer's own scrolling is off because `ProviderPlans` brings a `ScrollView`. The error
 * boundary sits inside the drawer, so the title stays when the plans fail to render.
 */
export function InsurancePlansDrawer({ insurancePlansRequest, isVisible, onRequestClose }: InsurancePlansDrawerProps) {
  // Runs even while `isVisible` is false, which starts the loading early.
  const { content, theme } = useInsurancePlansDrawer({ insurancePlansRequest });
  return (
    <Drawer onRequestClose={onRequestClose} scrollViewEnabled={false} title={content.title} visible={isVisible}>
      <theme.errorBoundary.screen>
        <PageInDrawer>
          <ProviderPlans providerPlansRequest={insurancePlansRequest} />
        </PageInDrawer>
      </theme.errorBoundary.screen>
    </Drawer>
  );
}
