/*
 * Puts components of the kit on one page with fixed sample texts, next to the sample charts and
 * two real dashboard cards. A row of buttons sets the local state that opens the alert, the drawer
 * and the popup, and a choice in the popup raises the banner. The overlays are siblings of the
 * scrolling container, so they are not part of its content.
 */
import {
  BannerAlert,
  BannerAlertMessage,
  BottomDrawer,
  Button,
  ButtonType,
  CardLargeHorizontal,
  IconNames,
  PageAlert,
  Popup,
  ProgramHeader,
} from '@components';
import { createElement, useState } from 'react';
import { View } from 'react-native';

import { RootContainer } from '../components/RootContainer';
import { useImages, useSvgs } from '../core/hooks';
import { dashboardCards } from '../dashboard/cards';
import { Chart } from './Chart';

/**
 * Names from dashboardCards. They act as a filter, so the cards appear in the order of that list
 * and not of this one, and a name that is not there simply draws nothing. The features of a card
 * are not looked at here.
 */
const CARDS = ['actionPlans', 'healthNews'];
const ALERTS = ['success', 'info', 'error'] as const;

const stretch = { stretchGuard: { flex: 0 } };

/**
 * A component of its own, so that the hook for the images runs inside it.
 */
const DemoProgramHeader = () => (
  <ProgramHeader backgroundImage={useImages().png.getActive} buttonText="Take the First Step" />
);

/** The kit's components and two cards with sample values, to judge their look on a phone. */
export function Demo() {
  // Undefined until an alert button is pressed. Until then the page alert is not showing, and the
  // fallbacks for its id and type merely fill its props.
  const [alert, setAlert] = useState<(typeof ALERTS)[number]>();
  const [banner, setBanner] = useState<BannerAlertMessage>();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  const { Weight } = useSvgs();

  // Builds one button of the popup. Pressing the one called "Primary" raises a banner titled
  // "Primary pressed" and closes the popup.
  const choice = (text: string, type: 'primary' | 'secondary') => ({
    onPress: () => {
      // A new message object for each press, so the state changes even when the same choice is
      // made twice.
      setBanner(new BannerAlertMessage({ title: `${text} pressed` }));
      setIsPopupOpen(false);
    },
    text,
    type,
  });
  // Pairs of a label and what its press does: three for the alerts, then the drawer and the popup.
  // The label also serves as the React key below, so no two may be alike.
  const debugButtons = [
    ...ALERTS.map((type): [string, () => void] => [`Alert: ${type}`, () => setAlert(type)]),
    ['Drawer', () => setIsDrawerOpen(true)],
    ['Popup', () => setIsPopupOpen(true)],
  ] as const;

  return (
    <>
      <RootContainer>
        <PageAlert
          body="An alert says what has happened and what the member can do."
          headline="Alert"
          id={alert ?? ''}
          linkIconName={IconNames.ADD_MORE}
          linkText="Show more"
          showing={alert !== undefined}
          type={alert ?? 'success'}
        />
        <Chart />
        <CardLargeHorizontal
          Icon={Weight}
          body="Body text goes here"
          headline="One line headline"
          style={{ margin: 20 }}
        />
        {dashboardCards
          .filter(({ name }) => CARDS.includes(name))
          .map(({ getComponent, name }) => createElement(getComponent(), { key: name }))}
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginVertical: 20 }}>
          {debugButtons.map(([text, onPress]) => (
            <Button
              buttonText={text}
              key={text}
              onPress={onPress}
              styleOverrides={stretch}
              type={ButtonType.SMALL_SECONDARY_ACTIVE}
            />
          ))}
        </View>
        <DemoProgramHeader />
      </RootContainer>
      <BottomDrawer
        body="A drawer explains one thing, and closes with a press on its cross or a pull on its handle."
        heading="Subhead"
        onClosePressed={() => setIsDrawerOpen(false)}
        showing={isDrawerOpen}
        title="Display Title"
      />
      <BannerAlert message={banner} />
      <Popup
        body="A message should be a short, complete sentence."
        buttons={[choice('Secondary', 'secondary'), choice('Primary', 'primary')]}
        isVisible={isPopupOpen}
        onBackdropPress={() => setIsPopupOpen(false)}
        title="A Short Title is Best"
      />
    </>
  );
}
