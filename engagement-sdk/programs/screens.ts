/*
 * Ties the routes of the programs area to their screens, in the form the SDK's screen list
 * expects. The screens are imported together with this list, so getComponent hands over a
 * component that is already loaded and does not defer its loading.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { ProgramsScreen } from './dashboard/ProgramsScreen';
import { ProgramDetailScreen } from './detail/ProgramDetailScreen';
import { CancerProgramscreen } from './special/CancerProgram';
import { PatientSafetyScreen } from './special/PatientSafetyScreen';
import { PhgProgramScreen } from './special/PhgProgram';

export const programScreens: ScreenList = {
  [EngagementRoutes.CANCER_PROGRAM]: { getComponent: () => CancerProgramscreen },
  [EngagementRoutes.PHG_PATIENT_SAFETY]: { getComponent: () => PatientSafetyScreen },
  [EngagementRoutes.PHG_PROGRAM]: { getComponent: () => PhgProgramScreen },
  [EngagementRoutes.PROGRAMS_DASHBOARD]: { getComponent: () => ProgramsScreen },
  [EngagementRoutes.PROGRAM_DETAIL]: { getComponent: () => ProgramDetailScreen },
};
