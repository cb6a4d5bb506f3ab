import { Icon } from '@core/models';
import { Link, type LinkProps } from '@ui';

import { useDocumentsContextOnly } from '../DocumentsContext';

export function PdfLink(props: LinkProps) {
  const { getIconNode } = useDocumentsContextOnly();
  return <Link icon={getIconNode(Icon.PDF)} {...props} />;
}
