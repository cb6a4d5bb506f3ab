import { Icon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';

import { Link } from '../../unmaskable';
import type { LinkProps } from './Link';

function linkWith(icon: Icon, iconEnd: boolean) {
  return function IconLink(props: LinkProps & { unmask?: boolean }) {
    return <Link icon={useUnknownSdkContext().getIconNode(icon)} iconEnd={iconEnd} {...props} />;
  };
}

/** Leads to another screen or a drawer. */
export const ArrowLink = linkWith(Icon.CHEVRON_RIGHT_ROUND, true);
/** Leads to a page outside the app. */
export const ExternalLink = linkWith(Icon.EXTERNAL_LINK, true);
/** Opens a document. */
export const PdfLink = linkWith(Icon.PDF, false);
