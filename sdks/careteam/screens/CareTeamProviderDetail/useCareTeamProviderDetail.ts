/*
 * Turns the route's params, a doctor or a coordinator, into one shape for the detail screen: icon,
 * name, role and a list of ways to get in touch. A way is listed only if what it needs is there.
 * Both branches share the call entry; directions and the change of doctor belong to the doctor,
 * email and message to the coordinator.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { callPhoneNumber, openMailApp, openMap } from '@core/device';
import { showErrorModal } from '@core/events';
import { formatAddress, formatPhoneNumber, getFullName } from '@core/format';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { type Address, AppUrl, Icon } from '@core/models';

import { useCareTeamContext } from '../../CareTeamContext';
import { CareTeamFeatures as Flag, type CareTeamParamList, type Screen } from '../../contract';
import { CARE_TEAM_TAGS } from '../../tags';

const { ACTIONS, STATES } = CARE_TEAM_TAGS;

/**
 * `openMap` takes a place, so the address is looked up first, and a failed lookup never gets as
 * far as the map. The error modal is passed twice: to `useAction` for the whole action and to
 * `openMap` as its own `onError`.
 */
function useDirections() {
  const { locationService } = useCareTeamContext('careTeamProviderDetail');
  return useAction(async (address: Address) => {
    const place = await locationService.getLocationFromAddress(address);
    await openMap(place, { directions: true, onError: showErrorModal });
  }, showErrorModal).run;
}

/** One person of the care team, and the ways to reach them. */
export function useCareTeamProviderDetail() {
  const { content, features, getIconNode, metrics, navigationHandler, styles } =
    useCareTeamContext('careTeamProviderDetail');
  const { params } = useRoute<RouteProp<CareTeamParamList, Screen.PROVIDER_DETAIL>>();
  const openDirections = useDirections();
  useAnalyticsOnFocus({ tag: STATES.CARE_TEAM_PROVIDER_DETAIL });

  // Builds a press handler and runs nothing yet. The tag is recorded before `go`, so a press
  // counts even if what follows fails. `void` drops the result: nothing here waits for it.
  const track = (tag: string, go: () => unknown) => () => {
    metrics.trackAction(tag);
    void go();
  };
  // Returns a function, so that it can be given to `track` as `go`; the link is followed on the
  // press and not while rendering.
  const linkTo = (action: AppUrl, params?: object) => () => navigationHandler.linkTo({ action, params });

  // Gives a list of one entry or none, which both branches spread into `ways`. An empty string
  // counts as no number. The raw number is dialled, the formatted one is for display.
  const callWith = (phoneNumber: string | undefined) =>
    phoneNumber
      ? [
          {
            icon: getIconNode(Icon.PHONE),
            onPress: track(ACTIONS.CALL_BUTTON, () => callPhoneNumber(phoneNumber)),
            subtitle: formatPhoneNumber(phoneNumber),
            title: content.call,
          },
        ]
      : [];

  // The key that is present tells the two kinds apart. As this branch returns, the code after it
  // can read `careCoordinator` without another test.
  if ('primaryCareProvider' in params) {
    const { address, name = '', phoneNumber, specialty } = params.primaryCareProvider;
    // `filter(Boolean)` drops a missing street, so the subtitle doesn't begin with a stray comma.
    const directions = address && {
      icon: getIconNode(Icon.MARKER),
      onPress: track(ACTIONS.GET_DIRECTION_BUTTON, () => openDirections(address)),
      subtitle: [address.streetAddress1, formatAddress(address)].filter(Boolean).join(', '),
      title: content.directions,
    };
    // With the flag off the handler is undefined, which hides the button. A specialty of
    // 'Cardiology' makes the English role 'Primary doctor · Cardiology'.
    return {
      content,
      icon: getIconNode(Icon.STETHOSCOPE),
      name,
      onChangeDoctorPress: features.isEnabled(Flag.CARE_COORDINATOR_ADD_CHANGE_PCP)
        ? track(ACTIONS.ADD_PROVIDER_BUTTON, linkTo(AppUrl.PRIMARY_CARE_PROVIDER))
        : undefined,
      role: specialty ? `${content.primaryDoctor} · ${specialty}` : content.primaryDoctor,
      styles,
      ways: [...callWith(phoneNumber), ...(directions ? [directions] : [])],
    };
  }

  const { coordinator, email, isPrimary, phoneNumber } = params.careCoordinator;
  // The order is the preference: the first pair whose flag is on and whose URL can be linked to
  // wins. With both flags on but no link to the chatbot, the result is `MESSAGE_COMPOSE`; if
  // neither pair qualifies it is undefined, and the message entry drops out.
  const messageUrl = (
    [
      [Flag.CHAT_CARE_COORDINATOR, AppUrl.CHATBOT],
      [Flag.CARE_COORDINATOR_SEND_MESSAGE, AppUrl.MESSAGE_COMPOSE],
    ] as const
  ).find(([flag, action]) => features.isEnabled(flag) && navigationHandler.canLinkTo(action))?.[1];
  // Without an email this is undefined or an empty string and not an entry, so `ways` tests it
  // before adding it.
  const mail = email && {
    icon: getIconNode(Icon.MESSAGE),
    onPress: track(ACTIONS.EMAIL_BUTTON, () => openMailApp(email)),
    subtitle: email,
    title: content.email,
  };
  // The extra params go with the chatbot link alone; the compose link gets none.
  const message = messageUrl && {
    icon: getIconNode(Icon.CHAT),
    onPress: track(
      ACTIONS.SEND_MESSAGE_BUTTON,
      linkTo(messageUrl, messageUrl === AppUrl.CHATBOT ? { careCoordinator: true, livePerson: true } : undefined),
    ),
    subtitle: content.messageDescription,
    title: content.message,
  };
  return {
    content,
    icon: getIconNode(Icon.USER_MALE_CIRCLE),
    name: getFullName(coordinator),
    role: isPrimary ? content.mainCoordinator : content.coordinator,
    styles,
    ways: [...callWith(phoneNumber), ...(mail ? [mail] : []), ...(message ? [message] : [])],
  };
}
