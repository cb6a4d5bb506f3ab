/*
 * Drives the programs dashboard: it loads two sets of programs plus the vendors' offers, then
 * turns each press into a tracking call, an in-app route or a single sign-on hand-off. Loading
 * fetches the editors' content first, because the program service and the choice of vendor links
 * both depend on it. Ordinary programs are routed straight from the press. A vendor offer can go
 * through a drawer, whose selected offer and visibility are kept in state, and its continue button
 * uses the same link rules that decide whether continuing is possible.
 */
import { Engagement } from '@core/models';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import type { ProgramsCmsContent } from '../../documents/types/programs';
import { TAVRIN_ANALYTICS } from '../../tags';
import { ProgramId } from '../data/programIds';
import type { ProgramsResult, ProgramUIModel, SsoNavigationPayload, VendorProgram } from '../data/types';
import { isWellBeingCoach, WellBeingCoachAnalytics } from '../detail/analytics';
import { mergePrograms, readProgramsV2 } from '../mergePrograms';
import { filterPrograms } from '../services/filterPrograms';
import { getProgramDashboardSsoPayload } from '../ssoPayloads';

const { QuestionnaireID, SsoType, VendorCode } = Engagement;

interface ProgramsDashboardState extends LoadingState {
  cmsContent?: ProgramsCmsContent;
  programs: ProgramUIModel[];
  selectedVendorProgram?: VendorProgram;
  showVendorProgramDrawer: boolean;
  vendorPrograms: VendorProgram[];
}

/**
 * The order of the cases matters. A redirect needs nothing but its own link, so it works without
 * content; every other kind gives undefined until the content has its sign-on block. An EAP vendor
 * of type "Redirect" therefore still gets a static link, since type is compared in lower case and
 * tested first.
 */
function vendorLinkOf(
  { link: url, type, vendorName }: VendorProgram,
  cmsContent: ProgramsCmsContent | undefined,
): SsoNavigationPayload | undefined {
  const kind = type?.toLowerCase();
  const sso = cmsContent?.vendorProgramSso;
  if (kind === 'redirect') return { ssoSubType: 'web', ssoType: SsoType.StaticLink, url };
  if (!sso) return undefined;
  if (vendorName?.toUpperCase() === 'EAP')
    return { additionalParams: { displayProgId: 'EAP' }, ssoSubType: 'eapSSO', ssoType: SsoType.SSO, url };
  if (kind === 'app-link') return { additionalParams: {}, ssoSubType: '', ssoType: SsoType.AppLink, url };
  if (kind !== 'sso') return undefined;
  const { additionalParams, ssoSubType, ssoType } = sso;
  // The vendor's name is spread last and so wins over a parameter of the same key in the content.
  // An empty or missing link falls back to the content's address.
  return { additionalParams: { ...additionalParams, vendorName }, ssoSubType, ssoType, url: url || sso.url };
}

export class ProgramsDashboardViewModel extends AbstractViewModel<ProgramsDashboardState> {
  getInitialState(): ProgramsDashboardState {
    return { loading: true, programs: [], showVendorProgramDrawer: false, vendorPrograms: [] };
  }

  load(): void {
    void this.getPrograms();
  }

  /**
   * The drawer is closed before reading, so a reload doesn't leave an offer open over a list that
   * is about to change. The reads run one after another: the content is an argument of the first
   * program call, and the merge needs both lists.
   */
  async getPrograms(): Promise<void> {
    this.setState({ showVendorProgramDrawer: false });
    const isRead = await this.read(async () => {
      const cmsContent = await this.services.programsContentService.getContent();
      const result = await this.getV1Programs(cmsContent);
      const programs = mergePrograms(result, await this.getV2Programs());
      return { cmsContent, programs, vendorPrograms: result.vendorPrograms };
    });
    const { SCREEN, STATE } = TAVRIN_ANALYTICS;
    // The page view is tracked only after a successful read, so a failed load isn't counted as a
    // visit.
    if (isRead) this.track(SCREEN.PROGRAMS, STATE.PROGRAMS, undefined, 'trackState');
  }

  async getV1Programs(cmsContent: ProgramsCmsContent): Promise<ProgramsResult> {
    const programs = await this.services.programsService.getPrograms(cmsContent);
    return filterPrograms(programs, this.engagement.features.getValue());
  }

  getV2Programs(): Promise<ProgramUIModel[]> {
    return readProgramsV2(this.services.programsService, this.engagement.features.getValue());
  }

  /**
   * The first matching case wins: detail page, health check-in, Medicare form, then the plain
   * link. A program with a detail page therefore never reaches its link from here, even if it has
   * one.
   */
  onPressProgram(program: ProgramUIModel): void {
    const { hasProgramDetail, id, link } = program;
    if (isWellBeingCoach(id)) this.track(TAVRIN_ANALYTICS.SCREEN.PROGRAMS, WellBeingCoachAnalytics.PROGRAMS_WBC);
    if (hasProgramDetail) {
      this.navigate(EngagementRoutes.PROGRAM_DETAIL, { params: { programId: id, selectedProgram: program } });
      return;
    }
    if (id === ProgramId.BREVANT_HEALTH_RISK_ASSESSMENT) {
      this.openHealthCheckIn();
      return;
    }
    // When neither Medicare feature is on, the id is undefined and the HRA form program falls
    // through to its ordinary link, or does nothing if it has none.
    const questionnaireId = id === ProgramId.HRA_FORM ? this.getMedicareForm() : undefined;
    if (questionnaireId) {
      this.engagement.navigatePush({
        params: { index: 0, isRx: false, questionnaireId, screen: 1 },
        routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
      });
      return;
    }
    if (!link) return;
    const { additionalParams, subtype: ssoSubType, type: ssoType, url } = link;
    this.engagement.ssoNavigate(getProgramDashboardSsoPayload({ additionalParams, ssoSubType, ssoType, url }, program));
  }

  onClickVendorProgram(vendorProgram: VendorProgram): void {
    // Vendor offers share the detail route with ordinary programs; the title goes in as the
    // program id, and the whole offer travels along in the parameters.
    this.navigate(EngagementRoutes.PROGRAM_DETAIL, {
      params: { programId: vendorProgram.title, programType: true, selectedVendorProgram: vendorProgram },
    });
  }

  onPressVendorProgram(vendorProgram: VendorProgram, cmsContent: ProgramsCmsContent | undefined): void {
    if (cmsContent?.vendorProgramSso)
      this.setState({ selectedVendorProgram: vendorProgram, showVendorProgramDrawer: true });
  }

  onVendorProgramDrawerClose(): void {
    this.setState({ selectedVendorProgram: undefined, showVendorProgramDrawer: false });
  }

  onPressContinue(vendorProgram: VendorProgram, cmsContent: ProgramsCmsContent | undefined): void {
    const { vendorCode } = vendorProgram;
    if (vendorCode === VendorCode.BREVANT_HEALTH_RISK_ASSESSMENT) {
      this.openHealthCheckIn();
      return;
    }
    // Unlike the health check-in above, this only tracks and then goes on to the link.
    if (vendorCode === VendorCode.NATION_REWARDS)
      this.track(TAVRIN_ANALYTICS.SCREEN.PROGRAMS, TAVRIN_ANALYTICS.ACTION.MANAGE_MY_REWARDS);

    const payload = vendorLinkOf(vendorProgram, cmsContent);
    if (payload) this.engagement.ssoNavigate(payload);
  }

  /** Some vendors can only be called or written to. */
  canContinue(vendorProgram: VendorProgram, cmsContent: ProgramsCmsContent | undefined): boolean {
    // Uses the same link builder as the continue handler, so the two agree. A static link with an
    // empty url gives false, while a payload of type SSO gives true even without a url.
    const payload = vendorLinkOf(vendorProgram, cmsContent);
    return (
      vendorProgram.vendorCode === VendorCode.BREVANT_HEALTH_RISK_ASSESSMENT ||
      payload?.ssoType === SsoType.SSO ||
      Boolean(payload?.url)
    );
  }

  private openHealthCheckIn(): void {
    this.engagement.navigatePush({
      params: { questionnaireId: QuestionnaireID.HEALTH_RISK_ASSESSMENT },
      routeName: EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW,
    });
  }

  private getMedicareForm(): string | undefined {
    // The first feature takes precedence: a member with both gets form 37, not 259.
    if (this.engagement.hasFeature(EngagementFeatures.CLINICALQUESTIONNAIRE_MEDICARE_HRA))
      return QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_37;
    if (this.engagement.hasFeature(EngagementFeatures.CLINICALQUESTIONNAIRE_NON_SNP_HRA))
      return QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_259;
    return undefined;
  }
}
