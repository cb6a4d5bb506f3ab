export enum MimeType {
  ANY = '*/*',
  CSV = 'text/csv',
  DOC = 'application/msword',
  DOCX = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  JPEG = 'image/jpeg',
  PDF = 'application/pdf',
  PNG = 'image/png',
  TIFF = 'image/tiff',
  TXT = 'text/plain',
  XLS = 'application/vnd.ms-excel',
  XLSX = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ZIP = 'application/zip',
}

export enum EncodingType {
  ASCII = 'ascii',
  BASE64 = 'base64',
  UNICODE = 'unicode',
  UTF8 = 'utf8',
}
