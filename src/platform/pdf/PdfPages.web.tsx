/*
 * Shows a stored PDF in the browser's own viewer: the file is checked, wrapped in a blob, given an
 * object URL and loaded into an iframe. Nothing is drawn until that URL exists.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { readFile } from '../browser/fileStore';
import type { PdfPagesProps } from './types';

async function readPdf(path: string): Promise<Blob> {
  const file = await readFile(path);
  // The browser's viewer does not tell the page when it fails.
  if (!(await file.slice(0, 1024).text()).includes('%PDF-')) throw new Error('Not a PDF');
  return new Blob([file], { type: 'application/pdf' });
}

export function PdfPages({ path, label = 'PDF', onError }: PdfPagesProps) {
  const [url, setUrl] = useState<string>();
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    const opened = readPdf(path).then((pdf) => URL.createObjectURL(pdf));
    opened.then(setUrl, () => reportError());
    // Waits for the promise, so a URL that is made only after the view has closed is released too.
    // The empty catch covers a failed read, which has already been reported.
    return () => void opened.then((address) => URL.revokeObjectURL(address)).catch(() => {});
  }, [path]);

  if (!url) return null;
  return (
    <iframe
      title={label}
      src={`${url}#toolbar=0&view=FitH`}
      style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
    />
  );
}
