import { Icon, PreventiveCareGuide } from '@core/models';

import { PREVENTIVE_CARE_GUIDE_TAGS } from '../tags';

const { ServiceCode } = PreventiveCareGuide;
const { STATES } = PREVENTIVE_CARE_GUIDE_TAGS;

export const SERVICES = {
  [ServiceCode.DENTAL]: { icon: Icon.TOOTH, stateTag: STATES.DENTAL_EXAM },
  [ServiceCode.FLU]: { icon: Icon.SYRINGE, stateTag: STATES.FLU_SHOT },
  [ServiceCode.WELLNESS]: { icon: Icon.STETHOSCOPE, stateTag: STATES.WELLNESS_EXAM },
};
