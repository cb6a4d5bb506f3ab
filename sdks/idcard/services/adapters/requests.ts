/*
 * Shapes the request bodies for sending a card by e-mail, fax or post, and for asking to be
 * e-mailed later. The e-mail and fax adapters know two versions of the body, chosen by isV2 and
 * the PDFs handed in; they fetch nothing themselves.
 */
import { AbstractAdapter } from '@core/service';

import type { EmailRequest, EmailUnavailableRequest, FaxRequest, MailRequest } from '../types';

export class CommercialEmailIdCardAdapter extends AbstractAdapter {
  transformRequest(
    { emailAddress, idCardUid, subjectText }: EmailRequest,
    mcid: string,
    isV2: boolean,
    pdfBase64Array: string[],
    name?: string,
  ) {
    if (!isV2) return { emailAddress, idCardUid: [idCardUid], subjectTxt: subjectText };
    // The first version has no name in its body, so the check comes after that return.
    if (!name) throw new Error('Member name is a mandatory field');

    const shared = { emailAddresses: emailAddress, mcid, name, subject: subjectText ?? '' };
    // Two PDFs give two requests that share address, name and subject. Without PDFs there is one
    // request, which names the card by its id.
    const cards =
      pdfBase64Array.length > 0 ? pdfBase64Array.map((pdfBase64) => ({ pdfBase64 })) : [{ idCardUids: [idCardUid] }];
    return { emailIdCardRequests: cards.map((card) => ({ ...shared, ...card })) };
  }
}

export class CommercialFaxIdCardAdapter extends AbstractAdapter {
  transformRequest({ idCardUid, recipient }: FaxRequest, mcid: string, isV2: boolean, pdfBase64Array: string[]) {
    const recipients = recipient.map(({ faxNumber, recipientNumber }) => ({
      faxNbr: faxNumber,
      recipientNm: recipientNumber,
    }));
    // The second version of a fax is built from PDFs alone, so without them the first version is
    // used whatever the flag says. The service tells the two apart by the key faxIdCardRequests.
    if (!isV2 || pdfBase64Array.length === 0) return { idCardUids: [idCardUid], mbrUid: mcid, recipients };
    return {
      faxIdCardRequests: pdfBase64Array.map((pdfBase64) => ({
        pdfBase64,
        recipients: recipients.map((each) => ({ ...each, mcid })),
      })),
    };
  }
}

export class CommercialMailIDCardRequestAdapter extends AbstractAdapter {
  transformRequest({ address, idCardUid }: MailRequest) {
    // Without an address the body holds just the card id.
    if (!address) return { idCardUid: [idCardUid] };
    // The suffix defaults to an empty string: '12345' alone gives zipCd '12345' and an empty
    // zipCdExt, and with '6789' they become '12345-6789' and '6789'.
    const { city, state, type, zipCode, zipCodeSuffix = '' } = address;
    return {
      address: [
        {
          addressLineOne: address.streetAddress1,
          addressLineThree: address.streetAddress3 ?? '',
          addressLineTwo: address.streetAddress2 ?? '',
          addressTypeCd: { code: type, name: type },
          city,
          stateCd: { code: state, name: state },
          zipCd: zipCodeSuffix ? `${zipCode}-${zipCodeSuffix}` : zipCode,
          zipCdExt: zipCodeSuffix,
        },
      ],
      idCardUid: [idCardUid],
    };
  }
}

export class CommercialEmailUnavailableIDCardRequestAdapter extends AbstractAdapter {
  transformRequest({ email, mcid }: EmailUnavailableRequest) {
    // No card id is included, as the card is not available yet.
    return { message: { mbrEmailAddress: email, mcid } };
  }
}
