/*
 * Patches the source of Android's main activity in two places through insertInto, which skips a
 * piece that is already there and throws if its landmark isn't found exactly once.
 */
import { insertInto } from './insertInto';

/**
 * Goes in before `super.onCreate`, so that whatever this call starts already finds the plain
 * launch intent in place of the old link.
 */
const FORGET = `    // Android ends an app that is away, and starts it anew with the link that first opened it. That one has been followed.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
`;

const KEEP = `  override fun onNewIntent(intent: android.content.Intent) {
    // An app that was ended meanwhile gets a new link before its scripts can listen. They ask for this one.
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Has the main activity of Android lead the member to each link, and to none a second time. */
export function followLinksOnce(mainActivity: string): string {
  const name = 'MainActivity';
  const forgetting = insertInto(mainActivity, { before: '    super.onCreate(null)\n', name, text: FORGET });
  return insertInto(forgetting, { before: '  /**\n   * Returns the name of the main component', name, text: KEEP });
}
