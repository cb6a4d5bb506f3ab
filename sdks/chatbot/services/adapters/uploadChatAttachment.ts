/*
 * Builds the multipart form for a chat attachment and reads the document number from the answer.
 * Both directions throw instead of returning something partial: the request without a local copy
 * of the file, the response without a `dcn`.
 */
import { AbstractAdapter } from '@core/service';
import { MultipartForm } from '@platform/http';

import type { PendingAttachment } from '../types';
import type { UploadAttachmentResponse } from '../wire';

export interface UploadRequest {
  conversationId: string;
  file: PendingAttachment;
}

export class CommercialUploadChatAttachmentAdapter extends AbstractAdapter {
  transformRequest({ conversationId, file }: UploadRequest): MultipartForm {
    const { fileCopyUri: uri, name, type } = file;
    if (!uri) throw new Error('file uri is not available');
    // The conversation id is sent under two names, so both must change together.
    const fileMetaData = { conversationId, chatSessionID: conversationId, LOB: 'MBR_COMM' };
    return new MultipartForm([
      { name: 'fileMetaData', value: JSON.stringify(fileMetaData) },
      { fileName: name, name: 'files', type: type ?? '', uri },
    ]);
  }

  transformResponse(answer: UploadAttachmentResponse | string) {
    // The answer may arrive as JSON text or already parsed; malformed text makes `JSON.parse`
    // throw.
    const parsed = typeof answer === 'string' ? (JSON.parse(answer) as UploadAttachmentResponse) : answer;
    if (!parsed.dcn) throw new Error('Failed to uploadChatAttachment');
    return { documentNumber: parsed.dcn, name: parsed.fileName };
  }
}
