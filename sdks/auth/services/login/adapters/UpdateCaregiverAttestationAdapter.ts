import { AbstractAdapter } from '@core/service';

export interface CaregiverAttestationRequest {
  isCaregiverAttested: boolean;
}

export abstract class UpdateCaregiverAttestationAdapter extends AbstractAdapter {
  abstract transformRequest(request: CaregiverAttestationRequest): object;
}

export class CommercialUpdateCaregiverAttestationAdapter extends UpdateCaregiverAttestationAdapter {
  transformRequest(): never {
    throw new Error('Method not implemented.');
  }
}

export class TolvaUpdateCaregiverAttestationAdapter extends UpdateCaregiverAttestationAdapter {
  transformRequest({ isCaregiverAttested }: CaregiverAttestationRequest) {
    return { attestedIsCaregiver: isCaregiverAttested };
  }
}
