import { createUseMicroappContextHook } from '@microapps/shell';
import { Feature } from '@models/lib/claims';
import { MicroAppName } from '@models/lib/common';

import { claimsContent } from './content';
import { styles } from './styles';

/** A component's texts, styles, ids, flags and logger, by its key. */
export const useClaimsMicroappContext = createUseMicroappContextHook({
  content: claimsContent,
  features: Feature,
  microapp: MicroAppName.CLAIMS,
  styles,
});
