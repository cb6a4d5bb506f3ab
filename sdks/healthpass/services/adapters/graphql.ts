/*
 * Writes the GraphQL requests for reading a pass, reporting uploaded photos and showing or hiding
 * the vaccination details, and turns a vaccine card from the answer into a CovidPass. Each adapter
 * pairs a template with a transformRequest that supplies the values for its $ names, so a name
 * changed in one has to change in the other.
 */
import { readDay } from '@core/format';
import { HealthPass } from '@core/models';
import { AbstractGraphQLAdapter } from '@core/service';
import { isOfEnumType } from '@core/utils';

import type { CovidPass, HealthPassServiceContext, SelfReportRequest, VisibilityRequest } from '../types';
import type { VaccineCardWire } from '../wire';

const { CORRECT, INCORRECT } = HealthPass.ClaimDisplayStatus;

/**
 * Sending and reading must agree: true goes out as CORRECT, and only CORRECT is read back as true.
 */
export const toDisplayStatus = (visible: boolean) => (visible ? CORRECT : INCORRECT);

export class CovidHealthPassAdapter extends AbstractGraphQLAdapter<HealthPassServiceContext> {
  protected readonly gqlTemplate = `{
    healthPasses(mcid: $mcid) {
      vaccineCards {
        cardType
        claimsReported {
          doses { manufacturer dose date lotNumber provider }
          recentTests { date result provider }
          status
          verified
        }
        selfReported {
          manufacturer
          cardFront
          cardBack
          doses { dose date lotNumber provider }
          recentTests { date result provider }
          status
        }
      }
    }
  }`;

  transformRequest(request: { mcid: string }) {
    return this.transformToGraphQL(this.buildDTO(request));
  }

  transformResponse({ claimsReported }: VaccineCardWire): CovidPass {
    // The images stay empty on both paths, since this answer carries no pictures.
    if (!claimsReported) return { cardImages: {} };
    const { doses, verified } = claimsReported;
    // An unknown status is logged but doesn't fail the pass: below, it differs from CORRECT and
    // gives false, whereas a missing one gives undefined.
    if (!isOfEnumType(HealthPass.ClaimDisplayStatus)(verified))
      this.context.logger.warn(`cannot convert unknown claim status: ${verified}`);
    return {
      cardImages: {},
      doses: doses?.map(({ date, manufacturer, provider }) => ({
        date: readDay(date),
        manufacturer: manufacturer ?? undefined,
        provider: provider ?? undefined,
      })),
      verified: verified ? verified === String(CORRECT) : undefined,
    };
  }
}

export class SelfReportImageAdapter extends AbstractGraphQLAdapter {
  protected readonly gqlTemplate = `mutation {
    selfReportHealthPass(
      selfReportHealthPass: { mcid: $mcid, cardType: C19, selfReported: { cardBack: $cardBack, cardFront: $cardFront } }
    )
  }`;

  transformRequest(request: SelfReportRequest) {
    return this.transformToGraphQL(this.buildDTO(request));
  }
}

export class ToggleDetailVisibilityAdapter extends AbstractGraphQLAdapter {
  protected readonly gqlTemplate = `mutation {
    verifyHealthPass(verifyHealthPassInput: { mcid: $mcid, cardType: C19, verified: $verification })
  }`;

  transformRequest({ mcid, visible }: VisibilityRequest) {
    // isEnum matters because GraphQL writes enum values without quotes, unlike the mcid.
    return this.transformToGraphQL({
      mcid: { value: mcid },
      verification: { isEnum: true, value: toDisplayStatus(visible) },
    });
  }
}
