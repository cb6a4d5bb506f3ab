/*
 * Shows the dismissible reuse alert while the hook asks for it, with the year filled into the
 * description, and otherwise renders nothing.
 */
import { formatLabel } from '@core/format';
import { PageAlert } from '@ui';

import { useFlexCardReuse } from './useFlexCardReuse';

export function FlexCardReuse() {
  const { content, isShown, onFlexAlertDismiss, yearToDisplay } = useFlexCardReuse();
  if (!isShown) return null;
  return (
    <PageAlert
      body={formatLabel(content.description, { year: yearToDisplay })}
      onDismiss={onFlexAlertDismiss}
      title={content.title}
      type="info"
    />
  );
}
