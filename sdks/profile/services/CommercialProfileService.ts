import { simpleCache } from '@core/cache';
import { onNotFound } from '@core/errors';
import { type BaseServiceContext, refreshAfter, type ServiceEndpoint, settleWrite } from '@core/service';

import {
  CommercialUpdateCommunicationPreferencesAdapter,
  CommunicationPreferencesAdapter,
} from './adapters/communicationPreferences';
import {
  CommercialAddressAdapter,
  CommercialEmailAddressAdapter,
  CommercialPhoneNumberAdapter,
  CommercialPreferredNameAdapter,
} from './adapters/contact';
import {
  CommercialAddAdditionalInsuranceAdapter,
  CommercialCoordinationOfBenefitsAdapter,
} from './adapters/otherInsurance';
import {
  ADD_ADDITIONAL_INSURANCE,
  GET_COMMUNICATION_PREFERENCES,
  GET_COORDINATION_OF_BENEFITS_DETAILS,
  GET_EMAIL,
  GET_MEDICAL_PROFILE,
  GET_PHONE_NUMBERS,
  GET_PREFERRED_NAME,
  GET_PROFILE_ADDRESS,
  UPDATE_COMMUNICATION_PREFERENCE,
} from './endpoints';
import { ProfileService } from './ProfileService';
import type { AdditionalInsurance, CommunicationPreferences } from './types';

type Adapters = ReturnType<typeof CommercialProfileService.getDefaultAdapters>;

export class CommercialProfileService extends ProfileService<Adapters> {
  static getDefaultAdapters() {
    return {
      addAdditionalInsurance: new CommercialAddAdditionalInsuranceAdapter(),
      addressAdapter: new CommercialAddressAdapter(),
      communicationPreferencesAdapter: new CommunicationPreferencesAdapter(),
      coordinationOfBenefitsAdapter: new CommercialCoordinationOfBenefitsAdapter(),
      emailAddressAdapter: new CommercialEmailAddressAdapter(),
      phoneNumberAdapter: new CommercialPhoneNumberAdapter(),
      preferredNameAdapter: new CommercialPreferredNameAdapter(),
      updateCommunicationPreferencesAdapter: new CommercialUpdateCommunicationPreferencesAdapter(),
    };
  }

  constructor(context: BaseServiceContext, adapters?: Partial<Adapters>) {
    super(context, { ...CommercialProfileService.getDefaultAdapters(), ...adapters });
  }

  @simpleCache
  async getPrimaryEmailWithUid() {
    const answer = await this.callForMember(GET_EMAIL).catch(onNotFound({ email: [] }));
    return this.adapters.emailAddressAdapter.transformResponse(answer);
  }

  async getPrimaryEmail() {
    return (await this.getPrimaryEmailWithUid()).email;
  }

  @simpleCache
  async getPhoneNumbers() {
    return this.adapters.phoneNumberAdapter.transformResponse(await this.callForMember(GET_PHONE_NUMBERS));
  }

  @simpleCache
  async getAddresses() {
    return this.adapters.addressAdapter.transformResponse(await this.callForMember(GET_PROFILE_ADDRESS));
  }

  @simpleCache
  async getPreferredName() {
    return this.adapters.preferredNameAdapter.transformResponse(await this.callForMember(GET_PREFERRED_NAME));
  }

  @simpleCache
  async getCommunicationPreferences() {
    const body = await this.callForMember(GET_COMMUNICATION_PREFERENCES);
    return this.adapters.communicationPreferencesAdapter.transformResponse(body);
  }

  async updateCommunicationPreferences(preferences: CommunicationPreferences) {
    const body = this.adapters.updateCommunicationPreferencesAdapter.transformRequest(preferences);
    await refreshAfter(() => this.callForMember(UPDATE_COMMUNICATION_PREFERENCE, body), 'communicationPreferences');
  }

  async getCoordinationOfBenefitsDetails() {
    const body = await this.callForMember(GET_COORDINATION_OF_BENEFITS_DETAILS);
    return this.adapters.coordinationOfBenefitsAdapter.transformResponse(body);
  }

  async addAdditionalInsurance(insurance: AdditionalInsurance) {
    const body = this.adapters.addAdditionalInsurance.transformRequest(insurance);
    const find = async () => {
      const { cases } = await this.getCoordinationOfBenefitsDetails();
      return insurance.policyId !== undefined && cases.some(({ policyId }) => policyId === insurance.policyId);
    };
    const write = () => this.callForMember<unknown>(ADD_ADDITIONAL_INSURANCE, body);
    await refreshAfter(
      () => settleWrite(write, { find, sent: [ADD_ADDITIONAL_INSURANCE, body] }),
      this.getCoordinationOfBenefitsDetails,
    );
  }

  async getMedicalProfile() {
    const { allergies = [], conditions = [] } = await this.callForMember(GET_MEDICAL_PROFILE);
    return { allergies, conditions };
  }

  private callForMember<TResponse>(endpoint: ServiceEndpoint<TResponse>, body?: object): Promise<TResponse> {
    return this.serviceProvider.callService(endpoint.setParams({ mbrUid: this.mbrUid }), body);
  }
}
