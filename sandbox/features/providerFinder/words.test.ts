/*
 * Runs queries in English and Spanish against a sandbox backend as a signed-in member, and checks
 * which providers or care come back. The first test covers the lookup of words and names, the
 * second the suggestions for whole questions. Each test signs in for itself, while both share one
 * sandbox.
 */
import { Business } from '@core/models';
import { endpoints } from '@sdks/providerfinder/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const sandbox = sandboxForTests();

async function signIn() {
  const { provider, signIn: logIn } = connect(sandbox.url, Business.COMMERCIAL);
  await logIn('maria.alvarez');
  return provider;
}

test('the search knows everyday words, in whole and by their beginning', async () => {
  const provider = await signIn();
  // Puts provider names and care into one string, so the same check holds whether a word leads to
  // a person or to a specialty or procedure.
  const find = async (query: string) => {
    const { providers = [], smartSearch } = await provider.callService(endpoints.LOOKUP_CARE, { query });
    const care = [...(smartSearch?.specialties ?? []), ...(smartSearch?.procedures ?? [])];
    return JSON.stringify([providers.map(({ providerName }) => providerName), care]);
  };
  // The query stands on both sides of the comparison, so a failure shows which one it was.
  for (const [typed, name] of [
    ['dermatologist', 'Dermatology'],
    ['pediatrician', 'Pediatrics'],
    ['heart doctor', 'Cardiology'],
    ['dentista', 'General Dentistry'],
    ['Dr. Raman', 'Priya Raman'],
  ] as const)
    expect([typed, await find(typed)]).toEqual([typed, expect.stringContaining(name)]);
  // Both lists must be empty here, although the longer question about a rash on an arm does lead
  // to care below.
  expect(await find('arm')).toBe('[[],[]]');
});

test('questions lead to fitting care, those that the app gives as examples too', async () => {
  const provider = await signIn();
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
  ] as const) {
    const { suggestionList } = await provider.callService(endpoints.GET_CARE_SUGGESTIONS, { query });
    // Only the first suggestion counts, so a change in ranking fails here even if the right care
    // is still in the list.
    expect([query, suggestionList?.[0]?.text]).toEqual([query, best]);
  }
});
