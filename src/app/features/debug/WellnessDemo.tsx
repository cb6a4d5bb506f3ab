import { EngagementSDKComponent } from '@sdks/engagement';
import { Demo } from '@sdks/engagement/demo/Demo';

import { useEngagementSDKConfig } from '../engagement/useEngagementSDKConfig';

export function WellnessDemo() {
  return (
    <EngagementSDKComponent config={useEngagementSDKConfig()}>
      <Demo />
    </EngagementSDKComponent>
  );
}
