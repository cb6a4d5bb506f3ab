/*
 * Mounts the claims micro app through the shared sign-on, with an error title and a retry label
 * taken from the business context's content.
 */
import { ClaimsMicroApp } from '@apps/claims';
import { MicroAppName } from '@models/lib/common';

import { useTavrinContext } from '@app/state';

import { LumenoApp } from './LumenoApp';

export function ClaimsLumenoApp() {
  const { errorLoading, retry } = useTavrinContext().businessContext.getAppContent().lumenoClaims;
  return (
    <LumenoApp
      errorTexts={{ retry, title: errorLoading }}
      MicroApp={ClaimsMicroApp}
      microAppType={MicroAppName.CLAIMS}
    />
  );
}
