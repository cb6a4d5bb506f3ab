import { BenefitsContext } from '@app/features/benefits/BenefitsContext';
import { BenefitsWrapper } from '@app/features/benefits/BenefitsWrapper';
import { IncentivesContext } from '@app/features/incentives/IncentivesContext';
import { ProfileContext } from '@app/features/profile/ProfileContext';
import type { Screen } from '@sdks/benefits/contract';

import { renderScreen } from './render';

/** Opens a benefits screen inside the shared contexts that it needs. */
export const openBenefits = (screen: Screen, params?: object, options?: Parameters<typeof renderScreen>[1]) =>
  renderScreen(
    <IncentivesContext>
      <ProfileContext>
        <BenefitsContext>
          <BenefitsWrapper />
        </BenefitsContext>
      </ProfileContext>
    </IncentivesContext>,
    { params: { params, screen }, ...options },
  );
