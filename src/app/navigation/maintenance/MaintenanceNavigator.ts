import { createFeatureStack } from '@core/navigation';

import { type HostStackContext, useHostStackContext } from '../useHostStackContext';
import { Maintenance } from './Maintenance';
import { type MaintenanceParamList, Screen } from './maintenanceNavConfig';

export const MaintenanceNavigator = createFeatureStack<HostStackContext, MaintenanceParamList>(useHostStackContext, {
  [Screen.MAINTENANCE]: {
    getComponent: () => Maintenance,
    title: ({ content }, { params }) => {
      const titles = content.maintenance.maintenanceFeatureMap;
      return params?.feature && Object.hasOwn(titles, params.feature) ? titles[params.feature] : undefined;
    },
  },
});
