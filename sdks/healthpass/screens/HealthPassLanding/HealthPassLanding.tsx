/*
 * Draws the health pass screen from what useHealthPassLanding returns: family toggle, pass, health
 * records link and note. With self-reporting on, the first-visit drawer and the capture flow are
 * mounted beside the scroll view, and the drawer's photo button starts that flow at the front
 * face.
 */
import { View } from 'react-native';

import { HealthPass } from '@core/models';
import { InlineAlert, Link, LoadingIndicator, NavigationLink, ScrollView, Text } from '@ui';

import { CapturePhotoFlow } from '../../components/Capture/CapturePhotoFlow';
import { CovidHealthPass } from './CovidHealthPass';
import { FirstVisitDrawer } from './FirstVisitDrawer';
import { useHealthPassLanding } from './useHealthPassLanding';
import { UserToggle } from './UserToggle';

export function HealthPassLanding() {
  const {
    addPhoto,
    captureFlow,
    content,
    hasDependents,
    hasLoadFailed,
    healthPass,
    isLoading,
    onHealthRecordsPress,
    refresh,
    selfReportEnabled,
    styles,
  } = useHealthPassLanding();

  function renderPass() {
    // The spinner is for a load with nothing to show yet; a reload with a pass at hand keeps the
    // card in place.
    if (isLoading && !healthPass) return <LoadingIndicator size="large" style={styles.loading} />;
    // The pass may be undefined here, as for a member without a COVID-19 card. After a failed load
    // the alert takes the card's place.
    if (!hasLoadFailed) return <CovidHealthPass healthPass={healthPass} onAddPhoto={addPhoto} />;
    return (
      <InlineAlert accessibleChildren type="error">
        <Text h5>{content.errorTitle}</Text>
        <Link label={content.tryAgain} onPress={refresh} />
      </InlineAlert>
    );
  }

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {hasDependents && <UserToggle />}
        {renderPass()}
        {onHealthRecordsPress && <NavigationLink label={content.healthRecords} onPress={onHealthRecordsPress} />}
        <Text caption style={styles.muted}>
          {content.note}
        </Text>
      </ScrollView>
      {selfReportEnabled && (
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
