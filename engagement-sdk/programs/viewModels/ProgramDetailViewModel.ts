/*
 * Finds the program or vendor program behind an id and opens the links on its page. load first
 * shows a record handed over by the calling screen, if it has the right shape, and then reads the
 * content and looks the id up. The record found fills the same state fields as the one handed
 * over. Link presses pass through the payload helpers, which add the program's values.
 */
import { Engagement } from '@core/models';
import { isPlainObject } from '@core/utils';

import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import type { ProgramsCmsContent } from '../../documents/types/programs';
import type { ProgramUIModel, SsoNavigationPayload, VendorProgram } from '../data/types';
import { readProgramsV2 } from '../mergePrograms';
import { getProgramSsoPayload, toPayload } from '../ssoPayloads';

const { SsoType } = Engagement;

/** A link brings the id alone. The records come only from the app's own screens. */
export interface ProgramDetailParams {
  programId?: string;
  /** Of a vendor. */
  programType?: unknown;
  selectedProgram?: unknown;
  selectedVendorProgram?: unknown;
}

interface ProgramDetailState extends LoadingState {
  cmsContent?: ProgramsCmsContent;
  program?: ProgramUIModel;
  programId?: string;
  vendorProgram?: VendorProgram;
}

const isProgram = (value: unknown): value is ProgramUIModel => isPlainObject(value) && isPlainObject(value.images);

/**
 * A plain object under programDetails marks a tile that wraps the record, so the tile itself is
 * refused.
 */
const isVendorProgram = (value: unknown): value is VendorProgram =>
  isPlainObject(value) && typeof value.title === 'string' && !isPlainObject(value.programDetails);

/** The home screen passes its own tile, which has the vendor's record inside. */
const vendorProgramIn = (value: unknown): VendorProgram | undefined =>
  [isPlainObject(value) ? value.programDetails : undefined, value].find(isVendorProgram);

const OPENS_ADDRESS: (string | undefined)[] = [SsoType.ExternalLink, SsoType.StaticLink];

/** The program's address takes that of one link: the one that has it already, or else the first to a page. */
function opensOtherPage({ ssoType, url }: SsoNavigationPayload, { content, staticUrl }: ProgramUIModel): boolean {
  if (!OPENS_ADDRESS.includes(ssoType)) return false;
  const links = content?.ssoLinks?.filter((link) => OPENS_ADDRESS.includes(link.ssoType)) ?? [];
  // With a program address of "/a" and links to "/b" and "/a", the second link owns the address,
  // so a press on "/b" gives true. If neither link had "/a", the first would own it.
  return url !== (links.find((link) => link.url === staticUrl) ?? links[0])?.url;
}

export class ProgramDetailViewModel extends AbstractViewModel<ProgramDetailState> {
  getInitialState(): ProgramDetailState {
    return { loading: true };
  }

  async load({
    programId = '',
    programType,
    selectedProgram,
    selectedVendorProgram,
  }: ProgramDetailParams): Promise<void> {
    // A repeated load of the same id skips this and keeps the record on display. A new id replaces
    // both records, so nothing of the former program lingers.
    if (this.state.programId !== programId) {
      this.setState({
        program: isProgram(selectedProgram) ? selectedProgram : undefined,
        programId,
        vendorProgram: vendorProgramIn(selectedVendorProgram),
      });
    }
    await this.read(() => this.find(programId, Boolean(programType)));
  }

  /** Opens a link, with the program's values where a program is given. */
  onPressSsoLink(link: SsoNavigationPayload, program?: ProgramUIModel): void {
    // The address is blanked in a copy, so the link's own address is not joined by that of another
    // page and the program in the state keeps its value.
    const values = program && opensOtherPage(link, program) ? { ...program, staticUrl: undefined } : program;
    this.engagement.ssoNavigate(getProgramSsoPayload(toPayload(link), values));
  }

  private async find(programId: string, isOfVendor: boolean) {
    const { programsContentService, programsService } = this.services;
    const cmsContent = await programsContentService.getContent();
    // The lookups run from the member's own programs to the vendors' and then to the newer list,
    // and each is skipped once an earlier one has found something. An id marked as a vendor's
    // skips the first.
    const own = isOfVendor ? undefined : await programsService.getSelectedProgram(programId, cmsContent);
    const vendorProgram = own ? undefined : await programsService.getVendorSelectedProgram(programId, cmsContent);
    const newer =
      own || vendorProgram ? [] : await readProgramsV2(programsService, this.engagement.features.getValue());
    return { cmsContent, program: own ?? newer.find(({ id }) => id === programId), vendorProgram };
  }
}
