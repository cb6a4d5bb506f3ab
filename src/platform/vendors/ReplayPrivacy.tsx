import type { ReactNode } from 'react';

interface ReplayPrivacyProps {
  privacy: 'mask' | 'unmask';
  children?: ReactNode;
}

/** Marks what session replay may record. The local implementation records no pictures, so it has nothing to mask. */
export function ReplayPrivacy({ children }: ReplayPrivacyProps) {
  return children;
}
