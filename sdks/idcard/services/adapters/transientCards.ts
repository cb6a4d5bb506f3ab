/*
 * Builds cards of the transient type in two ways. One turns a data record into a card without
 * faces, whose details travel in `transientData` and which is marked as not available for
 * download. The other maps a response's pictures to cards and takes names and dates from the card
 * data passed in beside it, since the response carries just the id, the picture and the member.
 */
import { toImageDataUrl } from '@core/format';
import { IdCard } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { CardData, IDCard, TransientData } from '../types';
import type { CoverageTypeCd, TransientCardsResponse, TransientRecord } from '../wire';

/**
 * A missing name and "unknown" in any letter case add nothing: `[{ name: 'Medical' }, { name:
 * 'UNKNOWN' }, {}]` gives `['Medical']`.
 */
const getCoverageTypes = (types: CoverageTypeCd = []) =>
  types.flatMap(({ name }) => (name && name.toLowerCase() !== 'unknown' ? [name] : []));

function getTransientData(record: TransientRecord): TransientData {
  const shared = { group: record.groupId ?? '', jaaEnabled: record.isTransientCardAndJaaMember };
  // The presence of the key decides, not its value, and it also tells the compiler which fields
  // the record has.
  if ('idCardUid' in record) {
    return {
      ...shared,
      coverageTypes: getCoverageTypes(record.coverageTypeCd),
      identificationNumber: record.contractId ?? '',
    };
  }
  // Later coverages and later rx entries are ignored. Without a first one, `plan` is blank and the
  // rx fields stay undefined.
  const coverage = record.coverage?.[0];
  const rx = coverage?.rxDetails?.[0];
  return {
    ...shared,
    coverageTypes: getCoverageTypes(coverage?.coverageTypeCd),
    identificationNumber: record.cardId ?? '',
    plan: coverage?.prodCd ?? '',
    rxBin: rx?.rxBin,
    rxGroup: rx?.rxGrp,
    rxPCN: rx?.rxPcn,
  };
}

export function buildTransientIdCard(record: TransientRecord): IDCard {
  const { effectiveDate, firstName, jaaSuppressIndicator, lastName, mbrUid = '' } = record;
  return {
    back: '',
    effectiveDate,
    firstName,
    front: '',
    id: 'idCardUid' in record ? record.idCardUid : '',
    jaaSuppressIndicator,
    lastName,
    mbrUid,
    notAvailableForDownload: true,
    transientData: getTransientData(record),
    type: IdCard.CardType.TRANSIENT,
  };
}

export class CommercialTransientIDCardAdapter extends AbstractAdapter {
  transformResponse({ transientIdCards }: TransientCardsResponse, cardData: CardData): IDCard[] {
    const { effectiveDate, firstName, futureActive, lastName, levelOfCards } = cardData;
    return transientIdCards.map(({ cardId, files, mbrUid }) => ({
      back: '',
      effectiveDate,
      firstName,
      front: toImageDataUrl(files),
      futureActive,
      id: cardId,
      lastName,
      levelOfCards,
      mbrUid,
      type: IdCard.CardType.TRANSIENT,
    }));
  }
}
