/*
 * Reads and saves how a member gets tax forms, by post or by email, through the communication
 * preferences of the profile. Both directions use the same lookup of the preference and the same
 * folding of contact codes into two choices, so what is saved is read back as the same choice.
 */
import { findMailingAddress } from '@core/format';
import { Profile } from '@core/models';
import type { CommunicationPreferences, ProfileService } from '@sdks/profile/contract';

const { ADDRESS, EMAIL, MAIL } = Profile.ContactPointSystem;

export type Delivery = typeof ADDRESS | typeof EMAIL;

// Tax forms are delivered like statements.
const findPreference = ({ preferences }: CommunicationPreferences) =>
  preferences.find(({ preference }) => preference.type === Profile.PreferenceType.STATEMENTS);

// The profile has two codes for postal mail.
function deliveryOf(code: Profile.ContactPointSystem | undefined): Delivery | undefined {
  if (code === ADDRESS || code === MAIL) return ADDRESS;
  return code === EMAIL ? EMAIL : undefined;
}

export function getDelivery(preferences: CommunicationPreferences): Delivery | undefined {
  // Gives undefined when the preference is missing, no method is selected, or the selected one is
  // neither post nor email.
  return deliveryOf(findPreference(preferences)?.contactMethods.find(({ selected }) => selected)?.code);
}

async function getContactId(profileService: ProfileService, delivery: Delivery): Promise<string | undefined> {
  if (delivery === EMAIL) return (await profileService.getPrimaryEmailWithUid()).emailUid;
  return findMailingAddress(await profileService.getAddresses())?.addressId;
}

export async function saveDelivery(profileService: ProfileService, delivery: Delivery): Promise<void> {
  const [preferences, id] = await Promise.all([
    profileService.getCommunicationPreferences(),
    getContactId(profileService, delivery),
  ]);
  const item = findPreference(preferences);
  // Checked before anything is written: a member without an address or email id, or without a
  // matching contact method, gets an error and keeps the old preference.
  if (!id || !item?.contactMethods.some(({ code }) => deliveryOf(code) === delivery)) {
    throw new Error(`The profile offers no delivery by ${delivery}`);
  }

  const contactMethods = item.contactMethods.map((method) => {
    // Compares the folded codes, so a method coded MAIL is selected when the delivery is ADDRESS.
    // Methods that don't match lose both their selection and their id.
    const selected = deliveryOf(method.code) === delivery;
    return { ...method, id: selected ? id : undefined, selected };
  });
  await profileService.updateCommunicationPreferences({ preferences: [{ ...item, contactMethods }] });
}
