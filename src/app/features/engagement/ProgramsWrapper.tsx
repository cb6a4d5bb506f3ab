import { useBehaviorSubject } from '@core/hooks';
import { EngagementSDKComponent } from '@sdks/engagement';
import { ScreenLoading } from '@ui';

import { NotStarted } from './NotStarted';
import { ProgramsNavigator } from './ProgramsNavigator';
import { startState } from './startState';
import { useEngagementSDKConfig } from './useEngagementSDKConfig';

/** The Programs tab. */
export function ProgramsWrapper() {
  const [start] = useBehaviorSubject(startState);
  const config = useEngagementSDKConfig();
  if (start === 'waiting') return <ScreenLoading />;
  if (start === 'failed') return <NotStarted />;
  return (
    <EngagementSDKComponent config={config}>
      <ProgramsNavigator />
    </EngagementSDKComponent>
  );
}
