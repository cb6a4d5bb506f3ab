/*
 * Puts together the landing screen: it loads the pass, tracks the view and places the toggle,
 * card, records link and note in a scroll view. Feature switches decide on the toggle, the link
 * and everything to do with adding photos. Photo requests from the card and from the first-visit
 * drawer both end in addPhoto, which drives the mounted capture flow through a ref.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl, HealthPass } from '@core/models';
import { InlineAlert, Link, LoadingIndicator, NavigationLink, ScrollView, Text } from '@ui';

import { CapturePhotoFlow, type CapturePhotoFlowHandle } from '../../components/Capture/CapturePhotoFlow';
import { HealthPassFeatures } from '../../contract';
import { useHealthPassContext } from '../../HealthPassContext';
import { useHealthPass } from '../../hooks/useHealthPass';
import { HEALTH_PASS_TAGS } from '../../tags';
import { CovidHealthPass } from './CovidHealthPass';
import { FirstVisitDrawer } from './FirstVisitDrawer';
import { UserToggle } from './UserToggle';

export function HealthPassLanding() {
  const {
    content: { healthPassLanding: content },
    features,
    metrics,
    navigationHandler,
    styles: { healthPassLanding: styles },
  } = useHealthPassContext();
  const { hasLoadFailed, healthPass, isLoading, refresh } = useHealthPass();
  const captureFlow = useRef<CapturePhotoFlowHandle>(null);
  useAnalyticsOnFocus({ tag: HEALTH_PASS_TAGS.STATES.VIEW_LANDING });

  // The capture flow is mounted only with self-reporting on. Until then the ref is null and the
  // optional call does nothing.
  const addPhoto = (face: HealthPass.CardFace) => captureFlow.current?.startPhotoCaptureFlow(face);
  const openHealthRecords = () => {
    metrics.trackAction(HEALTH_PASS_TAGS.ACTIONS.LANDING_MHR_LINK);
    navigationHandler.linkTo({ action: AppUrl.MY_HEALTH_RECORDS });
  };
  // Both must hold, or the link would lead to a place the host cannot open.
  const hasHealthRecords =
    features.isEnabled(HealthPassFeatures.MY_HEALTH_RECORDS) && navigationHandler.canLinkTo(AppUrl.MY_HEALTH_RECORDS);

  function renderPass() {
    // Asks for a missing pass too, so that a reload does not replace a visible card with a
    // spinner.
    if (isLoading && !healthPass) return <LoadingIndicator size="large" style={styles.loading} />;
    // No failure and no pass is a valid outcome, which the card shows as having no doses.
    if (!hasLoadFailed) return <CovidHealthPass healthPass={healthPass} onAddPhoto={addPhoto} />;
    return (
      <InlineAlert accessibleChildren type="error">
        <Text h5>{content.errorTitle}</Text>
        <Link label={content.tryAgain} onPress={refresh} />
      </InlineAlert>
    );
  }

  // The drawer is told that loading is done only when it also succeeded; otherwise it could take a
  // pass that failed to load for one without photos.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {features.isEnabled(HealthPassFeatures.HEALTHPASS_DEPENDENTS) && <UserToggle />}
        {renderPass()}
        {hasHealthRecords && <NavigationLink label={content.healthRecords} onPress={openHealthRecords} />}
        <Text caption style={styles.muted}>
          {content.note}
        </Text>
      </ScrollView>
      {features.isEnabled(HealthPassFeatures.HEALTHPASS_SELF_REPORT) && (
        <>
          <FirstVisitDrawer
            healthPass={healthPass}
            isLoaded={!isLoading && !hasLoadFailed}
            onAddPhotosPress={() => addPhoto(HealthPass.CardFace.FRONT)}
          />
          <CapturePhotoFlow ref={captureFlow} />
        </>
      )}
    </View>
  );
}
