import type { PhoneHours, ProgramDTO, ProgramIndicators, VendorProgramDTO } from './wire';

export interface Program extends Omit<ProgramDTO, 'image'> {
  /** When the program answers the telephone. */
  hours: PhoneHours[];
  /** The address of the picture. */
  image?: string;
}

export interface DisplayProgram {
  displayProgramId: string;
  indicators?: ProgramIndicators;
}

export interface ProgramsV1Result {
  displayPrograms: DisplayProgram[];
  programs: Program[];
  vendorPrograms: VendorProgramDTO[];
}

export interface ProgramDetailContent {
  details?: { bullets?: string[]; description: string; title: string }[];
  footNote?: string;
}

/** When a chat about a topic is open. */
export interface ChatHours {
  closeTime: string;
  openTime: string;
  scheduleDay: string;
  timeZone: string;
}
