import type { ReactNode } from 'react';

import { BenefitsContext } from '@app/features/benefits/BenefitsContext';
import { ClaimsContext } from '@app/features/claims/ClaimsContext';
import { DocumentsWrapper } from '@app/features/documents/DocumentsWrapper';
import { IncentivesContext } from '@app/features/incentives/IncentivesContext';
import { ProfileContext } from '@app/features/profile/ProfileContext';
import { RemoteLogQueue } from '@app/logging/RemoteLogQueue';
import { ConsoleTransport } from '@app/logging/transports/ConsoleTransport';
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

/**
 * For the whole file: an alert is logged a moment after it shows, maybe after its test, and an entry
 * in the real queue is retried for ever, which keeps Jest from exiting.
 */
export function muteLogs(): void {
  jest.spyOn(RemoteLogQueue.prototype, 'add').mockImplementation();
  jest.spyOn(ConsoleTransport.prototype, 'shouldLog').mockReturnValue(false);
  // Jest takes the spies away when the file ends, so the last alert has to be logged before that.
  afterAll(() => new Promise((resolve) => setTimeout(resolve, 200)));
}
