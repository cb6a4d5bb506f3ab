/*
 * Lists the view models of the programs screens under the names that the screens pass to
 * useViewModel. Each entry is a function that returns the class, not an instance.
 */
import { ProgramDetailViewModel } from './viewModels/ProgramDetailViewModel';
import { ProgramsDashboardViewModel } from './viewModels/ProgramsDashboardViewModel';
import {
  CancerProgramViewModel,
  PhgProgramViewModel,
  StudentPVOViewModel,
} from './viewModels/specialProgramViewModels';

export const programViewModels = {
  cancerProgram: () => CancerProgramViewModel,
  phgProgram: () => PhgProgramViewModel,
  programDetail: () => ProgramDetailViewModel,
  programsDashboard: () => ProgramsDashboardViewModel,
  studentPvoModal: () => StudentPVOViewModel,
};
