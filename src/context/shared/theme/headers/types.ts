import type { ImageSourcePropType } from 'react-native';

import type { Theme } from '@core/host';
import type { GetIcon } from '@core/models';

/** What the headers draw with. */
export interface HeaderContext extends Pick<Theme, 'colorScheme' | 'layout' | 'scale'> {
  background: ImageSourcePropType | undefined;
  getBackLabel: () => string;
  getIcon: GetIcon;
  logo: ImageSourcePropType | undefined;
}
