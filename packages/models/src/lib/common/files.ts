/*
 * Describes files as they are uploaded, downloaded and referred to. Attachments name their type by
 * the short `FileType`, downloads by the full MIME type. Content travels either as bytes or as
 * base64 text, and neither form may be empty in an upload.
 */
import { z } from 'zod';

import { identifierOf } from '../identifier';

export enum FileSizeUnit {
  GB = 'GB',
  KB = 'KB',
  MB = 'MB',
}

export enum FileType {
  CSV = 'csv',
  EXCEL = 'excel',
  JPEG = 'jpeg',
  PDF = 'pdf',
  PNG = 'png',
}

/**
 * `EXCEL` is the newer .xlsx format and `XLS` the older one. `ANY` is a wildcard, yet a schema
 * built on this enum accepts it like the others.
 */
export enum FileMimeType {
  ANY = '*/*',
  CSV = 'text/csv',
  DOC = 'application/msword',
  DOCX = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  EXCEL = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  JPEG = 'image/jpeg',
  OCTET_STREAM = 'application/octet-stream',
  PDF = 'application/pdf',
  PNG = 'image/png',
  TIFF = 'image/tiff',
  TXT = 'text/plain',
  XLS = 'application/vnd.ms-excel',
  ZIP = 'application/zip',
}

export enum FileIdentifierType {
  EncryptedFileId = 'encryptedFileId',
}

/**
 * Both formats run the same check and differ only in the OpenAPI metadata; nothing is decoded. Any
 * view passes, a Node Buffer included, but a bare ArrayBuffer does not, and zero bytes are
 * refused.
 */
const bytesAs = (format: 'base64' | 'binary') =>
  z
    .custom<Uint8Array>((value) => ArrayBuffer.isView(value))
    .refine((value) => value.byteLength > 0, 'Buffer cannot be empty')
    .meta({ openapi: { type: 'string', format } });

export const BinaryFileContentSchema = bytesAs('binary');
export const Base64FileContentSchema = bytesAs('base64');

/** A whole file, as every download answers it. */
export const DownloadedFileSchema = z.object({
  type: z.enum(FileMimeType),
  /** With its extension. */
  name: z.string(),
  /** In base64. */
  file: z.string(),
});
export type DownloadedFile = z.infer<typeof DownloadedFileSchema>;

/** A file that is sent with a request. Its size is the caller's to limit. */
export const FileAttachmentSchema = z.object({
  data: z
    .union([Base64FileContentSchema, z.string().min(1, 'Base64 string cannot be empty')])
    .describe('File content as Buffer or base64 string (for camera images) - max 10MB'),
  title: z.string().min(1, 'File name cannot be empty').describe('Label to display in place of the data'),
  contentType: z.enum(FileType).optional().describe('File type of the attachment content'),
});

export const BinaryFileUploadSchema = z.object({ file: BinaryFileContentSchema.describe('File content as Buffer') });
/**
 * Here `file` is a name in text, unlike the bytes under the same key in the upload schema.
 */
export const FileReferenceSchema = z.object({ file: z.string().min(1, 'Filename is required') });
export const FileIdentifierSchema = identifierOf(FileIdentifierType.EncryptedFileId);
