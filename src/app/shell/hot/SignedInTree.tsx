import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { PageAlertProvider } from '@ui';

import { sessionProviders } from '../../features/sharedContexts';
import { AppHotState } from './AppHotState';
import { Providers } from './Providers';
import { SensitiveFileCleanup } from './SensitiveFileCleanup';

export { signedInScreens } from '../../features/signedInScreens';

export function SignedInTree() {
  return (
    <GestureHandlerRootView>
      <Providers list={sessionProviders}>
        <PageAlertProvider>
          <SensitiveFileCleanup>
            <AppHotState />
          </SensitiveFileCleanup>
        </PageAlertProvider>
      </Providers>
    </GestureHandlerRootView>
  );
}
