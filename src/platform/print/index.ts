import { printAsync } from 'expo-print';

import type { PrintPage } from './types';

// iOS rejects when the member closes the sheet.
export const printPage: PrintPage = ({ html }) => printAsync({ html }).catch(() => undefined);
