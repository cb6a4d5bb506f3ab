import type { NavigationHandler } from '@core/host';
import type { ProgramLink } from '@core/navigation';

/** A wellness program, as far as the dashboard shows it. */
export interface Program {
  description?: string;
  featured?: boolean;
  hasProgramDetail: boolean;
  id: string;
  /** The address of a small picture. */
  image?: string;
  /** A vendor's whole record. */
  programDetails?: object;
  ssoNavigationPayload?: ProgramLink;
  thirdPartyProgram?: boolean;
  title: string;
}

export interface ProgramsService {
  getPrograms: (options: { prioritizeThirdyParty: boolean }) => Promise<Program[]>;
}

export type OpenProgramLink = (navigationHandler: NavigationHandler, payload: ProgramLink) => void;
