/*
 * Lists, draws and sends ID cards for the commercial line. A listing fetches the cards and the
 * viewable members together, turns each entry into a card with pictures or with text data, and has
 * the response adapter group the result by member. Sending first reads the active card and
 * selected member from the state, then lets an adapter shape the body for the first or second
 * version of the endpoint. The inherited getIdCards caches the listing, so a failure has to be
 * thrown and not returned as an empty card.
 */
import { onNotFound } from '@core/errors';
import { getFullName, toImageDataUrl } from '@core/format';
import { IdCard } from '@core/models';
import { hasProp } from '@core/utils';
import { GET_VIEWABLE_MEMBERS } from '@sdks/profile/contract';

import { IDCardFeatures } from '../contract';
import { getActiveCard, getSelectedMember } from '../utils/selection';
import {
  CommercialIDCardResponseAdapter,
  formatListCardsApiResponse,
  getActiveMemCardIdsAndTransientCards,
  getViewableMembersInfo,
} from './adapters/cardList';
import {
  CommercialEmailIdCardAdapter,
  CommercialEmailUnavailableIDCardRequestAdapter,
  CommercialFaxIdCardAdapter,
  CommercialMailIDCardRequestAdapter,
} from './adapters/requests';
import { buildTransientIdCard, CommercialTransientIDCardAdapter } from './adapters/transientCards';
import {
  EMAIL_ID_CARD,
  EMAIL_ID_CARD_V2,
  EMAIL_UNAVAILABLE_ID_CARD,
  FAX_ID_CARD,
  FAX_ID_CARD_V2,
  GET_ID_CARD_DATA,
  GET_ID_CARD_IMAGES,
  GET_TRANSIENT_ID_CARDS,
  LIST_ID_CARDS,
  MAIL_ID_CARD,
} from './endpoints';
import { IDCardService } from './IDCardService';
import { ListIdCardsError } from './ListIdCardsError';
import type {
  CardData,
  CardRequest,
  EmailRequest,
  EmailUnavailableRequest,
  FaxRequest,
  IDCard,
  MailRequest,
} from './types';
import type { CardImagesResponse, TransientRecord } from './wire';

/**
 * Either sign is enough, so a card whose notice is suppressed still counts.
 */
const isJaaCard = ({ jaaSuppressIndicator, transientData }: IDCard) =>
  transientData?.jaaEnabled || jaaSuppressIndicator === IdCard.JAASuppressIndicator.YES;

export class CommercialIDCardService extends IDCardService {
  /**
   * The e-mail adapter forwards subjectText in both versions of the request.
   */
  readonly acceptsEmailSubject = true;

  private readonly adapters = {
    emailIdCardAdapter: new CommercialEmailIdCardAdapter(),
    emailUnavailableAdapter: new CommercialEmailUnavailableIDCardRequestAdapter(),
    faxIdCardAdapter: new CommercialFaxIdCardAdapter(),
    mailIdCardAdapter: new CommercialMailIDCardRequestAdapter(),
    responseAdapter: new CommercialIDCardResponseAdapter(),
    transientCardAdapter: new CommercialTransientIDCardAdapter(),
  };

  protected async getIdCardsFromService() {
    const mbrUid = this.requireMember('getIdCardsFromService');
    // The try spans the picture and data requests too, so a refusal from any of them is converted
    // in the same way.
    try {
      // Neither call depends on the other, so they run side by side; if one fails, the whole
      // listing fails.
      const [list, viewable] = await Promise.all([
        this.serviceProvider.callService(LIST_ID_CARDS.setParams({ mbrUid })),
        this.serviceProvider.callService(GET_VIEWABLE_MEMBERS.setParams({ mbrUid })),
      ]);
      const { activeMemberCardIds, transientCards } = getActiveMemCardIdsAndTransientCards(
        formatListCardsApiResponse(list).member,
      );
      const transient = await this.getTransientCards(transientCards);
      // The list calls the id idCardUid while the picture request wants cardId, hence the
      // renaming. Promise.all keeps the order of the list, and one card that fails rejects them
      // all.
      const active = await Promise.all(
        activeMemberCardIds.map(({ idCardUid, ...card }) => this.getFrontAndBackImages({ ...card, cardId: idCardUid })),
      );
      // Active cards go first, and the adapter keeps this order within each member.
      return this.adapters.responseAdapter.transformResponse({
        digitalIdCards: [...active, ...transient],
        viewableMembers: getViewableMembersInfo(viewable?.allowedMembers),
      });
    } catch (error) {
      // An error that carries both code and isActive tells about the coverage and gets its own
      // class, which isInactiveMemberError recognises. Others are rethrown unchanged.
      throw hasProp(error, 'code') && hasProp(error, 'isActive') ? new ListIdCardsError(error) : error;
    }
  }

  async getFrontAndBackImages({ cardId, ...card }: CardRequest): Promise<IDCard> {
    // The back end sends 404 until a new card has been drawn.
    const { back, front } = await this.serviceProvider
      .callService(GET_ID_CARD_IMAGES.setParams({ cardId, mbrUid: card.mbrUid }))
      .catch(onNotFound<CardImagesResponse>({}));
    // A card needs both faces. With just one of them, or after a 404, it is built from its text
    // data instead.
    if (!back || !front) return this.getTransientIdCard(cardId, card);
    return {
      ...card,
      back: toImageDataUrl(back),
      front: toImageDataUrl(front),
      id: cardId,
      type: IdCard.CardType.DIGITAL,
    };
  }

  async emailIdCards(request: EmailRequest) {
    const { isV2, mcid, name, pdfBase64Array } = await this.getTransientCardInfo();
    const body = this.adapters.emailIdCardAdapter.transformRequest(request, mcid, isV2, pdfBase64Array, name);
    // The same isV2 shapes the body and picks the endpoint; the two must not drift apart.
    return this.serviceProvider.callService(isV2 ? EMAIL_ID_CARD_V2 : EMAIL_ID_CARD, body);
  }

  async faxIdCards(request: FaxRequest) {
    const { isV2, mcid, pdfBase64Array } = await this.getTransientCardInfo();
    const body = this.adapters.faxIdCardAdapter.transformRequest(request, mcid, isV2, pdfBase64Array);
    // The endpoint follows the body and not isV2, because the adapter falls back to the first
    // version when there are no PDFs. With the flag on and a digital card active, the request
    // still goes to FAX_ID_CARD.
    return this.serviceProvider.callService('faxIdCardRequests' in body ? FAX_ID_CARD_V2 : FAX_ID_CARD, body);
  }

  async mailIdCard(request: MailRequest) {
    const mbrUid = this.requireMember('mailIdCard');
    // Checked before the body is built, as the adapter would wrap a missing id in an array without
    // complaint.
    if (!request.idCardUid) throw new Error('mailIdCard is requires idCardUid');
    const body = this.adapters.mailIdCardAdapter.transformRequest(request);
    return this.serviceProvider.callService(MAIL_ID_CARD.setParams({ mbrUid }), body);
  }

  emailUnavailableIdCards(request: EmailUnavailableRequest) {
    const body = this.adapters.emailUnavailableAdapter.transformRequest(request);
    return this.serviceProvider.callService(EMAIL_UNAVAILABLE_ID_CARD, body);
  }

  /**
   * Returns the id of the logged-in member, not of the member selected on screen. The operation
   * name serves the error message alone.
   */
  private requireMember(operation: string): string {
    const mbrUid = this.context.state.memberContext?.profile?.primaryId;
    if (!mbrUid) throw new Error(`${operation} requires logged in user`);
    return mbrUid;
  }

  /** One card under a joint administrative arrangement keeps all of them as text. */
  private async getTransientCards(records: TransientRecord[]): Promise<IDCard[]> {
    const built = records.map(buildTransientIdCard);
    if (!this.context.features.isEnabled(IDCardFeatures.IDCARD_V2_EXPERIENCE) || built.some(isJaaCard)) return built;

    // One answer covers all transient cards of a member, so one request per member will do. Cards
    // of members A, A and B leave the first A and B, which makes two requests; without this step
    // A's cards would appear twice. The flat call below joins the lists.
    const firstOfEachMember = built.filter((card) => card === built.find(({ mbrUid }) => mbrUid === card.mbrUid));
    return (await Promise.all(firstOfEachMember.map((card) => this.getTransientIdCardImage(card)))).flat();
  }

  private async getTransientIdCard(cardId: string, card: CardData): Promise<IDCard> {
    const record = await this.serviceProvider.callService(GET_ID_CARD_DATA.setParams({ cardId, mbrUid: card.mbrUid }));
    // Refused before it is kept, or a blank card would stay for the whole session.
    if (!record.lastName) throw new Error('The answer holds no card data');
    // Order matters: what the list said about the card overrides the record, and the requested id
    // overrides both.
    return { ...buildTransientIdCard(record), ...card, id: cardId };
  }

  private async getTransientIdCardImage(card: CardData): Promise<IDCard[]> {
    const body = await this.serviceProvider.callService(
      GET_TRANSIENT_ID_CARDS.setParams({ format: 'png', mbrUid: card.mbrUid }),
    );
    return this.adapters.transientCardAdapter.transformResponse(body, card);
  }

  /**
   * Gives one string for each transient card of the member, so sending one card sends the PDFs of
   * all of them.
   */
  private async getTransientCardPdfBase64Array(mbrUid: string): Promise<string[]> {
    const body = await this.serviceProvider.callService(GET_TRANSIENT_ID_CARDS.setParams({ format: 'pdf', mbrUid }));
    return body.transientIdCards.map(({ files }) => files);
  }

  /** The back end holds no picture of a transient card, so the second version of a request carries it as PDFs. */
  private async getTransientCardInfo() {
    const { features, state } = this.context;
    const [card, member] = [getActiveCard(state), getSelectedMember(state)];
    // The flag alone selects the second version; the PDFs are fetched only if the active card is
    // transient as well. Otherwise the array is empty, which the adapters read as a request by
    // card id.
    const isV2 = features.isEnabled(IDCardFeatures.TRANSIENT_IDCARD_FAX_EMAIL);
    const needsPdfs = isV2 && card?.type === IdCard.CardType.TRANSIENT;
    return {
      isV2,
      mcid: card?.mbrUid || this.mbrUid,
      name: member && getFullName(member),
      pdfBase64Array: needsPdfs ? await this.getTransientCardPdfBase64Array(card.mbrUid) : [],
    };
  }
}
