/** The way from a page to the desktop process. The desktop puts it into its pages before their own code runs. */
export interface DesktopBridge {
    send: (channel: string, payload?: unknown) => void;
    /** Holds the page until the answer is there. */
    sendSync: (channel: string, payload?: unknown) => unknown;
    invoke: (channel: string, ...payload: unknown[]) => Promise<unknown>;
    on: (channel: string, callback: (...payload: unknown[]) => void) => void;
    removeAllListeners: (channel: string) => void;
}

declare global {
    // oxlint-disable-next-line no-var -- only this form declares a member of the global object
    var desktopBridge: DesktopBridge | undefined;
}

/** Absent where the client runs in an ordinary browser. */
export function getDesktopBridge(): DesktopBridge | undefined {
    return globalThis.desktopBridge;
}
