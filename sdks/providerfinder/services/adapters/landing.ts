/*
 * Serves the finder's landing page: quick links, promoted procedures, programs, contract
 * procedures and further search options. Requests are mostly the caller's own with the locale or
 * flattened criteria added. Answers are renamed to the finder's fields, and both kinds of link
 * pass their reasons through toActionReasons. The adapters differ in how they treat missing lists:
 * some give empty ones, others leave undefined.
 */
import { readAmount } from '@core/format';
import { findList, requireList } from '@core/service';

import type {
  ActionReason,
  ActionReasons,
  ContractProcedures,
  MoreSearchOption,
  Programs,
  ProgramsRequest,
  ProgramSummary,
  PromotedProcedure,
  PromotedProcedures,
  QuickLinks,
  QuickLinksRequest,
} from '../types';
import type {
  ContractProceduresResponse,
  MoreSearchOptionsResponse,
  ProgramsResponse,
  PromotedProceduresResponse,
  QuickLinksResponse,
  WireActionReason,
  WirePromotedProcedure,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

export const transformActionReason = (reason: WireActionReason): ActionReason => ({
  code: reason.actionReasonCode,
  name: reason.actionReasonMsg,
  type: reason.actionReasonType,
});

/**
 * A missing list stays undefined here, so that promoted procedures can tell it from an empty one;
 * quick links fill the gap themselves.
 */
const toActionReasons = (reasons?: {
  negative?: WireActionReason[];
  positive?: WireActionReason[];
}): ActionReasons => ({
  negative: reasons?.negative?.map(transformActionReason),
  positive: reasons?.positive?.map(transformActionReason),
});

export class CommercialQuickLinksAdapter extends FinderAdapter {
  transformRequest(request: QuickLinksRequest) {
    return { ...request, locale: this.locale };
  }

  transformResponse({ procedures = [], providers = [], ...body }: QuickLinksResponse): QuickLinks {
    // Quick links promise both lists: a link without reason codes ends with negative and positive
    // as empty arrays.
    const withEmptyLists = ({ negative = [], positive = [] }: ActionReasons) => ({ negative, positive });
    // The spread of body comes first and no longer holds procedures or providers, which were taken
    // out with empty lists as defaults. procedureCode is read without a guard, so a procedure link
    // must have one.
    return {
      ...body,
      procedures: procedures.map((link) => ({
        ...link,
        actionReasons: withEmptyLists(toActionReasons(link.actionReasonCodes)),
        code: link.procedureCode.code,
        name: link.procedureCode.name,
      })),
      providers: providers.map((link) => ({
        ...link,
        actionReasons: withEmptyLists(toActionReasons(link.actionReasonCodes)),
        specialties: link.specialtyCategoryList,
        taxonomyCodes: link.taxonomyList,
      })),
    };
  }
}

/**
 * 'knee.png' becomes 'common/knee.png', while a missing imageName stays missing instead of turning
 * into a path that ends in 'undefined'. The costs are parsed from the wire and replace the spread
 * values of the same name.
 */
const toPromotedProcedure = (wire: WirePromotedProcedure): PromotedProcedure => ({
  ...wire,
  actionReasons: toActionReasons(wire.actionReasonCodes),
  code: wire.procedureCode.code,
  description: wire.procedureCode.description,
  imageName: wire.imageName && `common/${wire.imageName}`,
  maxCost: readAmount(wire.maxCost),
  minCost: readAmount(wire.minCost),
  name: wire.procedureCode.name,
});

export class CommercialPromotedProceduresAdapter extends FinderAdapter {
  transformRequest(request: QuickLinksRequest) {
    return { ...request, locale: this.locale };
  }

  transformResponse(body: PromotedProceduresResponse): PromotedProcedures {
    // The wire names are singular although they hold lists. A missing list stays undefined.
    return {
      nonSuggestedProcedures: body.nonSuggestedProcedure?.map(toPromotedProcedure),
      personalizedIndicator: body.personalizedIndicator,
      suggestedProcedures: body.suggestedProcedure?.map(toPromotedProcedure),
    };
  }
}

/**
 * Copies three fields by name, so anything else a program carries on the wire is left behind.
 */
const toSummary = ({ description, id, name }: ProgramSummary): ProgramSummary => ({ description, id, name });

export class CommercialProgramsAdapter extends FinderAdapter {
  transformRequest(request: ProgramsRequest) {
    const { eycProcedureCriteria, location, memberCriteria, searchCriteria } = request;
    // The nested criteria remain in the request through the spread, and the fields written after
    // it repeat parts of them at the top level under the wire's names. ableToServeAsPcp is forced
    // to a boolean, so a missing value goes out as false. mbrUid is the one in memberCriteria,
    // with no fallback to the signed-in member.
    return {
      ...request,
      ableToServeAsPcp: Boolean(searchCriteria.ableToServeAsPcp),
      contractUid: memberCriteria?.contractUid,
      ...this.coordinatesOf(location),
      locale: this.locale,
      mbrContractIndex: memberCriteria?.mbrContractIndex,
      mbrUid: memberCriteria?.mbrUid,
      procedureCode: eycProcedureCriteria?.procedureCode,
      providerTypes: searchCriteria.providerTypeCodes,
      specialities: searchCriteria.specialtyCategoryCodes,
      taxonomies: searchCriteria.taxonomyCodes,
    };
  }

  transformResponse(answer: ProgramsResponse): Programs {
    // The clinic's flat address fields are gathered into one address. City, state, first street
    // line and zip code become empty texts when missing, but streetAddress2 and the coordinates
    // may stay undefined.
    return {
      clinicalPrograms: requireList(answer, 'clinicalPrograms').map(toSummary),
      onsiteClinics: requireList(answer, 'onsiteClinics').map((clinic) => ({
        additionalInfo: clinic.additionalInfo,
        address: {
          city: clinic.city ?? '',
          latitude: clinic.latitude,
          longitude: clinic.longitude,
          stateName: clinic.state ?? '',
          streetAddress1: clinic.address1 ?? '',
          streetAddress2: clinic.address2,
          zipCode: clinic.zipCode ?? '',
        },
        distance: clinic.distance,
        hoursOfOperation: clinic.hoursOfOperation,
        image: clinic.image,
        name: clinic.name,
        phone: clinic.phone,
        procedures: clinic.procedures,
        providerTypeLabels: clinic.providerTypeList,
        specialities: clinic.specialities,
        webURL: clinic.webURL,
      })),
      thirdPartyPrograms: requireList(answer, 'thirdPartyPrograms').map(toSummary),
    };
  }
}

export class CommercialContractProceduresAdapter extends FinderAdapter {
  transformResponse({ procedureCategoryList }: ContractProceduresResponse): ContractProcedures {
    // An answer without procedureCategoryList counts as no procedures, so requireList is called
    // just when there is an object to read from.
    const procedures = procedureCategoryList ? requireList(procedureCategoryList, 'procedureList') : [];
    return {
      procedures: procedures.map(({ procedureCode, providerCategoryCode }) => ({
        procedure: procedureCode,
        providerCategory: providerCategoryCode,
      })),
    };
  }
}

export class CommercialMoreSearchOptionsAdapter extends FinderAdapter {
  transformResponse(answer: MoreSearchOptionsResponse): MoreSearchOption[] {
    // Returns the bare array rather than an object around it. Both key fields are removed from the
    // rest, so an option carries their values under label and tileDetails alone.
    return findList(answer, 'optionList').map(({ labelKey, tileDetailsKey, ...option }) => ({
      ...option,
      label: labelKey,
      tileDetails: tileDetailsKey,
    }));
  }
}
