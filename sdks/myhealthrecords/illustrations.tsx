import ClipboardPlus from 'lucide-react-native/icons/clipboard-plus';
import FileHeart from 'lucide-react-native/icons/file-heart';
import FileInput from 'lucide-react-native/icons/file-input';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import PillBottle from 'lucide-react-native/icons/pill-bottle';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Syringe from 'lucide-react-native/icons/syringe';

import { createIcon, type IconProps } from '@ui';

export enum MhrIllustrationAsset {
  BENEFITS_PLAN_DOCUMENT = 'BENEFITS_PLAN_DOCUMENT',
  HEALTH_CONDITION = 'HEALTH_CONDITION',
  IMPORT_RECORDS_BANNER = 'IMPORT_RECORDS_BANNER',
  LAB_RESULTS = 'LAB_RESULTS',
  MEDICAL_CARE = 'MEDICAL_CARE',
  PAST_VISITS = 'PAST_VISITS',
  PAST_VISITS_CARD = 'PAST_VISITS_CARD',
  PHARMACY = 'PHARMACY',
}

const drawings = {
  BENEFITS_PLAN_DOCUMENT: createIcon(FileHeart, { strokeWidth: 1.5 }),
  HEALTH_CONDITION: createIcon(HeartPulse, { strokeWidth: 1.5 }),
  IMPORT_RECORDS_BANNER: createIcon(FileInput, { strokeWidth: 1.5 }),
  LAB_RESULTS: createIcon(FlaskConical, { strokeWidth: 1.5 }),
  MEDICAL_CARE: createIcon(Syringe, { strokeWidth: 1.5 }),
  PAST_VISITS: createIcon(Stethoscope, { strokeWidth: 1.5 }),
  PAST_VISITS_CARD: createIcon(ClipboardPlus, { strokeWidth: 1.5 }),
  PHARMACY: createIcon(PillBottle, { strokeWidth: 1.5 }),
};

export const getMhrIllustrationSource = (id: MhrIllustrationAsset) => drawings[id];

export function getIllustration(id: MhrIllustrationAsset, props?: IconProps) {
  const Drawing = getMhrIllustrationSource(id);
  return <Drawing fill="currentColor" {...props} />;
}
