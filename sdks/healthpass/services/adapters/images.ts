/*
 * Adapts photo downloads and uploads for two service lines whose answers differ in form. The
 * abstract classes fix the result that both lines must give, a data URL or an UploadResult keyed
 * by side, and the upload base class also builds the one multipart form they share.
 */
import { readBlobAsDataUrl } from '@core/files';
import { toImageDataUrl } from '@core/format';
import { MimeType } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { getStringProp } from '@core/utils';
import { MultipartForm } from '@platform/http';

import type { UploadResult } from '../types';
import type { ImageResponse, UploadResponse } from '../wire';

export abstract class GetHealthPassImageAdapter extends AbstractAdapter {
  abstract transformResponse(body: ImageResponse): Promise<string | undefined>;
}

export class CommercialGetHealthPassImageAdapter extends GetHealthPassImageAdapter {
  async transformResponse(body: ImageResponse) {
    // A Blob has a size and the JSON form doesn't, so this check both narrows the type and rejects
    // a JSON answer.
    if (!('size' in body)) throw new Error('The answer is no picture');
    return readBlobAsDataUrl(body);
  }
}

export class TolvaGetHealthPassImageAdapter extends GetHealthPassImageAdapter {
  async transformResponse(body: ImageResponse) {
    const imageUrl = getStringProp(body, 'imageUrl');
    // A missing URL means that there is no photo, which is not a failure.
    return imageUrl ? toImageDataUrl(imageUrl) : undefined;
  }
}

export abstract class UploadHealthPassImageAdapter extends AbstractAdapter {
  transformRequest(imageUri: string) {
    return new MultipartForm([{ fileName: 'CovidPass.jpeg', name: 'image', type: MimeType.JPEG, uri: imageUri }]);
  }

  abstract transformResponse(body: UploadResponse): UploadResult;
}

export class CommercialUploadHealthPassImageAdapter extends UploadHealthPassImageAdapter {
  transformResponse({ back, front }: UploadResponse): UploadResult {
    return {
      back: { uploadMessage: back?.message, uploadStatus: back?.upload },
      front: { uploadMessage: front?.message, uploadStatus: front?.upload },
    };
  }
}

export class TolvaUploadHealthPassImageAdapter extends UploadHealthPassImageAdapter {
  transformResponse({ message }: UploadResponse): UploadResult {
    if (!message) throw new Error('The upload was not confirmed');
    // The side is read from the message text: one containing "back" fills only the back, and any
    // other fills only the front.
    return { [message.includes('back') ? 'back' : 'front']: { uploadMessage: message, uploadStatus: true } };
  }
}
