import { isSameContent, simpleCache } from '@core/cache';
import { AppEvent, eventBus } from '@core/events';
import { EmailType, type MemberProfile } from '@core/models';
import { type BaseServiceContext, notImplemented } from '@core/service';
import { consoleLog } from '@core/utils';
import { GET_LOGIN_PROFILE, transformAddresses } from '@sdks/auth/contract';

import { CommunicationPreferencesAdapter } from './adapters/communicationPreferences';
import { GET_COMMUNICATION_PREFERENCES } from './endpoints';
import { ProfileService } from './ProfileService';
import type { ProfileAddress } from './types';

type Adapters = ReturnType<typeof TolvaProfileService.getDefaultAdapters>;

/** Fails at the call itself, so that a caller who does not wait for the result still hears of it. */
function refuse(): never {
  throw new Error('Method not implemented.');
}

/** This line's login already carries the addresses and the e-mail address. */
export class TolvaProfileService extends ProfileService<Adapters> {
  static getDefaultAdapters() {
    return { communicationPreferencesAdapter: new CommunicationPreferencesAdapter() };
  }

  constructor(context: BaseServiceContext, adapters?: Partial<Adapters>) {
    super(context, { ...TolvaProfileService.getDefaultAdapters(), ...adapters });
  }

  private get profile() {
    return this.context.state?.memberContext?.profile;
  }

  @simpleCache
  async getAddresses(): Promise<ProfileAddress[]> {
    return Object.entries(this.profile?.addresses ?? {}).map(([type, address]) => ({ ...address, type }));
  }

  async getPrimaryEmail() {
    const email = this.profile?.emailAddress?.[EmailType.SECURITY];
    if (!email) throw new Error('Tolva member email not found -- this is required');
    return email;
  }

  @simpleCache
  async getCommunicationPreferences() {
    const body = await this.serviceProvider.callService(GET_COMMUNICATION_PREFERENCES.setParams({}));
    return this.adapters.communicationPreferencesAdapter.transformResponse(body);
  }

  override refresh(): void {
    super.refresh();
    void this.followPortal();
  }

  /** Members move and choose their primary doctor in the portal, while the app goes by what the login said. */
  private async followPortal(): Promise<void> {
    try {
      const { addresses, primaryCareProvider } = await this.serviceProvider.callService(GET_LOGIN_PROFILE);
      // Nobody gives up a home or a doctor without another, so an answer that names none is not to be trusted.
      const changes: Partial<MemberProfile> = {
        ...(addresses && { addresses: transformAddresses(addresses) }),
        ...(primaryCareProvider?.name && { primaryCareProvider }),
      };
      if (isSameContent({ ...this.profile, ...changes }, { ...this.profile })) return;
      eventBus.emit(AppEvent.PROFILE_UPDATE, changes);
    } catch (error) {
      consoleLog.warn('Could not read the profile again', error);
    }
  }

  addAdditionalInsurance = notImplemented;
  getPhoneNumbers = notImplemented;
  getPreferredName = notImplemented;
  getPrimaryEmailWithUid = notImplemented;

  getCoordinationOfBenefitsDetails = refuse;
  getMedicalProfile = refuse;
  updateCommunicationPreferences = refuse;
}
