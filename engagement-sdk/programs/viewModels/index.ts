/*
 * Maps each programs screen key to a function that returns its view model class; the class itself
 * comes back, not an instance, so the caller constructs it.
 */
import { ProgramDetailViewModel } from './ProgramDetailViewModel';
import { ProgramsDashboardViewModel } from './ProgramsDashboardViewModel';
import { CancerProgramViewModel, PhgProgramViewModel, StudentPVOViewModel } from './specialProgramViewModels';

export const programViewModels = {
  cancerProgram: () => CancerProgramViewModel,
  phgProgram: () => PhgProgramViewModel,
  programDetail: () => ProgramDetailViewModel,
  programsDashboard: () => ProgramsDashboardViewModel,
  studentPvoModal: () => StudentPVOViewModel,
};
