import {
  type DownloadedFile,
  FileMimeType,
  FileType,
  Gender,
  PatientIdentifierType,
  Relationship,
} from '@models/lib/common';

import { HttpError } from '../../backend/HttpError';
import { makePdf } from '../../files';
import { fullName, type Person } from '../../members';

const RELATIONSHIPS = { child: Relationship.Child, spouse: Relationship.Spouse, subscriber: Relationship.Self };

/** A person as the micro apps know them: under the same id as in the rest of the app. */
export const toPatient = ({ dateOfBirth, firstName, gender, lastName, mbrUid, relationship }: Person) => ({
  birthDate: dateOfBirth,
  gender: gender === 'F' ? Gender.Female : Gender.Male,
  identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: mbrUid }],
  name: { family: lastName, given: [firstName] },
  relationship: { code: RELATIONSHIPS[relationship] },
});

export const pdfFile = (name: string, pdf: Buffer): DownloadedFile => ({
  file: pdf.toString('base64'),
  name: `${name}.pdf`,
  type: FileMimeType.PDF,
});

interface Table {
  name: string;
  title: string;
  owner: Person;
  rows: (number | string)[][];
}

const quote = (cell: number | string) => `"${String(cell).replaceAll('"', '""')}"`;

/** A list as a file, the first row being its header. */
export async function tableFile({ name, owner, rows, title }: Table, mediaType: FileType): Promise<DownloadedFile> {
  if (mediaType === FileType.PDF) {
    return pdfFile(name, await makePdf({ title, lines: [fullName(owner), ...rows.map((row) => row.join(' · '))] }));
  }
  if (mediaType !== FileType.CSV) throw new HttpError(400, `There is no ${mediaType} of this list.`);
  // Spreadsheets take a text for UTF-8 only when it begins with this mark.
  const text = `\uFEFF${rows.map((row) => row.map(quote).join(',')).join('\r\n')}`;
  return { file: Buffer.from(text).toString('base64'), name: `${name}.csv`, type: FileMimeType.CSV };
}
