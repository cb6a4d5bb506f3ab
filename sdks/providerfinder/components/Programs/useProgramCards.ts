/*
 * Requests the programs for the current search and turns its three lists into one list of cards:
 * clinics, then clinical programs, then third-party ones. Pressing a clinic card stores its
 * program here, which is what the drawer shows, and closing the drawer clears it. The other cards
 * link to a details page of the host.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { OnsiteClinicProgram } from '../../services/types';
import { memberCriteriaOf } from '../../utils/searchRequests';

export interface ProgramCard {
  /** In its place, the clinic of `program` is shown. */
  onPress?: () => void;
  program?: OnsiteClinicProgram;
  subtitle: string;
  title: string;
}

/** The programs of the selected member. Whoever shows them is drawn anew for another. */
export function useProgramCards() {
  const { navigationHandler, providerFinderService } = useProviderFinderContextOnly();
  const params = useSearchParams();
  const [onsiteClinicProgram, setOnsiteClinicProgram] = useState<OnsiteClinicProgram>();
  const [readPrograms] = useAsyncResource(providerFinderService.getPrograms, {
    location: params.location,
    memberCriteria: memberCriteriaOf(params),
    searchCriteria: {},
  });
  const { clinicalPrograms, onsiteClinics, thirdPartyPrograms } = readPrograms();

  // Without a details page to link to, these programs are left out: one clinic and two clinical
  // programs then give one card, not three.
  const described = navigationHandler.canLinkTo(AppUrl.PROGRAMS_DETAILS)
    ? [...clinicalPrograms, ...thirdPartyPrograms]
    : [];
  // Each card built here has either `program` or `onPress`. A clinic's city stands in only when
  // `additionalInfo` is null or undefined; an empty text is kept.
  const programCards: ProgramCard[] = [
    ...onsiteClinics.map((program) => ({
      program,
      subtitle: program.additionalInfo ?? program.address.city,
      title: program.name,
    })),
    ...described.map(({ description = '', id, name }) => ({
      onPress: () => navigationHandler.linkTo({ action: AppUrl.PROGRAMS_DETAILS, params: { programId: id } }),
      subtitle: description,
      title: name,
    })),
  ];

  return {
    onOnsiteClinicCardPress: setOnsiteClinicProgram,
    onOnsiteClinicDrawerClose: () => setOnsiteClinicProgram(undefined),
    onsiteClinicProgram,
    programCards,
  };
}
