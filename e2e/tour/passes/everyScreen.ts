/*
 * Stamps the start of a run, and after its last test compares the visits that the walks left on
 * disk, less the exceptions in `UNVISITED`.
 */
import { tour } from '..';
import { UNVISITED } from '../exceptions';
import { findUnvisited, readVisits, runStartedAt } from './coverage';

function checkEveryScreen(): void {
  const walks = Object.values(tour).flat();
  const all = walks.flatMap((walk) => readVisits(walk) ?? []);
  // Records of earlier runs still count as cover in `all`, but only walks of this run raise
  // findings.
  const seen = all.filter(({ at }) => at > runStartedAt());
  const findings = findUnvisited(seen, all, seen.length === walks.length).filter(
    (text) => !UNVISITED.some(({ finding }) => finding.test(text)),
  );
  if (findings.length === 0) return;

  const report = `No stop of the tour covers:\n${findings.map((finding) => `  ${finding}`).join('\n')}`;
  // Fails only if each walk has a record, as one without might cover the gap.
  if (all.length === walks.length) throw Object.assign(new Error(report), { stack: report });
  process.stdout.write(`${report}\n(${walks.length - all.length} walks have not run here yet, and may cover some.)\n`);
}

/** Playwright's global setup. What it returns runs after the last test, when the walks have said where they were. */
export default function setUp(): () => void {
  // Worker processes inherit this, and `recordVisits` compares with it there.
  process.env.TOUR_STARTED_AT = String(Date.now());
  return checkEveryScreen;
}
