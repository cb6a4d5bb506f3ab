import { Icon } from '@core/models';
import { Link, type LinkProps } from '@ui';

import { useDocumentsContextOnly } from '../DocumentsContext';

/** A link that leads to another screen or drawer. */
export function ArrowLink(props: LinkProps) {
  const { getIconNode } = useDocumentsContextOnly();
  return <Link icon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)} iconEnd {...props} />;
}
