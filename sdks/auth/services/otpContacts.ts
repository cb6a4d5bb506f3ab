import { ContactInfoSubType, ContactInfoType } from '@core/models';

/** A place to which a one-time password can be sent. */
export interface OtpContact {
  channel: ContactInfoSubType;
  /** How a request names the contact. */
  id: string;
  /** What the member is shown. */
  value: string;
}

export interface CommercialContactRecord {
  channel: ContactInfoSubType;
  contactUid: string;
  contactValue: string;
}

export interface TolvaContactRecord {
  subtype?: ContactInfoSubType;
  type: ContactInfoType;
  value: string;
}

export function transformOtpResponse(contacts: CommercialContactRecord[] = []): OtpContact[] {
  return contacts.map(({ channel, contactUid, contactValue }) => ({
    channel,
    id: contactUid,
    value: String(contactValue ?? ''),
  }));
}

export function transformOTPContactDetails(details: TolvaContactRecord[] = []): OtpContact[] {
  return details.map(({ subtype, type, value }) => {
    if (!subtype && type !== ContactInfoType.EMAIL) throw new Error(`missing subtype for type ${type}`);
    return { channel: subtype ?? ContactInfoSubType.EMAIL, id: value, value: String(value ?? '') };
  });
}
