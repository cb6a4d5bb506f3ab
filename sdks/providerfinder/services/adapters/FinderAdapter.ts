/*
 * Gathers the request parts that the finder's adapters build alike: locale, member id, distance,
 * coordinates and place, read from the service context and the caller's criteria. Subclasses call
 * these helpers from transformRequest, which keeps the fallbacks in one place.
 */
import { getMbrUid } from '@core/models';
import { AbstractAdapter } from '@core/service';

import { setMemberUid } from '../../utils/address';
import type { ProviderFinderServiceContext } from '../ProviderFinderServiceContext';
import type { MemberCriteria, SearchLocation } from '../types';

/**
 * Tests against undefined rather than truthiness, so a coordinate of 0 is sent as '0'.
 */
const toText = (number: number | undefined) => (number === undefined ? undefined : String(number));

/** What the adapters of the finder share. */
export abstract class FinderAdapter extends AbstractAdapter<ProviderFinderServiceContext> {
  protected get locale(): string {
    return `${this.context.language.toLowerCase()}_US`;
  }

  /** The member who signed in. */
  protected get primaryId(): string {
    return getMbrUid(this.context.state.memberContext);
  }

  /**
   * mbrUid comes after the spread, so the result of setMemberUid replaces the one in the criteria;
   * missing criteria give an object with mbrUid alone.
   */
  protected withMember<T extends MemberCriteria>(criteria: T | undefined): Partial<T> & { mbrUid: string } {
    return { ...criteria, mbrUid: setMemberUid(this.primaryId, criteria?.mbrUid) } as Partial<T> & { mbrUid: string };
  }

  /**
   * An explicit distance of 0 is kept, because ?? skips just null and undefined.
   */
  protected distanceOf(location: SearchLocation | undefined): number {
    return location?.distance ?? this.context.defaultSearchDistance;
  }

  /** The back end takes coordinates as texts. */
  protected coordinatesOf(location: Pick<SearchLocation, 'latitude' | 'longitude'> | undefined) {
    return { latitude: toText(location?.latitude), longitude: toText(location?.longitude) };
  }

  /** Where to search, and how far around. */
  protected placeOf(location: SearchLocation | undefined) {
    return {
      city: location?.city,
      distance: this.distanceOf(location),
      ...this.coordinatesOf(location),
      postalCode: location?.zipCode,
      state: location?.state,
    };
  }
}
