import type { Theme } from '@core/host';

import { pieceStyles } from './pieces';

export const resultsStyles = (theme: Theme) => pieceStyles(theme);
