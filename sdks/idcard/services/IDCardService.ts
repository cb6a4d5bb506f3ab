import { simpleCache } from '@core/cache';
import { getFullName } from '@core/format';
import { AbstractService } from '@core/service';

import { hasCardToShow } from '../utils/selection';
import { CREATE_GOOGLE_WALLET_PASS, GET_APPLE_WALLET_PASS } from './endpoints';
import type {
  CardRequest,
  EmailRequest,
  EmailUnavailableRequest,
  FaxRequest,
  IDCard,
  IDCardServiceContext,
  MailRequest,
  MemberIdCards,
} from './types';

const GENERIC_PRIVATE_PASS_TYPE_UNSPECIFIED = 'GENERIC_PRIVATE_PASS_TYPE_UNSPECIFIED';
const GOOGLE_WALLET_SAVE_URL = 'https://pay.google.com/gp/v/save/';

enum Language {
  ENGLISH = 'en-US',
}

export enum GoogleWalletError {
  E_USER_CANCELLED = 'E_PICKER_CANCELLED',
}

const passText = (value: string) => ({ defaultValue: { language: Language.ENGLISH, value } });

export abstract class IDCardService extends AbstractService<IDCardServiceContext> {
  abstract readonly acceptsEmailSubject: boolean;

  @simpleCache
  async getIdCards(): Promise<MemberIdCards> {
    const memberIdCards = await this.getIdCardsFromService();
    // The card may be ready at the next visit, and an answer of the wrong shape looks like none.
    if (!hasCardToShow(Object.values(memberIdCards).flatMap((member) => member?.idCards ?? [])))
      this.simpleCaches.get('getIdCards')?.clearCache();
    return memberIdCards;
  }

  protected abstract getIdCardsFromService(): Promise<MemberIdCards>;
  abstract emailIdCards(request: EmailRequest): Promise<unknown>;
  abstract mailIdCard(request: MailRequest): Promise<unknown>;

  // The Tolva line offers none of these.
  /** Asks for the card to be e-mailed once it is available. */
  abstract emailUnavailableIdCards(request: EmailUnavailableRequest): Promise<unknown>;
  abstract faxIdCards(request: FaxRequest): Promise<unknown>;
  /** Gives a transient card when the faces cannot be had. */
  abstract getFrontAndBackImages(card: CardRequest): Promise<IDCard>;

  /** A short-lived address of the signed pass. */
  async getAppleWalletPassUrl({ id, mbrUid }: IDCard): Promise<string> {
    const { url } = await this.serviceProvider.callService(GET_APPLE_WALLET_PASS.setParams({ cardId: id, mbrUid }));
    return url;
  }

  /** The back end completes and signs the pass; the address opens it in the wallet. */
  async getGoogleWalletPassUrl(card: IDCard, title: string): Promise<string> {
    const { token } = await this.serviceProvider.callService(
      CREATE_GOOGLE_WALLET_PASS.setParams({ mbrUid: card.mbrUid }),
      {
        header: passText(title),
        idCardUid: card.id,
        title: passText(getFullName(card)),
        type: GENERIC_PRIVATE_PASS_TYPE_UNSPECIFIED,
      },
    );
    if (!token) throw new Error('The wallet pass has no token');
    return GOOGLE_WALLET_SAVE_URL + encodeURIComponent(token);
  }
}
