import { printAsync } from 'expo-print';

import { openSystemScreen } from '../windows/systemScreen';
import type { PrintPage } from './types';

// iOS rejects when the member closes the sheet.
export const printPage: PrintPage = ({ html }) => openSystemScreen(() => printAsync({ html }).catch(() => undefined));
