import type { SummaryData } from './SummaryData';

/** A device, an app or the phone's own health store. */
export interface Connection {
  /** Starts the vendor's pages that connect it. */
  connectUrl?: string;
  /** A GET of it removes the device. */
  disconnectUrl?: string;
  displayName: string;
  isConnected: boolean;
  /** The phone's own health store. */
  isSpecial: boolean;
  logoUrl?: string;
  tagline: string;
  type: string;
}

/** A connected health store can only be switched off in the phone's settings. */
export const shouldDisableSwitch = ({ isConnected, isSpecial }: Connection): boolean => isSpecial && isConnected;

const toConnectedDevice = (connection: Connection): Connection => ({
  ...connection,
  connectUrl: undefined,
  isConnected: true,
});

/** The member's account with the health-data vendor. */
export interface VendorUser {
  accessToken?: string;
  marketplaceToken?: string;
  orgId?: string;
  proxyId?: string;
  userId?: string;
}

/** The member's list of devices. */
export class DeviceConnectionsData {
  constructor(
    readonly validicUserData: VendorUser,
    readonly connections: readonly Connection[],
  ) {}

  /** Adds the phone's health store, as connected where the summary knows it. */
  withExtraConnections(summary: SummaryData, extras: readonly Connection[]): DeviceConnectionsData {
    const added = extras.map((extra) => (summary.hasDeviceType(extra.type) ? toConnectedDevice(extra) : extra));
    return new DeviceConnectionsData(this.validicUserData, [...this.connections, ...added]);
  }

  withTagLines(tagLines: Readonly<Record<string, string>>): DeviceConnectionsData {
    const connections = this.connections.map((connection) => ({
      ...connection,
      tagline: tagLines[connection.type] ?? connection.tagline,
    }));
    return new DeviceConnectionsData(this.validicUserData, connections);
  }

  find(type: string): Connection | undefined {
    return this.connections.find((connection) => connection.type === type);
  }

  hasConnectedDevices(): boolean {
    return this.connections.some(({ isConnected }) => isConnected);
  }
}
