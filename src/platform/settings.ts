// Every build-time setting is read here. The bundler only inlines a literal `process.env.EXPO_PUBLIC_NAME`.

function resolveSandboxUrl(value: string | undefined): string | undefined {
  // In a browser the sandbox serves the app itself, so one build works on any port.
  if (value === 'same-origin') return globalThis.location?.origin;
  return value || undefined;
}

const sandboxUrl = resolveSandboxUrl(process.env.EXPO_PUBLIC_SANDBOX_URL);

export const settings = {
  /** A store build: no debug menu, no mock mode, no bodies in the log. */
  isReleaseBuild: process.env.EXPO_PUBLIC_RELEASE === '1',
  /** Set when the local sandbox plays every host. */
  sandboxUrl,
  /** The system that a browser acts as. */
  browserOs: process.env.EXPO_PUBLIC_BROWSER_OS === 'ios' ? ('ios' as const) : ('android' as const),
  remoteConfigUrl: sandboxUrl ? `${sandboxUrl}/remote-config` : process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL,
};

export function isSandboxUrl(url: string): boolean {
  return settings.sandboxUrl !== undefined && url.startsWith(`${settings.sandboxUrl}/`);
}

/** The address of an outside web page; in a sandbox run, the sandbox's stand-in for it. */
export function outsideUrl(url: string): string {
  const { sandboxUrl: origin } = settings;
  if (!origin || url.startsWith(`${origin}/`)) return url;
  return url.replace(/^https?:\/\//i, `${origin}/web/`);
}
