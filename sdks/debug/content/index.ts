/**
 * Holds the debug menu's texts, grouped by the screen or card that reads them. The keys under
 * `logs.levels` are log levels and not free names. `removeOverride` stands in plain quotes, so its
 * `${name}` is literal text that `formatLabel` fills in later; in backticks it would be evaluated
 * here. Labels under `buildInfo` also serve as row keys on that card, so they must differ from one
 * another.
 */
const EN = {
  analyticsLog: {
    emptyMessage: 'Please enter session URL',
    emptyTitle: 'Session URL is empty',
    instructions: 'Please enter session URL below and tap on Start Session.',
    label: 'Session URL',
    placeholder: 'URL ...',
    start: 'Start Session',
    title: 'Analytics Log',
  },
  buildInfo: {
    appId: 'App ID',
    device: 'Device',
    reload: 'Run Start-Up Again',
    system: 'System',
    title: 'Build',
    update: 'Update',
    updateAvailable: 'Available',
    upToDate: 'Up to date',
    version: 'Version',
  },
  debug: { logs: 'Logs', looks: 'Looks', title: 'Debug', wellnessDemo: 'Wellness components' },
  environment: { label: 'Environment', mockMode: 'Mock Mode', reset: 'Reset', title: 'Back End' },
  featureFlags: {
    empty: 'No flag has that name.',
    removeOverride: 'Remove the override of ${name}',
    search: 'search',
    title: 'Feature Flags',
  },
  logs: {
    delete: 'Delete all logs',
    empty: 'Nothing to show',
    emptyBody: 'New entries appear the next time this screen opens.',
    level: 'Level',
    levels: { debug: 'Everything', error: 'Errors only', info: 'Info and above', warn: 'Warnings and errors' },
    share: 'Share',
    title: 'App logs',
  },
  recordAndPlay: { play: 'PLAY', record: 'RECORD', title: 'Record and Play' },
  requestLog: { anyStatus: 'Any status', search: 'Search by URL or operation', status: 'Status', title: 'Request Log' },
  requestLogDetail: {
    contentLength: 'Content-Length:',
    date: 'Date:',
    headers: 'Headers',
    method: 'Method:',
    noMethod: 'None',
    overview: 'Overview',
    response: 'Response',
    status: 'Status:',
    title: 'HTTP Log Details',
    url: 'URL:',
  },
};

/**
 * Derived from the English texts, so a key added there is at once known to the screens, and a
 * removed one fails to compile wherever it is still read.
 */
export type DebugContent = typeof EN;

/** The menu is for testers, and is in English whatever the app's language. */
export const defaultContent = { EN, ES: EN };
