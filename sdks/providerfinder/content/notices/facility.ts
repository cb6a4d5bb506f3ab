/*
 * Words the network notices about a facility's specialists and files them under numeric codes.
 * Small helpers fill sentence patterns, so each entry names just a group and a status.
 */
import type { Translate } from '@core/content';

const SPECIALISTS = {
  anesthesiologists: 'anestesiólogos',
  'ER physicians': 'médicos de urgencias',
  pathologists: 'patólogos',
  radiologists: 'radiólogos',
};

type Specialists = keyof typeof SPECIALISTS;

/** Who of those working at a facility is in the plan's network, by notice code. */
export function facility(t: Translate) {
  const all = (who: Specialists, where: string, donde: string) =>
    t(`All **${who}** are ${where}`, `Todos los **${SPECIALISTS[who]}** están ${donde}`);
  const inNetwork = (who: Specialists) => all(who, 'in-network', 'dentro de la red');
  const outOfNetwork = (who: Specialists) => all(who, 'out-of-network', 'fuera de la red');
  const someOutOfNetwork = (who: Specialists) =>
    t(`Some **${who}** are out-of-network`, `Algunos **${SPECIALISTS[who]}** están fuera de la red`);

  // Code 100415 gives “All **anesthesiologists** are out-of-network”. The “some” codes jump from
  // 100418 to 100508, so don't compute a code from its neighbour.
  return {
    100410: inNetwork('pathologists'),
    100411: inNetwork('anesthesiologists'),
    100412: inNetwork('radiologists'),
    100413: inNetwork('ER physicians'),
    100414: outOfNetwork('pathologists'),
    100415: outOfNetwork('anesthesiologists'),
    100416: outOfNetwork('radiologists'),
    100417: outOfNetwork('ER physicians'),
    100418: someOutOfNetwork('anesthesiologists'),
    100508: someOutOfNetwork('pathologists'),
    100509: someOutOfNetwork('radiologists'),
    100510: someOutOfNetwork('ER physicians'),
  };
}
