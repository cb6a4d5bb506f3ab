import { readFileSync } from 'node:fs';
import { threadCpuUsage } from 'node:process';
import { Script } from 'node:vm';

import { Clock } from './clock';
import { becomeHermes } from './engine';
import { installModules } from './modules';
import { WebViews } from './modules/webView';
import { Permissions } from './permissions';
import { type NativeNode, Renderer } from './renderer';
import { ScreenReader } from './ScreenReader';
import type { Device, OperatingSystem, System } from './system';
import { nameOf, type Target, View } from './view';
import { Windows } from './windows';

interface EventEmitter {
  emit: (event: string, ...args: unknown[]) => void;
}

/** What React Native finds on the global object of a phone, or puts there. */
declare global {
  var RN$AppRegistry: { runApplication: (name: string, parameters: object) => void };
  var RN$stopSurface: (rootTag: number) => void;
}

/** It ends the session. */
const LEAVES = /signOut|logout/i;
/** Until everything is said. */
const SPEAKING_MS = 2000;
const LAYOUT = { height: 600, width: 390, x: 0, y: 0 };
const ERROR_LEVEL = 3;

const describe = (detail: unknown) =>
  String(detail instanceof Error ? detail.stack : detail)
    .split('\n')
    .slice(0, 4)
    .map((line) => line.trim())
    .join(' < ')
    .slice(0, 400);

function workedMs(): number {
  const { system, user } = threadCpuUsage();
  return (system + user) / 1000;
}

export interface PhoneSetup {
  /** Where its scripts lie. */
  bundle: string;
  device: Device;
  /** The permissions and usage texts that the native project names. */
  named: string[];
  os: OperatingSystem;
  sandboxUrl: string;
}

/** The app on a phone without a screen. It takes the place of everything global in its process. */
export class Phone {
  private readonly findings = new Set<string>();
  private readonly callables = new Map<string, () => unknown>();
  private readonly clock = new Clock((error) => this.report('a timer threw', error));
  private readonly renderer = new Renderer(
    (added, removed) => {
      this.windows.update(added, removed);
      this.screenReader.update(() => this.view);
      this.onAdded(added);
    },
    (what, detail) => this.report(what, detail),
    (node) => this.screenReader.send(node),
  );
  private readonly answers = new Map<string, string>();
  private readonly bundle: Script;
  private readonly webViews: WebViews;
  private readonly windows: Windows;
  private readonly device: Device;
  private readonly permissions: Permissions;
  private readonly screenReader: ScreenReader;
  private onShown: (added: NativeNode[]) => void = () => undefined;
  private place = 'start-up';
  private readonly pressed = new Set<string>();
  private typed = 0;
  private rootTag = 0;

  constructor({ bundle, device, named, os, sandboxUrl }: PhoneSetup) {
    this.bundle = new Script(readFileSync(bundle, 'utf8'), { filename: `${os}.js` });
    this.device = device;
    this.screenReader = new ScreenReader(os);
    const { announce } = this.screenReader;
    const system: System = { announce, device, emit: this.emit, os, report: this.report };
    this.webViews = new WebViews(system, this.clock, this.renderer);
    this.windows = new Windows(system, this.clock);
    this.permissions = new Permissions(system, named);
    process.on('unhandledRejection', (error) => this.report('a promise was refused', error));

    becomeHermes();
    this.clock.install();
    this.renderer.install();
    installModules(system, this.clock, this.windows, this.permissions, this.renderer, this.answers);
    Object.assign(globalThis, {
      RN$Bridgeless: true,
      RN$enableMicrotasksInReactNative: true,
      RN$handleException: (error: unknown) => {
        this.report('uncaught', error);
        return true;
      },
      RN$registerCallableModule: (name: string, get: () => unknown) => void this.callables.set(name, get),
      // The sandbox build asks where it came from.
      location: { origin: sandboxUrl },
      nativeLoggingHook: (message: string, level: number) => level >= ERROR_LEVEL && this.report('logged', message),
    });
  }

  /** Has the back end give `body` at this path. */
  answer(path: string, body: string): void {
    this.answers.set(path, body);
  }

  async start(): Promise<void> {
    this.bundle.runInThisContext();
    this.startActivity();
    await this.clock.pass(5000);
  }

  /** In the settings of the system, which start an activity anew that does not bear it. */
  async enlargeText(): Promise<void> {
    if (!this.device.borneChanges.includes('fontScale')) {
      RN$stopSurface(this.rootTag);
      this.startActivity();
    }
    await this.clock.pass(5000);
  }

  /** The documents, pickers and sheets of the system that were opened. */
  systemScreens(): string[] {
    return this.windows.shown;
  }

  /** Starts the app, and answers how many milliseconds the engine worked until there was a view of this name. */
  async measureStart(name: string): Promise<number> {
    const startedAt = workedMs();
    let shownAt = NaN;
    this.onShown = (added) => {
      if (Number.isNaN(shownAt) && added.some(({ props }) => props.testID === name)) shownAt = workedMs();
    };
    await this.start();
    return shownAt - startedAt;
  }

  /** From the login screen through the hosted page. */
  async logIn(username: string, stateNames: string[] = []): Promise<void> {
    this.place = 'sign-in';
    this.webViews.username = username;
    const state = ['auth.loginSelect.tolva', 'auth.loginSelect.state', new RegExp(`^(${stateNames.join('|')})($|,)`)];
    const choices = stateNames.length > 0 ? state : ['auth.loginSelect.commercial'];
    for (const name of [...choices, 'auth.loginSelect.signIn']) await this.press({ name });
    await this.clock.pass(5000);
  }

  async open(link: string): Promise<void> {
    this.place = link;
    this.screenReader.leave();
    this.emit('url', { url: `tavrin:/${link}` });
    await this.clock.pass(2500);
    this.inspect();
  }

  /** Presses the first control with this test id or spoken name, and finds what a screen reader misses of it. */
  async press(target: Target): Promise<void> {
    const control = await this.find(target);
    const findUnheard = this.screenReader.listen(control, this.view);
    await this.touch(control);
    await this.clock.pass(SPEAKING_MS);
    for (const fault of findUnheard(this.view)) this.report(`"${nameOf(control)}": ${fault}`);
  }

  private find(target: Target): Promise<NativeNode> {
    return this.waitFor(target.name, () => this.view.find(target));
  }

  private async touch(control: NativeNode): Promise<void> {
    this.renderer.send(control, 'topClick');
    await this.clock.pass(500);
  }

  async fill(name: string | RegExp, text: string): Promise<void> {
    const field = await this.waitFor(name, () => this.view.findField(name));
    this.renderer.send(field, 'topFocus');
    this.renderer.send(field, 'topChange', { eventCount: ++this.typed, text });
    await this.clock.pass(500);
  }

  /** Android's button. */
  async goBack(): Promise<void> {
    this.emit('hardwareBackPress');
    await this.clock.pass(500);
  }

  /** Looks for what is wrong on the screen that has been reached. */
  async arrive(place: string): Promise<void> {
    this.place = place;
    await this.clock.pass(1500);
    this.inspect();
  }

  /** Opens the screen and presses each of its controls that was not yet pressed elsewhere. */
  async pressAll(link: string): Promise<void> {
    await this.open(link);
    for (;;) {
      const control = this.view.controls.find((node) => !this.pressed.has(nameOf(node)));
      if (!control) return;
      const name = nameOf(control);
      this.pressed.add(name);
      if (LEAVES.test(name)) continue;
      this.place = `${link}, "${name}"`;
      this.renderer.send(control, 'topClick');
      await this.clock.pass(1500);
      this.inspect();
      this.emit('url', { url: `tavrin:/${link}` });
      await this.clock.pass(1000);
    }
  }

  texts(): string[] {
    return this.view.texts;
  }

  private startActivity(): void {
    RN$AppRegistry.runApplication('main', { initialProps: {}, rootTag: ++this.rootTag });
  }

  private get view(): View {
    return new View(this.renderer.tree);
  }

  takeFindings(): string[] {
    const findings = [...this.findings];
    this.findings.clear();
    return findings;
  }

  private async waitFor<T>(name: string | RegExp, find: () => T | undefined): Promise<T> {
    for (let tries = 0; tries < 5; tries++) {
      const found = find();
      if (found) return found;
      await this.clock.pass(1000);
    }
    throw new Error(`${this.place}: there is no "${name}" among: ${this.texts().join(' | ')}`);
  }

  private inspect(): void {
    for (const fault of this.view.faults) this.report(fault);
  }

  private onAdded(added: NativeNode[]): void {
    this.onShown(added);
    for (const node of added) {
      if (node.props.onLayout) this.clock.add(() => this.renderer.send(node, 'topLayout', { layout: LAYOUT }));
      if (node.name === 'RNCWebView') this.webViews.open(node);
      if (node.name.endsWith('ExpoCamera')) this.permissions.use('camera');
    }
  }

  private readonly emit = (event: string, ...args: unknown[]): void =>
    (this.callables.get('RCTDeviceEventEmitter')?.() as EventEmitter | undefined)?.emit(event, ...args);

  private readonly report = (what: string, detail?: unknown): void =>
    void this.findings.add(`${this.place}: ${what}${detail === undefined ? '' : `: ${describe(detail)}`}`);
}
