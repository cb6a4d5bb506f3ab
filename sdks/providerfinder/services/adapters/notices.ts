import { readAmount } from '@core/format';
import { isOfEnumType, ProviderFinder } from '@core/models';
import { findList, requireList } from '@core/service';

import type {
  Alerts,
  AlertsRequest,
  BenefitDetail,
  Disclaimers,
  DisclaimersRequest,
  HealthwiseContentRequest,
  HealthwiseContents,
  HealthwiseDescriptionRequest,
  HealthwiseDescriptions,
  LegacyDisclaimers,
  ScenarioAlerts,
  ScenarioAlertsRequest,
  SearchResultFeedback,
} from '../types';
import type {
  AlertsResponse,
  BenefitDetailResponse,
  DisclaimersResponse,
  HealthwiseContentResponse,
  HealthwiseDescriptionResponse,
  ScenarioAlertsResponse,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

const { AlertId, DisclaimerId, SearchScenario } = ProviderFinder;

const listOf = (value: string | undefined) => (value ? [value] : undefined);

export class CommercialAlertsAdapter extends FinderAdapter {
  transformRequest(request: AlertsRequest) {
    const { brand, memberCriteria, prefix, providerTypeCodes, screen, searchStateCode, underwritingStateCode } =
      request;
    return {
      ...request,
      brand: listOf(brand),
      memberCriteria: this.withMember(memberCriteria),
      page: screen,
      prefix: listOf(prefix),
      provTypeCodes: providerTypeCodes,
      searchState: listOf(searchStateCode),
      state: listOf(underwritingStateCode),
    };
  }

  transformResponse({ pageAlerts = [], ...body }: AlertsResponse): Alerts {
    return { ...body, pageAlerts: pageAlerts.map((id) => id.toUpperCase()).filter(isOfEnumType(AlertId)) };
  }
}

export class CommercialDisclaimersAdapter extends FinderAdapter {
  transformRequest(request: DisclaimersRequest) {
    const { resultHasProviderPdtKey, scenario } = request;
    return {
      ...request,
      isCpt: scenario === SearchScenario.CPT_MEDICAL,
      isEyc: scenario === SearchScenario.TCC_DENTAL || scenario === SearchScenario.TCC_MEDICAL,
      isTopRequired: true,
      isVitalRequired: resultHasProviderPdtKey ?? false,
      language: this.locale,
    };
  }

  transformResponse({ costDisclaimers, messages }: DisclaimersResponse): Disclaimers {
    const known = (ids: string[] = []) => ids.filter(isOfEnumType(DisclaimerId));
    return {
      dataDisclaimers: known(costDisclaimers.dataDisclaimer),
      messages: known(messages),
      tabDisclaimers: known(costDisclaimers.tabDisclaimer),
    };
  }
}

export class CommercialDisclaimersLegacyAdapter extends FinderAdapter {
  transformRequest(request: DisclaimersRequest) {
    return { ...request, language: this.locale };
  }

  transformResponse(body: DisclaimersResponse): LegacyDisclaimers {
    const { dataDisclaimer, tabDisclaimer } = body.costDisclaimers;
    return { ...body, dataDisclaimers: dataDisclaimer, tabDisclaimers: tabDisclaimer };
  }
}

export class CommercialScenarioAlertAdapter extends FinderAdapter {
  transformRequest(request: ScenarioAlertsRequest) {
    return {
      ...request,
      brand: this.context.state.memberContext.brand?.primaryBrand,
      geoState: request.state,
      isSecureState: true,
      locale: this.locale,
      mbrUid: this.primaryId,
      mbu: request.memberUnit,
      memberCriteria: this.withMember(request.memberCriteria),
      providerTypeCodeList: request.providerTypeCodes,
    };
  }

  transformResponse(answer: ScenarioAlertsResponse): ScenarioAlerts {
    return { scenarioAlerts: findList(answer, 'pageAlerts').map((alert) => ({ ...alert, screens: alert.pages })) };
  }
}

export class CommercialHealthwiseContentAdapter extends FinderAdapter {
  transformRequest({ procedureCodes, providerTypeCodes, specialtyCodes, taxonomies }: HealthwiseContentRequest) {
    return {
      locale: this.locale,
      procedureCategoryCode: procedureCodes,
      providerTypeCodeList: providerTypeCodes,
      specialtyCategoryFilter: specialtyCodes,
      taxonomyList: taxonomies,
    };
  }

  transformResponse(answer: HealthwiseContentResponse): HealthwiseContents {
    return {
      healthwiseContents: requireList(answer, 'hwContentDesciptionList').map((entry) => ({
        code: { code: entry.code.code, description: entry.code.description, name: entry.code.name },
        isHealthwiseContent: entry.isHealthwiseContent,
        specialityCode: entry.specialityCode,
        taxonomyCode: entry.taxonomyCode,
      })),
    };
  }
}

export class CommercialHealthwiseDescriptionAdapter extends FinderAdapter {
  transformRequest(request: HealthwiseDescriptionRequest) {
    const { procedureCodes, providerTypeCodes, specialtyCategoryCodes, taxonomyCodes } = request;
    return {
      locale: this.locale,
      providerTypeCodeList: providerTypeCodes,
      specialtyCategoryCodes,
      taxonomyCodes,
      tccCodes: procedureCodes,
    };
  }

  transformResponse(answer: HealthwiseDescriptionResponse): HealthwiseDescriptions {
    return {
      healthwiseDescription: requireList(answer, 'data').map(({ hwContent, ...entry }) => ({
        ...entry,
        structuredDescription: hwContent?.json,
      })),
    };
  }
}

export class CommercialBenefitDetailAdapter extends FinderAdapter {
  transformResponse(body: BenefitDetailResponse): BenefitDetail[] {
    return Object.entries(body).map(([name, detail]) => ({
      ...detail,
      limit: readAmount(detail.limit),
      name: name.trim(),
      remaining: readAmount(detail.remaining),
      spent: readAmount(detail.spent),
    }));
  }
}

export class CommercialFeedbackAdapter extends FinderAdapter {
  transformRequest(feedback: SearchResultFeedback) {
    return { ...feedback, mbrUid: this.primaryId };
  }
}
