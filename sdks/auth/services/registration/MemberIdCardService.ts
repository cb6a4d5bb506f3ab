import { AbstractAdapter, AbstractService, type CallServiceOptions } from '@core/service';
import { MultipartForm } from '@platform/http';

import type { AuthServiceContext } from '../AuthServiceContext';
import { UPLOAD_MEMBERID_CARD_IMAGE } from './endpoints';
import type { MemberIdCardResponse } from './wire';

class UploadMemberIdCardImageAdapter extends AbstractAdapter {
  /** The back end expects this name and type whatever the photo's format. */
  transformRequest(uri: string): MultipartForm {
    return new MultipartForm([{ fileName: 'MemberIdCard.png', name: 'image', type: 'image/png', uri }]);
  }

  transformResponse({ firstNm, hcId, lastNm }: MemberIdCardResponse) {
    return { firstName: firstNm, hcid: hcId, lastName: lastNm };
  }
}

/** Reads a member's name and ID from a photo of their card, on either line. */
export class MemberIdCardService extends AbstractService<AuthServiceContext> {
  private readonly uploadMemberIdCardImageAdapter = new UploadMemberIdCardImageAdapter();

  async uploadMemberIdCardImage(
    { imageUri }: { imageUri: string },
    onUploadProgress?: CallServiceOptions['onUploadProgress'],
  ) {
    const adapter = this.uploadMemberIdCardImageAdapter;
    const photo = adapter.transformRequest(imageUri);
    const body = await this.serviceProvider.callService(UPLOAD_MEMBERID_CARD_IMAGE, photo, { onUploadProgress });
    return adapter.transformResponse(body);
  }
}
