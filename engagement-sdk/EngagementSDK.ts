import { Engagement } from './core/Engagement';
import { buildServices } from './core/services';
import type { EngagementConfig } from './core/types';
import { defaultViewModels } from './core/viewModels';
import { engagementScreens } from './screens';

export const EngagementSDK = {
  get instance(): Engagement | undefined {
    return Engagement.instance;
  },

  /** The first call creates the state holder. It is never replaced, so a later one only hands it the configuration. */
  initialize(config: EngagementConfig): void {
    if (Engagement.instance) Engagement.instance.updateConfig(config);
    else
      Engagement.instance = new Engagement(config, {
        buildServices,
        getScreens: () => engagementScreens,
        viewModels: defaultViewModels,
      });
  },
};
