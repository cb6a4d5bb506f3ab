import type { ReactNode } from 'react';

import { BenefitsContext } from '@app/features/benefits/BenefitsContext';
import { ClaimsContext } from '@app/features/claims/ClaimsContext';
import { DocumentsWrapper } from '@app/features/documents/DocumentsWrapper';
import { IncentivesContext } from '@app/features/incentives/IncentivesContext';
import { ProfileContext } from '@app/features/profile/ProfileContext';
import { ScreenBoundary } from '@ui';

/** The claims context inside the contexts that it borrows from, for `renderScreen`. */
export function ClaimsProviders({ children }: { children: ReactNode }) {
  return (
    <IncentivesContext>
      <ProfileContext>
        <BenefitsContext>
          <DocumentsWrapper>
            <ClaimsContext>
              {/* Inside, or a screen that waits would build the services anew and load for ever. */}
              <ScreenBoundary>{children}</ScreenBoundary>
            </ClaimsContext>
          </DocumentsWrapper>
        </BenefitsContext>
      </ProfileContext>
    </IncentivesContext>
  );
}
