/*
 * The card service of the Tolva line, with one endpoint for listing, one for e-mail and one for
 * post. The listing needs no member id in its request; the adapter takes the member from the
 * context and builds a single card.
 */
import { notImplemented } from '@core/service';

import { IDCardFeatures } from '../contract';
import { TolvaIDCardResponseAdapter } from './adapters/TolvaIDCardResponseAdapter';
import { EMAIL_ID_CARD, GET_ID_CARDS, MAIL_ID_CARD } from './endpoints';
import { IDCardService } from './IDCardService';
import type { EmailRequest } from './types';

export class TolvaIDCardService extends IDCardService {
  readonly acceptsEmailSubject = false;

  /**
   * Field initialisers run after the base constructor, so this.context has to be set there.
   */
  private readonly responseAdapter = new TolvaIDCardResponseAdapter(this.context);

  protected async getIdCardsFromService() {
    // The parameter travels as text, 'true' or 'false', so the flag is sent in either case.
    const transientIdCardFallback = String(this.context.features.isEnabled(IDCardFeatures.TRANSIENT_ID_CARD));
    const body = await this.serviceProvider.callService(GET_ID_CARDS.setParams({ transientIdCardFallback }));
    return this.responseAdapter.transformResponse(body);
  }

  /**
   * The card id and subject of the request are dropped, in line with acceptsEmailSubject being
   * false.
   */
  emailIdCards({ emailAddress }: EmailRequest) {
    return this.serviceProvider.callService(EMAIL_ID_CARD, { emailAddresses: emailAddress });
  }

  /** The card goes to the address on file. */
  mailIdCard() {
    return this.serviceProvider.callService(MAIL_ID_CARD.setParams({}));
  }

  emailUnavailableIdCards = notImplemented;
  faxIdCards = notImplemented;
  getFrontAndBackImages = notImplemented;
}
