/*
 * Checks the provider finder from outside, by signing in to a running sandbox and calling its
 * endpoints as a client would. The tests cover search words, suggested care, network status,
 * filters and booked visits. All use one sandbox declared at the top, and each signs in for itself
 * before its first call.
 */
import { Business, ProviderFinder } from '@core/models';
import { endpoints } from '@sdks/providerfinder/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const { AppointmentType } = ProviderFinder;

const sandbox = sandboxForTests();

/**
 * Hands back just the provider client, already signed in. The inner signIn is renamed because it
 * would otherwise hide this function.
 */
async function signIn(username = 'maria.alvarez') {
  const { provider, signIn: logIn } = connect(sandbox.url, Business.COMMERCIAL);
  await logIn(username);
  return provider;
}

test('the search knows everyday words, in whole and by their beginning', async () => {
  const provider = await signIn();
  // Turns provider names and suggested care into one text, so that a single expectation holds
  // whether the match is a person, a place, a specialty or a treatment.
  const find = async (query: string) => {
    // Both parts may be missing from an answer. The defaults turn that into empty lists, which the
    // last check of this test counts on.
    const { providers = [], smartSearch } = await provider.callService(endpoints.LOOKUP_CARE, { query });
    const care = [...(smartSearch?.specialties ?? []), ...(smartSearch?.procedures ?? [])];
    return JSON.stringify([providers.map(({ providerName }) => providerName), care]);
  };
  // The typed words go into both sides of the comparison, so a failure shows which query broke.
  for (const [typed, name] of [
    ['dermatologist', 'Dermatology'],
    ['pediatrician', 'Pediatrics'],
    ['heart doctor', 'Cardiology'],
    ['dentista', 'General Dentistry'],
    ['Dr. Raman', 'Priya Raman'],
    ['pharmacy near me', 'Community Pharmacy'],
    ['knee pain', 'Orthopedic Surgery'],
    ['chest xray', 'Radiology Center'],
    ['X-ray of my chest', 'Radiology Center'],
    ['radiografía de tórax', 'Radiology Center'],
    ['knee MRI', 'MRI and CT Scans'],
    ['CAT scan', 'MRI and CT Scans'],
    ['blood work', 'Clinical Laboratory'],
    ['vacuna contra la gripe', 'Immunizations'],
  ] as const)
    expect([typed, await find(typed)]).toEqual([typed, expect.stringContaining(name)]);
  // These letters stand inside "pharmacy" but do not begin it. The search must match from the
  // start of a word, so both lists have to be empty.
  expect(await find('harm')).toBe('[[],[]]');
});

// Only the first suggestion is compared, so this guards the ranking and not merely that something
// is found.
test('questions lead to fitting care, those that the app gives as examples too', async () => {
  const provider = await signIn();
  // Several rows hold words that could lead elsewhere. In "MRI of the back" the scan has to come
  // before anything that "back" suggests, and "Teeth cleaning" shows that a treatment may come
  // first.
  for (const [query, best] of [
    ['a rash on my arm', 'Dermatology'],
    ['Back pain after lifting a box', 'Physical Therapy'],
    ['My knee hurts when I climb stairs', 'Orthopedic Surgery'],
    ['Skin rash that does not go away', 'Dermatology'],
    ['Family doctor who speaks Spanish', 'Family Medicine'],
    ['Urgent care in Oakland', 'Urgent Care Centers'],
    ['MRI of the back', 'MRI and CT Scans'],
    ['Teeth cleaning', 'Cleanings'],
    ['Dolor de espalda después de levantar una caja', 'Physical Therapy'],
    ['Me duele la rodilla al subir escaleras', 'Orthopedic Surgery'],
    ['Sarpullido que no se quita', 'Dermatology'],
    ['Médico familiar que hable español', 'Family Medicine'],
    ['Atención de urgencia en Oakland', 'Urgent Care Centers'],
    ['Resonancia magnética de la espalda', 'MRI and CT Scans'],
    ['Limpieza dental', 'Cleanings'],
    ['Tengo una erupción en el brazo', 'Dermatology'],
    ['Me duele la garganta', 'Family Medicine'],
    ['Me duele el pie', 'Orthopedic Surgery'],
    ['My arm hurts', 'Orthopedic Surgery'],
    ['Chest X-ray', 'Radiology Center'],
    ['Examen de sangre', 'Clinical Laboratory'],
  ] as const) {
    // No place is sent along, so a town such as Oakland has to be read from the question itself.
    const { suggestionList } = await provider.callService(endpoints.GET_CARE_SUGGESTIONS, { query });
    expect([query, suggestionList?.[0]?.text]).toEqual([query, best]);
  }
});

// The first two rows differ only in the taxonomy, so they prove that status depends on the kind of
// provider and not just on the contract.
test.each([
  ['carla.reyes', 'contract-c9901', '152W00000X', 'TP_OUTNETWORK'],
  ['carla.reyes', 'contract-c9901', '1223G0001X', 'TP_INNETWORK'],
  ['devon.pike', 'contract-c4001', '1223G0001X', 'TP_OUTNETWORK'],
  ['devon.pike', 'contract-c4001-2', '207N00000X', 'TP_OUTNETWORK'],
])('for %s on %s, providers of %s are %s', async (username, contractUid, taxonomy, status) => {
  const provider = await signIn(username);
  const { providerList } = await provider.callService(endpoints.SEARCH_CARE_SPECIALTY_V2, {
    memberCriteria: { contractUid },
    searchCriteria: { taxonomyCodes: [taxonomy] },
  });
  // Comparing sets demands that all providers found share the one status. An empty result fails as
  // well, since its set would have no member.
  expect(new Set(providerList.map(({ networkStatus }) => networkStatus?.status))).toEqual(new Set([status]));
});

test('filters offer only what the search can still find', async () => {
  const provider = await signIn();
  // Gives the names of the offered taxonomies in the order received, and the comparisons below
  // check that order too.
  const search = async (searchCriteria: object) => {
    const { filters } = await provider.callService(endpoints.SEARCH_CARE_SPECIALTY_V2, { searchCriteria });
    return filters?.taxonomyCodes?.map(({ name }) => name);
  };
  const laboratories = ['Clinical Laboratory', 'Radiology Center'];
  // The category alone offers both kinds. The next call picks one of them and must still be
  // offered the other.
  expect(await search({ specialtyCategoryCodes: ['70'] })).toEqual(laboratories);
  // A choice can be changed to another one.
  expect(await search({ specialtyCategoryCodes: ['70'], taxonomyCodes: ['291U00000X'] })).toEqual(laboratories);
});

// Needs two doctors from one search, one with video visits and one without, and then follows a
// booking with the first kind through a change of time.
test('a visit keeps the address that it was booked with, and is by video only where a doctor offers that', async () => {
  const provider = await signIn();
  const { providerList } = await provider.callService(endpoints.SEARCH_CARE_SPECIALTY_V2, {
    searchCriteria: { onlineScheduling: true, specialtyCategoryCodes: ['25'] },
  });
  // The provider's id serves as the booking id. An answer without slots becomes an empty list,
  // which the checks below then fail on.
  const slotsOf = async ({ id }: { id: string }) =>
    (await provider.callService(endpoints.GET_CARE_AVAILABILITY, { bookingId: id })).timeslots ?? [];
  const isOnline = (doctor: (typeof providerList)[number]) => doctor.location?.teleHealthProvider === true;
  const offline = providerList.find((doctor) => !isOnline(doctor));
  const online = providerList.find(isOnline);
  // Stops with a clear message if the directory no longer holds both kinds, and tells the compiler
  // that both are defined from here on.
  if (!offline || !online) throw new Error('Both kinds are needed.');
  // Two slots of the same doctor: the first is booked, the second is where the visit moves.
  const [timeslot, later] = await slotsOf(offline);
  // A set of exactly one type rules out a single video slot among many, while the doctor with
  // video below need only have one.
  expect(new Set((await slotsOf(offline)).map(({ type }) => type))).toEqual(new Set([AppointmentType.IN_PERSON]));
  expect((await slotsOf(online)).map(({ type }) => type)).toContain(AppointmentType.VIRTUAL);

  const { appointment } = await provider.callService(endpoints.CREATE_CARE_APPOINTMENT, {
    booking: { item: [] },
    email: 'maria@work.example',
    phone: '9165550100',
    timeslot,
  });
  // The move sends no email. The address found afterwards can only have been kept from the
  // booking.
  await provider.callService(endpoints.RESCHEDULE_CARE_APPOINTMENT, {
    appointmentId: appointment?.id,
    timeslot: later,
  });
  const { appointments } = await provider.callService(endpoints.GET_CARE_APPOINTMENTS, {});
  // Looks the visit up by its id instead of by position, as the list may hold others.
  expect(appointments.find(({ id }) => id === appointment?.id)?.member).toMatchObject({ email: 'maria@work.example' });
});
