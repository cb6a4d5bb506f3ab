import type { PickedFile } from '@core/files';
import { formatDate } from '@core/format';
import { Claims, MimeType } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { MultipartForm } from '@platform/http';

import type {
  HealthScreeningRequest,
  OnlineClaimFormValues,
  SubmitClaimFilesRequest,
  SupplementalClaimRequest,
  SupplementalMemberInfo,
} from '../types';
import type { PatientDto } from '../wire/draft';
import { toMemberInfo, toPatientDto } from './memberInfo';

/** One part for each file, then the details as JSON text. */
function uploadForm(files: PickedFile[], name: 'claimDetails' | 'memberDetails', details: object): MultipartForm {
  const fileParts = files.map(({ fileCopyUri: uri, name: fileName, type = MimeType.ANY }) => {
    if (!uri) throw new Error('file uri is missing');
    return { name: 'memberFiles', fileName, type, uri };
  });
  return new MultipartForm([...fileParts, { name, value: JSON.stringify(details) }]);
}

const toSupplementalPatient = (patient: SupplementalMemberInfo): PatientDto => ({
  patientDob: formatDate(patient.dateOfBirth),
  patientFirstName: patient.firstName ?? '',
  patientGender: patient.gender ?? '',
  patientLastName: patient.lastName ?? '',
  patientMbrUid: patient.memberId ?? '',
});

export class CommercialSubmitClaimFileAdapter extends AbstractAdapter {
  transformRequest({
    documentType,
    durableMedicalEquipmentType,
    files,
    isNewborn,
    memberDetails,
  }: SubmitClaimFilesRequest) {
    return uploadForm(files, 'memberDetails', {
      documentType,
      dmeType: durableMedicalEquipmentType,
      newbornIndicator: isNewborn,
      ...toPatientDto(memberDetails),
    });
  }
}

export class CommercialSubmitClaimAdapter extends AbstractAdapter {
  transformRequest(claim: OnlineClaimFormValues, files: PickedFile[]) {
    const patient = claim.memberId ? claim.memberDetails?.members[claim.memberId] : undefined;
    return uploadForm(files, 'claimDetails', {
      country: claim.country,
      dateOfService: claim.dateOfService,
      documentType: claim.testKitFlow ? Claims.OnlineClaimType.COVID : Claims.OnlineClaimType.MEDICAL,
      flow: claim.flow,
      injuryIndicator: claim.injuryIndicator,
      memberInfo: toMemberInfo(patient, claim),
      providerName: claim.providerName,
      providerTaxId: claim.providerTaxId,
    });
  }
}

export class CommercialSubmitSupplementalClaimAdapter extends AbstractAdapter {
  transformRequest({ files, memberInfo, ...claim }: SupplementalClaimRequest) {
    return uploadForm(files, 'claimDetails', { ...claim, memberInfo: toSupplementalPatient(memberInfo) });
  }
}

export class CommercialSubmitSupplementalHealthScreeningAdapter extends AbstractAdapter {
  transformRequest({ dateOfTest, files, memberInfo, providerName, typeOfTest }: HealthScreeningRequest) {
    return uploadForm(files, 'claimDetails', {
      dateOfTest,
      memberInfo: toSupplementalPatient(memberInfo),
      providerName,
      typeOfTest,
    });
  }
}
