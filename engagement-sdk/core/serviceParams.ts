import { consoleLog } from '@core/utils';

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

let holder: { readonly serviceParams: ServiceParams } | undefined;

/** The state holder is above the services, so it names itself here. */
export function takeServiceParamsFrom(engagement: { readonly serviceParams: ServiceParams }): void {
  holder = engagement;
}

/** The parameters in force. Ask at the moment of use: they follow the member. */
export function getServiceParams(): ServiceParams {
  if (!holder) consoleLog.warn('getServiceParams called before Enagement.initialize.');
  return holder?.serviceParams ?? defaultServiceParams;
}
