/*
 * Declares the HTTP calls for ID cards, pairing each name with a verb, a path and, where one is
 * given, the type of the response. The table goes through `endpointsOf`, and the results are
 * exported one by one under the same names, so a new entry must be added in both places before it
 * can be imported by itself. Names in braces, such as `{mbrUid}`, are filled in for each request.
 */
import { endpointsOf, http } from '@core/service';

import type {
  CardImagesResponse,
  ListCardsResponse,
  TolvaCardsResponse,
  TransientCardsResponse,
  TransientRecord,
} from './wire';

/**
 * The response types are erased on compiling, so they do not check what the server sends.
 */
export const idCardEndpoints = {
  CREATE_GOOGLE_WALLET_PASS: http.post<{ token: string }>('/id-cards/google-wallet'),
  EMAIL_ID_CARD: http.post('/id-cards/email'),
  EMAIL_ID_CARD_V2: http.post('/v2/id-cards/email'),
  EMAIL_UNAVAILABLE_ID_CARD: http.post('/id-cards/email-when-available'),
  FAX_ID_CARD: http.post('/id-cards/fax'),
  FAX_ID_CARD_V2: http.post('/v2/id-cards/fax'),
  GET_APPLE_WALLET_PASS: http.get<{ url: string }>('/id-cards/apple-wallet', { allowedInEmulation: false }),
  GET_ID_CARDS: http.get<TolvaCardsResponse>('/id-cards'),
  GET_ID_CARD_DATA: http.get<TransientRecord>('/members/{mbrUid}/id-cards/{cardId}/data'),
  GET_ID_CARD_IMAGES: http.get<CardImagesResponse>('/members/{mbrUid}/id-cards/{cardId}/images'),
  GET_TRANSIENT_ID_CARDS: http.get<TransientCardsResponse>('/members/{mbrUid}/transient-id-cards'),
  LIST_ID_CARDS: http.get<ListCardsResponse>('/members/{mbrUid}/id-cards'),
  MAIL_ID_CARD: http.post('/id-cards/mail'),
};

export const {
  CREATE_GOOGLE_WALLET_PASS,
  EMAIL_ID_CARD,
  EMAIL_ID_CARD_V2,
  EMAIL_UNAVAILABLE_ID_CARD,
  FAX_ID_CARD,
  FAX_ID_CARD_V2,
  GET_APPLE_WALLET_PASS,
  GET_ID_CARDS,
  GET_ID_CARD_DATA,
  GET_ID_CARD_IMAGES,
  GET_TRANSIENT_ID_CARDS,
  LIST_ID_CARDS,
  MAIL_ID_CARD,
} = endpointsOf(idCardEndpoints);
