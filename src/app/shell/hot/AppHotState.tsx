import { createElement, memo, useEffect } from 'react';

import { PageAlertProvider } from '@ui';

import { loginTasks } from '../../features/loginTasks';
import { forgetMemberInCrashReports } from '../../logging';
import { useTavrinContext } from '../../state';
import { SDKErrorBoundary } from '../errors/SDKErrorBoundary';
import { NotificationsContext, useNotifications } from '../notifications/useNotifications';
import { HotStateNavigator } from '../tabs/HotStateNavigator';
import { SharedContexts } from './SharedContexts';
import { useHomeNavigation } from './useHomeNavigation';
import { useRegisterDevice } from './useRegisterDevice';
import { useSessionKeepAlive } from './useSessionKeepAlive';

/** What lasts for the whole session. */
export function AppHotState() {
  const memberId = useTavrinContext().appState.memberContext.profile?.primaryId;
  useRegisterDevice();
  useSessionKeepAlive();
  useHomeNavigation(memberId);

  return <MemberState key={memberId} />;
}

/** What belongs to one member, and starts afresh after a family switch. */
const MemberState = memo(function MemberState() {
  const { notifications } = useNotifications();
  // Not on the clean-up list: the lines that a logout itself logs would name the member again.
  useEffect(() => forgetMemberInCrashReports, []);

  return (
    <NotificationsContext value={notifications}>
      <PageAlertProvider>
        <SharedContexts>
          <HotStateNavigator />
          {Object.entries(loginTasks).map(([name, getComponent]) => (
            <SDKErrorBoundary key={name} fallback={null} name={name}>
              {createElement(getComponent())}
            </SDKErrorBoundary>
          ))}
        </SharedContexts>
      </PageAlertProvider>
    </NotificationsContext>
  );
});
