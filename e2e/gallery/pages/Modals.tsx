/*
 * Opens each kind of overlay from a row of buttons. The state open holds the name of one overlay
 * or undefined, so at most one of the five in MODALS is visible, and close resets it. A separate
 * flag, isAsking, controls the confirmation popup, which lets it appear while the drawer stays
 * open. The tooltip is independent of both.
 */
import { useState } from 'react';

import {
  BannerAlert,
  Button,
  DisclaimerPopup,
  Drawer,
  InAppBrowser,
  LevelTwoModal,
  NavigationLink,
  Popup,
  SubsectionHeader,
  Text,
  Tooltip,
  useLevelTwoModalContext,
} from '@ui';

import type { GalleryPageProps } from './types';

/**
 * The const assertion turns the names into a union type, so the compiler rejects a misspelled name
 * in the comparisons below. A new entry gets its button automatically but also needs an overlay
 * that checks for it.
 */
const MODALS = ['Drawer', 'Levels', 'Disclaimer', 'Banner', 'Browser'] as const;

/**
 * A component of its own because the hook reads context from LevelTwoModal and so has to run
 * beneath it; calling it in Modals, which renders the modal, would be too high in the tree. From
 * the first level, changeLevel(1) leads to the second entry of levels.
 */
function NextLevel({ label }: { label: string }) {
  const { changeLevel } = useLevelTwoModalContext();
  return <NavigationLink label={label} onPress={() => changeLevel(1)} />;
}

export function Modals({ t }: GalleryPageProps) {
  const [open, setOpen] = useState<(typeof MODALS)[number]>();
  // Kept apart from open: if the question were a value of open, asking it would close the drawer
  // behind it. Cancelling clears only this flag and returns to the drawer.
  const [isAsking, setAsking] = useState(false);
  // Passed to every overlay as its way out, and to the disclaimer for both cancel and continue, so
  // either answer has the same effect here.
  const close = () => setOpen(undefined);
  const [cancel, remove] = [t('Cancel', 'Cancelar'), t('Remove', 'Quitar')];
  const text = t(
    'Dr. Imani Reyes is part of your care team.',
    'La Dra. Imani Reyes forma parte de su equipo de atención.',
  );
  const title = t('Care team', 'Equipo de atención');

  // In the disclaimer, the id partner must match the key of that name in content, and undefined
  // keeps it closed. The ${privacyPolicyLink} marker is in ordinary quotes, so it reaches the
  // popup as literal text.
  return (
    <>
      {MODALS.map((name) => (
        <Button inverted key={name} onPress={() => setOpen(name)} title={name} />
      ))}
      <Tooltip body={text} title={title}>
        {title}
      </Tooltip>
      <Popup
        buttons={[
          { onPress: () => setAsking(false), style: 'cancel', text: cancel },
          {
            // Confirming ends both layers, the popup and the drawer beneath it. Clearing only
            // isAsking would leave the drawer open, as the cancel button does. No doctor is
            // actually removed, so the drawer shows the same content when reopened.
            onPress: () => {
              setAsking(false);
              close();
            },
            text: remove,
          },
        ]}
        message={t('You can add her again later.', 'Puede volver a agregarla más adelante.')}
        onRequestClose={() => setAsking(false)}
        title={t('Remove this doctor?', '¿Quitar a esta doctora?')}
        visible={isAsking}
      />
      <Drawer
        buttons={[
          { onPress: () => setAsking(true), title: remove },
          { inverted: true, onPress: close, title: cancel },
        ]}
        onRequestClose={close}
        title={title}
        visible={open === 'Drawer'}
      >
        <SubsectionHeader compact title={t('Primary care', 'Atención primaria')} />
        <Text style={{ marginTop: 15 }}>{text}</Text>
      </Drawer>
      <LevelTwoModal
        levels={[
          { render: () => <NextLevel label="Imani Reyes" />, title },
          { render: () => <Text>{text}</Text>, title: 'Imani Reyes' },
        ]}
        onRequestClose={close}
        visible={open === 'Levels'}
      />
      <DisclaimerPopup
        content={{
          cancel,
          continue: t('Continue', 'Continuar'),
          partner: {
            body: t('This service is run by a partner.', 'Este servicio lo ofrece un socio.'),
            consentBody: t(
              'I agree to share my name and member ID.',
              'Acepto compartir mi nombre y número de miembro.',
            ),
            privacyNote: t('Read their ${privacyPolicyLink}.', 'Lea su ${privacyPolicyLink}.'),
            privacyPolicyLink: 'https://example.com/privacy',
            privacyPolicyLinkLabel: t('privacy policy', 'política de privacidad'),
            title: t('Before you go', 'Antes de continuar'),
          },
        }}
        disclaimerId={open === 'Disclaimer' ? 'partner' : undefined}
        onCancelPress={close}
        onContinuePress={close}
      />
      <BannerAlert body={text} isVisibleOverride={open === 'Banner'} onDismiss={close} title={t('Saved', 'Guardado')} />
      <InAppBrowser
        onClosePress={close}
        source={{ uri: 'https://www.example.com/care' }}
        visible={open === 'Browser'}
      />
    </>
  );
}
