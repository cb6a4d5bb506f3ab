/*
 * Maps a commercial care team from the wire to the app's record, with one `toMember` for the
 * member's own entries and those under `pcp`. A list that is absent stays absent.
 */
import { AbstractAdapter } from '@core/service';

import type { CareTeamMember, CareTeamRecord } from '../types';
import type { CareTeamResponse, WireCareTeamMember } from '../wire';

/**
 * An empty nickname becomes undefined, so readers have one case for "no name" and not two. Missing
 * type codes become an empty list, as `CareTeamMember` requires one.
 */
const toMember = ({ address, ...member }: WireCareTeamMember): CareTeamMember => ({
  address: address && {
    addressId: address.addressId,
    city: address.city,
    state: address.stateCd?.code,
    streetAddress1: address.addressLineOne,
    zipCode: address.zipCd,
  },
  fullName: member.providerDisplayNm,
  healthSystem: member.healthSystem,
  nickName: member.nickName || undefined,
  phone: member.phone,
  providerId: member.providerId,
  specialty: member.specialtyNm,
  type: member.memberType,
  typeCodes: member.providerTypeCodes ?? [],
});

export class CommercialCareTeamAdapter extends AbstractAdapter {
  /**
   * An empty `careTeam` list is truthy and passes the check, so a member who has added nobody gets
   * an empty team and no error.
   */
  transformResponse({ careTeam, pcp }: CareTeamResponse): CareTeamRecord {
    // Either may be missing. Without both it is no answer, and must not pass for an empty team.
    if (!careTeam && !pcp) throw new Error('The answer holds no care team');
    return {
      careTeam: careTeam?.map(toMember),
      pcp: pcp && { hasPCPFeature: pcp.hasPCPFeature, providers: pcp.providers?.map(toMember) },
    };
  }
}
