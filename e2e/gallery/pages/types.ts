import type { ComponentType } from 'react';

export interface GalleryPageProps {
  /** Picks the sample text of the gallery's language. */
  t: (english: string, spanish: string) => string;
}

export type GalleryPage = ComponentType<GalleryPageProps>;
