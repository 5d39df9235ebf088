export type NetworkStatus = 'online' | 'offline' | 'unknown';

export interface ConnectionChanges {
    amount?: number;
    startTime?: number;
}

export interface Network {
    isOffline?: boolean;
    lastOfflineAt?: string;
    networkStatus?: NetworkStatus;
    /** How far the server's clock is ahead of this computer's, in milliseconds. */
    timeSkew?: number;

    // Switches of the troubleshooting tools
    shouldForceOffline?: boolean;
    shouldFailAllRequests?: boolean;
    shouldSimulatePoorConnection?: boolean;
    poorConnectionTimeoutID?: number;
    connectionChanges?: ConnectionChanges;
}
