import type { ServiceContext } from '@core/service';

import type { MyHealthDashboardContent } from '../content';
import type { MyHealthDashboardFeatures } from '../contract';
import type { MyHealthDashboardState } from '../state';

/** Where the back end keeps the pictures. Each path ends with a slash. */
export interface ImagePaths {
  damImageBasePath: string;
  imageBasePath: string;
  semImageBasePath: string;
}

/** What the services and adapters of the area are built with. */
export type DashboardServiceContext = ServiceContext<
  MyHealthDashboardContent,
  MyHealthDashboardFeatures,
  MyHealthDashboardState
> &
  ImagePaths;
