import { ProviderFinder } from '@core/models';

import type { WireProvider, WireProviderDetail } from '../services/wire';

const { NetworkStatusCodes, ProviderAvatarImageName, ProviderCategoryCode, ProviderTypeCode } = ProviderFinder;

/** A family doctor. */
export const mockProvider: WireProvider = {
  avatar: ProviderAvatarImageName.FEMALE,
  categoryCode: ProviderCategoryCode.INDIVIDUAL_PROVIDER,
  gender: 'Female',
  id: 'provider-1',
  location: {
    address: {
      addressId: 'address-1',
      addressOne: '1200 Wellness Way',
      city: 'Sacramento',
      distance: '1.24',
      latitude: '38.586',
      longitude: '-121.483',
      officeHours: ['M 08:00 am to 05:00 pm', 'Tu 08:00 am to 05:00 pm'],
      phone: '8005550161',
      postalCode: '95814',
      state: 'CA',
    },
    languages: ['English', 'Spanish'],
    npiIds: ['1629384750'],
  },
  networkStatus: { coverages: ['MEDICAL'], status: NetworkStatusCodes.TP_INNETWORK },
  pcpIds: ['P1'],
  pdtKey: 'key-1',
  providerName: 'PRIYA RAMAN',
  reviewRatings: [{ name: 'Reviews', pdtStrKey: 'rating-1', starRating: '4.5', totalReviews: 12 }],
  specialty: {
    specialtyCategories: ['25'],
    taxonomies: [{ code: '207Q00000X', name: 'Family Medicine', typeCodes: [ProviderTypeCode.DOCTOR_PROFESSIONAL] }],
  },
  titleList: ['MD'],
  typeCodes: [ProviderTypeCode.DOCTOR_PROFESSIONAL],
  visibilityRule: { showNpi: true, showPricingTab: true },
};

export const mockProviderDetail: WireProviderDetail = { ...mockProvider, education: ['CA State University'] };
