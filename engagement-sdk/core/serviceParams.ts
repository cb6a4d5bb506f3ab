import { consoleLog } from '@core/utils';

import { Engagement } from './Engagement';
import type { ServiceParams } from './types';

export const defaultServiceParams: ServiceParams = {
  basePath: '',
  contentPath: '',
  damImageBasePath: '',
  imagePath: '',
  semImageBasePath: '',
  mbrUid: '',
  mockData: true,
  stateLob: '',
  serviceEndpointPaths: {
    programsGraphql: '/member/secure/api/tcp/engage/graphql',
    engageMessageGraphql: '/member/secure/api/tcp/engage/tavrin/query',
  },
};

/** The parameters in force. Ask at the moment of use: they follow the member. */
export function getServiceParams(): ServiceParams {
  if (!Engagement.instance) consoleLog.warn('getServiceParams called before Enagement.initialize.');
  return Engagement.instance?.serviceParams ?? defaultServiceParams;
}
