/*
 * Turns the answer of the Tolva line into the map of members and cards that the commercial line
 * also yields. The answer brings faces or text data but no identity, so names, birth date and ids
 * come from the logged-in profile in the context.
 */
import { toImageDataUrl } from '@core/format';
import { CoverageType, ID, IdCard } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { IDCard, IDCardServiceContext, MemberIdCards } from '../types';
import type { TolvaCardsResponse } from '../wire';

export class TolvaIDCardResponseAdapter extends AbstractAdapter<IDCardServiceContext> {
  transformResponse({ back, front, transientData }: TolvaCardsResponse): MemberIdCards {
    const { profile = {} } = this.context.state.memberContext ?? {};
    const { dateOfBirth, firstName = '', ids, lastName = '', primaryId } = profile;
    // This id becomes the card id, the member id and the key of the result, so nothing can be
    // built without it.
    if (!primaryId) throw new Error("Primary id is missing, this shouldn't happen");

    // An empty answer still gives a digital card, with both faces as empty strings. Once
    // transientData is present the card is transient, even if faces came along.
    const card: IDCard = {
      back: back ? toImageDataUrl(back) : '',
      firstName,
      front: front ? toImageDataUrl(front) : '',
      id: primaryId,
      lastName,
      mbrUid: primaryId,
      memberNumber: ids?.[ID.HCID],
      transientData: transientData && {
        coverageTypes: [CoverageType.MEDICAL],
        group: transientData.groupId ?? '',
        identificationNumber: transientData.hcId ?? '',
        rxBin: transientData.rxInfo?.bin,
        rxGroup: transientData.rxInfo?.group,
        rxPCN: transientData.rxInfo?.pcn,
      },
      type: transientData ? IdCard.CardType.TRANSIENT : IdCard.CardType.DIGITAL,
    };
    return { [primaryId]: { dateOfBirth, firstName, idCards: [card], lastName } };
  }
}
