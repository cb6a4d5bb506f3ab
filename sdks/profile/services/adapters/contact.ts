import { readZipCode } from '@core/format';
import { PhoneType } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { PreferredName, ProfileAddress, ProfileEmail, ProfilePhoneNumbers } from '../types';
import type { AddressResponse, AddressWire, EmailResponse, PhoneNumbersResponse, PreferredNameResponse } from '../wire';

export class CommercialAddressAdapter extends AbstractAdapter {
  transformResponse({ address = [] }: AddressResponse): ProfileAddress[] {
    return address.map((entry) => this.transformAddress(entry));
  }

  private transformAddress(address: AddressWire): ProfileAddress {
    return {
      addressId: address.addressUid,
      city: address.city,
      country: address.countryCd?.code,
      county: address.countyCd?.code,
      latitude: address.latitude,
      longitude: address.longitude,
      state: address.stateCd?.code,
      streetAddress1: address.addressLineOne,
      streetAddress2: address.addressLineTwo,
      type: address.addressTypeCd.code,
      zipCode: readZipCode(address.zipCd),
    };
  }
}

export class CommercialEmailAddressAdapter extends AbstractAdapter {
  transformResponse({ email }: EmailResponse): ProfileEmail {
    const primary = email?.[0];
    if (!primary) throw new Error('no email found');
    return { email: primary.emailAddress, emailUid: primary.emailUid };
  }
}

export class CommercialPhoneNumberAdapter extends AbstractAdapter {
  transformResponse({ phones = [] }: PhoneNumbersResponse): ProfilePhoneNumbers {
    const primary = phones.find((phone) => phone.isPreferredNumber);
    const mobile = phones.find((phone) => !phone.isPreferredNumber);
    if (!primary && !mobile) throw new Error('Phone number data not found');
    return {
      contactUids: { [PhoneType.MOBILE]: mobile?.contactUid, [PhoneType.PRIMARY]: primary?.contactUid },
      numbers: { [PhoneType.MOBILE]: mobile?.number, [PhoneType.PRIMARY]: primary?.number },
    };
  }
}

export class CommercialPreferredNameAdapter extends AbstractAdapter {
  transformResponse({ attrTxt }: PreferredNameResponse): PreferredName {
    return { name: attrTxt };
  }
}
