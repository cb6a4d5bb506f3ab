import { PageAlertProvider } from '@ui';

import { sessionProviders } from '../../features/sharedContexts';
import { AppHotState } from './AppHotState';
import { Providers } from './Providers';
import { SensitiveFileCleanup } from './SensitiveFileCleanup';

export function SignedInTree() {
  return (
    <Providers list={sessionProviders}>
      <PageAlertProvider>
        <SensitiveFileCleanup>
          <AppHotState />
        </SensitiveFileCleanup>
      </PageAlertProvider>
    </Providers>
  );
}
