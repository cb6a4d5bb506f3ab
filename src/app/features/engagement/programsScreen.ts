/*
 * Describes the programs tab to the app: its name, its links, its component and the feature check
 * that decides its availability.
 */
import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { hasPrograms, programsNavConfig } from './programsNavConfig';
import { ProgramsWrapper } from './ProgramsWrapper';

export const programsScreen: FeatureScreen = {
  name: ScreenNames.PROGRAMS_TAB,
  navConfig: programsNavConfig,
  getComponent: () => ProgramsWrapper,
  isAvailable: hasPrograms,
};
