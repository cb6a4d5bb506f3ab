/*
 * Loads the program named by the parameters on focus and shows the page for a plan program, the
 * page for a vendor's, or a message with a way back to the dashboard. The view model's state is
 * trusted only while its id matches the one asked for.
 */
import { BodyCopy, Button, ButtonType } from '@components';
import { useCallback, useEffect } from 'react';

import { LoadedPage } from '../../components/LoadedPage';
import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useNavigate } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { ProgramDetailParams } from '../viewModels/ProgramDetailViewModel';
import { programAnalytics } from './analytics';
import { ProgramPage } from './ProgramPage';
import { VendorProgramPage } from './VendorProgramPage';

/** A program of the plan or of a vendor, by its id. */
export function ProgramDetail({
  programId = '',
  programType,
  selectedProgram,
  selectedVendorProgram,
}: ProgramDetailParams) {
  const [viewModel, state] = useViewModel('programDetail');
  const { ajaxPendingText, programDetail: texts } = useContent().programs;
  const navigate = useNavigate();
  // A new function results when any parameter changes, so the focus effect is given a load for the
  // program now asked for.
  const load = useCallback(
    () => void viewModel.load({ programId, programType, selectedProgram, selectedVendorProgram }),
    [programId, programType, selectedProgram, selectedVendorProgram, viewModel],
  );
  useNavFocusEffect(load);

  // Until it loads, the view model still holds the program that was open before.
  const isCurrent = state.programId === programId;
  // If the state holds 'A' and 'B' is asked for, both programs are undefined here and 'A' is never
  // drawn under the id of 'B'.
  const program = isCurrent ? state.program : undefined;
  const vendorProgram = isCurrent ? state.vendorProgram : undefined;
  // A mismatch counts as loading even before the load has begun; otherwise the not-found message
  // could show for a moment.
  const isLoading = state.loading || !isCurrent;
  const shownId = program?.id;
  // Depends on the id alone, so a reload that brings a new object for the same program does not
  // report the page again.
  useEffect(() => {
    if (shownId) programAnalytics({ id: shownId, title: '' }).wbcState();
  }, [shownId]);

  return (
    <LoadedPage
      error={state.error}
      hasContent={Boolean(program ?? vendorProgram) || (!isLoading && !state.error)}
      loading={isLoading}
      loadingText={ajaxPendingText}
      onRetry={load}
    >
      {program ? (
        <ProgramPage program={program} programId={programId} />
      ) : vendorProgram ? (
        <VendorProgramPage cmsContent={state.cmsContent} program={vendorProgram} />
      ) : (
        <>
          <BodyCopy>{texts.notFound}</BodyCopy>
          <Button
            buttonText={texts.seeAll}
            onPress={() => navigate(EngagementRoutes.PROGRAMS_DASHBOARD)}
            type={ButtonType.LARGE_PRIMARY_ACTIVE}
          />
        </>
      )}
    </LoadedPage>
  );
}
