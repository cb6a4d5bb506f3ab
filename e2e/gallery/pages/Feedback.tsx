/*
 * Collects the ways the interface reports an outcome: page and inline alerts, upload attachments,
 * error boundaries and an empty state. Alerts are driven purely by props, and dismissing one calls
 * a no-op. The boundaries need a real failure to show anything, so Broken throws while rendering
 * inside each of them.
 */
import {
  Attachment,
  Button,
  EmptyState,
  InlineAlert,
  InlineBoundary,
  PageAlert,
  ScreenBoundary,
  ScrollViewContentNoPadding,
} from '@ui';

import type { GalleryPageProps } from './types';

const nothing = () => {};

/**
 * Throws during render because React error boundaries catch render errors but not those from event
 * handlers. The never return type still lets it be used as a JSX element.
 */
function Broken(): never {
  throw new Error('A sample failure');
}

export function Feedback({ t }: GalleryPageProps) {
  const body = t('We sent a copy to your message center.', 'Enviamos una copia a su centro de mensajes.');
  // Each boundary wraps its own Broken, since React passes an error to the nearest boundary above
  // it; outside a boundary, the throw would take the rest of the page down too.
  return (
    <>
      <ScrollViewContentNoPadding top>
        {(['info', 'success', 'warning', 'error'] as const).map((type) => (
          <PageAlert
            body={body}
            key={type}
            onDismiss={nothing}
            title={t('Claim received', 'Reclamación recibida')}
            type={type}
          />
        ))}
      </ScrollViewContentNoPadding>
      <PageAlert body={body} type="success" />
      <InlineAlert onDismiss={nothing}>{body}</InlineAlert>
      <InlineAlert type="error">{t("We couldn't save your changes.", 'No pudimos guardar sus cambios.')}</InlineAlert>
      <Attachment label="receipt-march.pdf" onIconPress={nothing} subtitle="182.40 KB" />
      <Attachment label="invoice.jpg" progress={0.4} subtitle="1.20 MB" uploading />
      <Attachment
        errorMessage={t('This file is too large.', 'Este archivo es demasiado grande.')}
        label="scan.png"
        onIconPress={nothing}
        subtitle="31.00 MB"
      />
      <InlineBoundary>
        <Broken />
      </InlineBoundary>
      <ScreenBoundary>
        <Broken />
      </ScreenBoundary>
      <EmptyState
        body={t('Try a longer date range.', 'Pruebe con un período más largo.')}
        title={t('No claims found', 'No se encontraron reclamaciones')}
      >
        <Button inverted small title={t('Clear filters', 'Borrar filtros')} />
      </EmptyState>
    </>
  );
}
