import { InlineAlert } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

/** Tells a representative why a button can't be pressed. A member never sees it. */
export function RepresentativeNotice() {
  const { content, state } = useProviderFinderContextOnly();
  return state.memberContext.emulation ? <InlineAlert>{content.representativeNotice.text}</InlineAlert> : null;
}
