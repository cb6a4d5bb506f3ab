import { Link, type LinkProps } from '@ui';

import { useAuthContextOnly } from '../AuthContext';

/** A link on a line of its own, which keeps clear of its neighbours when large text makes it wrap. */
export function FormLink(props: Omit<LinkProps, 'styles'>) {
  const { styles } = useAuthContextOnly();
  return <Link {...props} styles={{ container: styles.formScreen.link }} />;
}
