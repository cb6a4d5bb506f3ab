import { announceChange } from '@core/lifecycle';
import { resourceCache } from '@core/sdk/resources';
import { AbstractService, type BaseServiceContext } from '@core/service';

import { ViewableMembersAdapter } from './adapters/ViewableMembersAdapter';
import { GET_VIEWABLE_MEMBERS } from './endpoints';
import type {
  AdditionalInsurance,
  CommunicationPreferences,
  CoordinationOfBenefitsDetails,
  MedicalProfile,
  PreferredName,
  ProfileAddress,
  ProfileEmail,
  ProfilePhoneNumbers,
  ViewableMember,
} from './types';

/** The member's contact data and communication settings. What it gives back is shared, so never change it. */
export abstract class ProfileService<TAdapters = unknown> extends AbstractService {
  constructor(
    context: BaseServiceContext,
    protected readonly adapters: TAdapters,
    private readonly viewableMembersAdapter = new ViewableMembersAdapter(),
  ) {
    super(context);
  }

  override get staleAfter() {
    return {
      communicationPreferences: [this.getCommunicationPreferences],
      contactDetails: [
        this.getPrimaryEmailWithUid,
        this.getPrimaryEmail,
        this.getPhoneNumbers,
        this.getAddresses,
        this.getPreferredName,
      ],
    };
  }

  abstract getAddresses(): Promise<ProfileAddress[]>;
  abstract getCommunicationPreferences(): Promise<CommunicationPreferences>;
  abstract getPrimaryEmail(): Promise<string>;

  // The Tolva line offers none of these.
  abstract addAdditionalInsurance(insurance: AdditionalInsurance): Promise<void>;
  abstract getCoordinationOfBenefitsDetails(): Promise<CoordinationOfBenefitsDetails>;
  abstract getMedicalProfile(): Promise<MedicalProfile>;
  abstract getPhoneNumbers(): Promise<ProfilePhoneNumbers>;
  abstract getPreferredName(): Promise<PreferredName>;
  abstract getPrimaryEmailWithUid(): Promise<ProfileEmail>;
  abstract updateCommunicationPreferences(preferences: CommunicationPreferences): Promise<void>;

  /** Has everything read again that the member can change in the portal. */
  refresh(): void {
    announceChange('communicationPreferences');
    announceChange('contactDetails');
    resourceCache(this.getCoordinationOfBenefitsDetails).clear();
    resourceCache(this.getMedicalProfile).clear();
  }

  async getViewableMembers(): Promise<ViewableMember[]> {
    const body = await this.serviceProvider.callService(GET_VIEWABLE_MEMBERS.setParams({ mbrUid: this.mbrUid }));
    return this.viewableMembersAdapter.transformResponse(body ?? {});
  }
}
