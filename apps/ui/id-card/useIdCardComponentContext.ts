import { createUseMicroappContextHook } from '@microapps/shell';
import { MicroAppName } from '@models/lib/common';
import { Feature } from '@models/lib/idcard';

import { idCardContent } from './content';
import { styles } from './styles';

/** A component's texts, styles, ids, flags and logger, by its key. */
export const useIdCardComponentContext = createUseMicroappContextHook({
  content: idCardContent,
  features: Feature,
  microapp: MicroAppName.IDCARD,
  styles,
});
