/*
 * Puts the signed-in app inside the keyboard, gesture and session providers. The file clean-up
 * sits outside `AppHotState`, so it stays mounted when a family switch remounts the member's part.
 * The re-exports let code before login reach them through the same lazy module.
 */
import { memo } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { KeyboardProvider } from '@platform/keyboard';

import { sessionProviders } from '../../features/sharedContexts';
import { AppHotState } from './AppHotState';
import { Providers } from './Providers';
import { SensitiveFileCleanup } from './SensitiveFileCleanup';

export { removeMemberFiles } from '@core/files';
export { signedInScreens } from '../../features/signedInScreens';

export const SignedInTree = memo(function SignedInTree() {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView>
        <Providers list={sessionProviders}>
          <SensitiveFileCleanup>
            <AppHotState />
          </SensitiveFileCleanup>
        </Providers>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
});
