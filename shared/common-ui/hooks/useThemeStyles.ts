import { useMemo } from 'react';

import type { Theme } from '@core/host';
import { useUnknownSdkContext } from '@core/sdk';

import { applyStyles } from '../theming/layers';
import type { Overrides } from '../theming/types';

/** The sheet of a shared component that takes its look from the theme of the feature around it. */
export function useThemeStyles<Sheet extends object>(
  makeSheet: (theme: Theme) => Sheet,
  overrides?: NoInfer<Overrides<Sheet>>,
): Sheet {
  const { theme } = useUnknownSdkContext();
  const sheet = useMemo(() => makeSheet(theme), [makeSheet, theme]);
  return applyStyles(sheet, overrides);
}
