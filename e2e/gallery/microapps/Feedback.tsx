/*
 * Renders two gallery pages: one with alerts, error screens, empty and loading states, the other
 * with dialogs, a bottom sheet and a snackbar. The first is stateless and feeds fixed error
 * objects and a component that throws into the kit's parts. The second opens its dialogs from one
 * shared state value, but drives the sheet through a ref and the snackbar through a function from
 * a hook.
 */
import {
  Alert,
  BottomSheet,
  type BottomSheetHandle,
  Button,
  DefaultLoadingFallback,
  Dialog,
  EmptyState,
  ErrorBoundaryClass,
  type Focusable,
  GoDigitalCard,
  GoDigitalDialog,
  QueryBoundary,
  ScreenError,
  TermsDialog,
  Text,
  TextLink,
  useSnackbar,
} from '@microapps/ui';
import { GoDigitalPreferenceType } from '@models/lib/common';
import { useRef, useState } from 'react';

import type { GalleryPageProps } from '../pages/types';
import { Row } from './MicroappKit';

/**
 * Throws while rendering, which is what makes React hand the error to the nearest boundary; an
 * error from an event handler would not get there. Use it only inside a boundary, as an uncaught
 * render error unmounts the whole tree. The return type never still lets it be used as a JSX
 * element.
 */
function Broken(): never {
  throw new Error('');
}

const nothing = () => {};
/**
 * Holds a status but no retryable flag, unlike finalError below, so the kit has to judge from the
 * status whether trying again makes sense.
 */
const serverError = { data: { httpStatus: 503 }, message: '' };
/**
 * Says outright that a retry is pointless. The page still passes onRetry with it, so any
 * difference in what the screen offers comes from the error and not from the props.
 */
const finalError = { data: { httpStatus: 400, retryable: false }, message: '' };

/**
 * The two Broken elements sit in separate boundaries, so each failure is caught on its own and the
 * samples above them stay on the screen.
 */
export const Feedback = ({ t }: GalleryPageProps) => (
  <>
    <Alert onClose={nothing}>
      <Text>
        {t('Your documents have moved. ', 'Sus documentos se han mudado. ')}
        <TextLink label={t('See the new place', 'Ver el nuevo lugar')} />
      </Text>
    </Alert>
    <Alert type="success">{t('Your card is on its way.', 'Su tarjeta está en camino.')}</Alert>
    <Alert buttons={[{ label: t('Renew', 'Renovar') }]} type="urgent">
      {t('Your cover ends on March 31.', 'Su cobertura termina el 31 de marzo.')}
    </Alert>
    <Alert error={serverError} onRetry={nothing} type="error" />
    <ScreenError error={{ code: 'NETWORK_ERROR' }} onRetry={nothing} testID="offline" />
    <ScreenError error={finalError} onRetry={nothing} testID="final" />
    <EmptyState
      button={{ label: t('Clear the filters', 'Borrar los filtros') }}
      icon="search"
      message={t('Try another period.', 'Pruebe con otro período.')}
      title={t('No claims found', 'No hay reclamos')}
    />
    <DefaultLoadingFallback variant="screen" />
    <ErrorBoundaryClass onError={nothing}>
      <Broken />
    </ErrorBoundaryClass>
    <QueryBoundary onError={nothing}>
      <Broken />
    </QueryBoundary>
  </>
);

export function Overlays({ t }: GalleryPageProps) {
  // Names the dialog that is showing: 'dialog', 'terms' or 'digital'. One value for three dialogs
  // means that two can't be visible together, and the empty string matches none of them.
  const [open, setOpen] = useState('');
  // The sheet is opened and closed by calls on this handle instead of by the open state. It is
  // null until the sheet has mounted, hence the optional calls.
  const sheet = useRef<BottomSheetHandle>(null);
  // Attached to the Download button and also passed to the snackbar as restoreFocusRef, so that
  // the focus has a place to return to when the message goes.
  const download = useRef<Focusable>(null);
  const showSnackbar = useSnackbar();
  const close = () => setOpen('');
  // TypeScript sees the pairs as string arrays of unknown length, so the empty defaults keep both
  // parts typed as strings. The order matters further down: terms[4] is the fifth pair, 'Premium'
  // or 'Prima', and is the term to highlight. Putting a pair before it would highlight another
  // one.
  const terms = [
    ['Coinsurance', 'Coseguro'],
    ['Copay', 'Copago'],
    ['Deductible', 'Deducible'],
    ['Network', 'Red'],
    ['Premium', 'Prima'],
    ['Provider', 'Proveedor'],
  ].map(([english = '', spanish = '']) => ({
    description: t(
      'A part of what care costs, explained in two or three plain sentences that anyone can follow without a dictionary.',
      'Una parte de lo que cuesta la atención, explicada en dos o tres frases sencillas que se entienden sin diccionario.',
    ),
    name: t(english, spanish),
  }));

  // The dialogs stay mounted and are switched by visible alone. The long, repeated description
  // gives the terms dialog six entries of several lines each.
  return (
    <>
      <Row>
        <Button label={t('Dialog', 'Diálogo')} onPress={() => setOpen('dialog')} />
        <Button label={t('Terms', 'Términos')} onPress={() => setOpen('terms')} />
        <Button label={t('Sheet', 'Panel')} onPress={() => sheet.current?.open()} />
        <Button
          label={t('Download', 'Descargar')}
          onPress={() =>
            showSnackbar({
              actions: [{ label: t('Retry', 'Reintentar'), onPress: nothing }],
              message: t('The download failed.', 'La descarga falló.'),
              restoreFocusRef: download,
            })
          }
          ref={download}
        />
      </Row>
      <GoDigitalCard onPress={() => setOpen('digital')} testID="digital" />
      <Dialog
        actions={[
          { label: t('Keep it', 'Conservarla'), onPress: close },
          { label: t('Remove', 'Quitar'), onPress: close },
        ]}
        icon="member-id-card"
        onDismiss={close}
        title={t('Remove this card?', '¿Quitar esta tarjeta?')}
        visible={open === 'dialog'}
      >
        {t('You can save it again at any time.', 'Puede volver a guardarla en cualquier momento.')}
      </Dialog>
      <TermsDialog
        content={{ closeButton: t('Close', 'Cerrar'), title: t('Terms', 'Términos') }}
        highlightTermName={terms[4]?.name}
        onDismiss={close}
        terms={terms}
        testID="terms"
        visible={open === 'terms'}
      />
      <GoDigitalDialog
        emailAvailable={false}
        onAccept={async () => {}}
        onDismiss={close}
        preferences={[GoDigitalPreferenceType.Eob, GoDigitalPreferenceType.IdCard]}
        visible={open === 'digital'}
      />
      <BottomSheet
        actions={[{ label: t('Understood', 'Entendido'), onPress: () => sheet.current?.close() }]}
        ref={sheet}
        snapPoints={['50%', '90%']}
        testID="sheet"
        title={t('Your statement', 'Su estado de cuenta')}
      >
        <Text>{t('It is not a bill.', 'No es una factura.')}</Text>
      </BottomSheet>
    </>
  );
}
