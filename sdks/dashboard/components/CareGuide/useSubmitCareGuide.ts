import { useDashboardContextOnly } from '../../DashboardContext';
import { getReport } from './progress';

export function useSubmitCareGuide() {
  const { careGuideService, setState, state } = useDashboardContextOnly();

  async function submitCareGuide({ levelFiveSubmitted }: { levelFiveSubmitted: boolean }): Promise<void> {
    const report = getReport(state.digitalCareGuideLevel, state.lastSubmittedLevel, levelFiveSubmitted);
    // A representative may look through the guide, but not review it for the member.
    if (!report || state.memberContext.emulation) return;
    await careGuideService.submitCareGuide(report.body);
    setState({ lastSubmittedLevel: report.reviewedLevel });
  }

  return { submitCareGuide };
}
