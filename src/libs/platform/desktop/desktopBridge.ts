import type {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** The way from a page to the desktop process. The desktop puts it into its pages before their own code runs. */
export interface DesktopBridge {
    send: (channel: string, payload?: unknown) => void;
    /** Holds the page until the answer is there. */
    sendSync: (channel: string, payload?: unknown) => unknown;
    invoke: (channel: string, ...payload: unknown[]) => Promise<unknown>;
    on: (channel: string, callback: (...payload: unknown[]) => void) => void;
    /** There is no way to remove a single listener: `listenToDesktop` keeps subscriptions apart. */
    removeAllListeners: (channel: string) => void;
}

declare global {
    // Only `var` declares a member of the global object.
    var desktopBridge: DesktopBridge | undefined;

    /** Gives the key with which this computer's store is encrypted; page code can use it but not read it. */
    var desktopStoreKey: (() => Promise<CryptoKey>) | undefined;
}

type Listener = (...payload: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** Absent where the client runs in an ordinary browser. */
export function getDesktopBridge(): DesktopBridge | undefined {
    return globalThis.desktopBridge;
}

/** Listens to a channel of the desktop process. Gives the function that ends this subscription and no other. */
export function listenToDesktop(channel: ValueOf<typeof DESKTOP_EVENTS>, listener: Listener): () => void {
    let channelListeners = listeners.get(channel);
    if (!channelListeners) {
        const added = new Set<Listener>();
        channelListeners = added;
        listeners.set(channel, added);
        getDesktopBridge()?.on(channel, (...payload) => added.forEach((each) => each(...payload)));
    }
    // The same function may subscribe twice; each subscription ends by itself.
    const subscription: Listener = (...payload) => listener(...payload);
    channelListeners.add(subscription);
    return () => {
        channelListeners.delete(subscription);
    };
}
