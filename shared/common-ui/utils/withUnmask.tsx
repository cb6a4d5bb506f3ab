import type { ComponentType } from 'react';

import { ReplayPrivacy } from '@platform/vendors/ReplayPrivacy';

/** Adds the `unmask` prop. Session replay masks everything unless a screen marks it as holding no personal data. */
export function withUnmask<Props extends object>(Base: ComponentType<Props>, name: string) {
  function Unmaskable({ unmask, ...props }: Props & { unmask?: boolean }) {
    const element = <Base {...(props as Props)} />;
    return unmask ? <ReplayPrivacy privacy="unmask">{element}</ReplayPrivacy> : element;
  }
  Unmaskable.displayName = `Quantum${name}`;
  return Unmaskable;
}
