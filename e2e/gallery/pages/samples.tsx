/*
 * Wraps a few Lucide glyphs with the kit's icon factory once, at module load, so that pages can
 * share the same sample icon components.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import FileText from 'lucide-react-native/icons/file-text';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import X from 'lucide-react-native/icons/x';

import { createIcon } from '@ui';

export const ChevronIcon = createIcon(ChevronRight);
export const ClearIcon = createIcon(X);
export const DocumentIcon = createIcon(FileText);
export const HeartIcon = createIcon(HeartPulse);
export const PhoneIcon = createIcon(Phone);
