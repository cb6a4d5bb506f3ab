/*
 * Lets a reader open the wellness kit's overlays from buttons: a drawer with a popup above it, a
 * loading indicator and a banner. The overlays are controlled by this page's state, and their
 * callbacks are what hide the drawer and the popup. The loading indicator has no callback here, so
 * a timer ends it.
 */
import {
  BannerAlert,
  BannerAlertMessage,
  BodyCopy,
  BottomDrawer,
  Button,
  ButtonType,
  ModalLoadingIndicator,
  Popup,
} from '@components';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';

type Overlay = 'drawer' | 'loading';

export function Overlays({ t }: GalleryPageProps) {
  // Holds one value, so the drawer and the loading indicator cannot be open together.
  const [open, setOpen] = useState<Overlay>();
  // Kept apart from the open overlay, because the popup has to appear while the drawer stays open
  // beneath it. Both of its buttons reset just this flag.
  const [isAsking, setAsking] = useState(false);
  // Each press stores a new message object. The texts are the same every time, but the new
  // identity still counts as a state change, which lets the banner come back.
  const [message, setMessage] = useState<BannerAlertMessage>();

  // Closes the loading indicator after three seconds. The cleanup cancels the timer when the
  // overlay changes or the page unmounts, so an old timer cannot close something opened later.
  useEffect(() => {
    if (open !== 'loading') return;
    const timer = setTimeout(() => setOpen(undefined), 3000);
    return () => clearTimeout(timer);
  }, [open]);

  const stop = t('Stop the plan', 'Detener el plan');
  return (
    <View style={{ gap: 12 }}>
      <Button
        buttonText={t('Drawer', 'Panel')}
        onPress={() => setOpen('drawer')}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
      <Button
        buttonText={t('Loading', 'Carga')}
        onPress={() => setOpen('loading')}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
      <Button
        buttonText={t('Banner', 'Aviso')}
        onPress={() =>
          setMessage(
            new BannerAlertMessage({
              body: t('You find it in your plan.', 'Lo encontrará en su plan.'),
              title: t('Saved', 'Guardado'),
            }),
          )
        }
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
      <BannerAlert message={message} />
      <BottomDrawer
        body={t('You can start it again at any time.', 'Puede empezarlo de nuevo en cualquier momento.')}
        heading={t('Sleep better', 'Dormir mejor')}
        onClosePressed={() => setOpen(undefined)}
        showTavrin
        showing={open === 'drawer'}
        title={t('Your plan', 'Su plan')}
      >
        <Button buttonText={stop} onPress={() => setAsking(true)} type={ButtonType.SMALL_PRIMARY_ACTIVE} />
      </BottomDrawer>
      <Popup
        body={t('Your progress is kept.', 'Se conserva su progreso.')}
        buttons={[
          { onPress: () => setAsking(false), text: t('Cancel', 'Cancelar'), type: 'secondary' },
          { onPress: () => setAsking(false), text: stop, type: 'primary' },
        ]}
        isVisible={isAsking}
        title={t('Stop this plan?', '¿Detener este plan?')}
      >
        <BodyCopy style={{ textAlign: 'center' }}>{t('Two steps are done.', 'Dos pasos están listos.')}</BodyCopy>
      </Popup>
      <ModalLoadingIndicator isVisible={open === 'loading'} />
    </View>
  );
}
