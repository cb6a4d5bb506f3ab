import { ClaimsMicroApp } from '@apps/claims';
import { MicroAppName } from '@models/lib/common';

import { LumenoApp } from './LumenoApp';

export const ClaimsLumenoApp = () => <LumenoApp MicroApp={ClaimsMicroApp} microAppType={MicroAppName.CLAIMS} />;
