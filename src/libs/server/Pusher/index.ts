import type Pusher from 'pusher-js/with-encryption';
import type {Channel, ChannelAuthorizationCallback} from 'pusher-js/with-encryption';
import CONFIG from '@src/constants/CONFIG';
import {isRecord} from '@lodex/values';

/** The connection over which the service and other clients reach this window at once. */

const SUBSCRIBED = 'pusher:subscription_succeeded';
const REFUSED = 'pusher:subscription_error';

/** The pauses before a channel that was refused is asked for again; each is twice the one before. */
const FIRST_REJOIN_DELAY = 1000;
const MAX_REJOIN_DELAY = 30_000;

interface ConnectionHandlers {
    /** Asks whether this connection may join a private channel. */
    authorize: (socketID: string, channelName: string, callback: ChannelAuthorizationCallback) => Promise<void>;
    onEvent: (eventName: string, data: unknown) => void;
}

let client: Pusher | undefined;
let connecting: Promise<Pusher> | undefined;

/** Subscriptions wait for this, since screens ask for their channels before the connection is there. */
let resolveClient: (pusher: Pusher) => void = () => {};
let ready = new Promise<Pusher>((resolve) => {
    resolveClient = resolve;
});

async function createClient({authorize, onEvent}: ConnectionHandlers): Promise<Pusher> {
    const {default: Client} = await import('pusher-js/with-encryption');
    const {protocol, hostname, port} = window.location;
    // The page's server passes the connection on to the service.
    const created = new Client(CONFIG.PUSHER.APP_KEY, {
        cluster: 'local',
        wsHost: hostname,
        wsPort: Number(port) || 80,
        wssPort: Number(port) || 443,
        forceTLS: protocol === 'https:',
        // With TLS too where the page has it. "wss" would try TLS after two seconds also where nobody speaks it.
        enabledTransports: ['ws'],
        disableStats: true,
        channelAuthorization: {
            customHandler: ({socketId, channelName}, callback) => void authorize(socketId, channelName, callback),
        },
    });
    created.connection.bind_global(onEvent);
    return created;
}

/** Opens the connection. Resolves when the client exists; it connects and reconnects by itself. */
export async function connect(handlers: ConnectionHandlers): Promise<void> {
    connecting ??= createClient(handlers);
    client = await connecting;
    resolveClient(client);
}

/** Closes the connection and leaves all channels; for signing out. */
export function disconnect() {
    client?.disconnect();
    client = undefined;
    connecting = undefined;
    ready = new Promise((resolve) => {
        resolveClient = resolve;
    });
}

/** Whether this window has a connection, or is trying to get it back. */
export function isStarted(): boolean {
    return client !== undefined;
}

export function reconnect() {
    client?.disconnect();
    client?.connect();
}

/** Names this window's connection, so that the service can leave it out when it passes on a change made here. */
export function getPusherSocketID(): string | undefined {
    return client?.connection.socket_id || undefined;
}

function joinAgain(channel: Channel) {
    // Without a connection it is joined when that is back.
    const isWanted = client?.channel(channel.name) === channel && client.connection.state === 'connected';
    if (isWanted && !channel.subscribed && !channel.subscriptionPending) {
        channel.subscribe();
    }
}

/** Asks for a channel until the service lets this client in: it may have been out of order for just a moment. */
function join(pusher: Pusher, channelName: string): Channel {
    const channel = pusher.subscribe(channelName);
    let delay = FIRST_REJOIN_DELAY;
    let timer: ReturnType<typeof setTimeout> | undefined;
    channel.bind(SUBSCRIBED, () => {
        delay = FIRST_REJOIN_DELAY;
    });
    channel.bind(REFUSED, () => {
        clearTimeout(timer);
        timer = setTimeout(() => joinAgain(channel), delay);
        delay = Math.min(delay * 2, MAX_REJOIN_DELAY);
    });
    return channel;
}

/**
 * Calls `onEvent` for each event of this name on a channel. Resolves when the service has let this client join; `onResubscribed` runs
 * each time it has joined again after a lost connection or a refusal.
 */
export async function subscribe(
    channelName: string,
    eventName: string,
    onEvent: (data: unknown) => void,
    onResubscribed: () => void = () => {},
): Promise<void> {
    const pusher = await ready;
    const channel: Channel = pusher.channel(channelName) ?? join(pusher, channelName);
    channel.unbind(eventName);
    channel.bind(eventName, onEvent);
    let wasAnswered = channel.subscribed;
    await new Promise<void>((resolve, reject) => {
        channel.bind(SUBSCRIBED, () => {
            if (wasAnswered) {
                onResubscribed();
            }
            wasAnswered = true;
            resolve();
        });
        channel.bind(REFUSED, (error: unknown) => {
            wasAnswered = true;
            const reason = isRecord(error) ? String(error.error ?? error.type) : String(error);
            reject(new Error(`${channelName} can't be joined: ${reason}`));
        });
        if (channel.subscribed) {
            resolve();
        }
    });
}

/** Stops listening for an event, or leaves the channel. */
export function unsubscribe(channelName: string, eventName?: string) {
    if (eventName) {
        client?.channel(channelName)?.unbind(eventName);
    } else {
        client?.unsubscribe(channelName);
    }
}

/** Sends an event to the others on a channel. It is lost when the channel is not joined. */
export function sendEvent(channelName: string, eventName: string, data: Record<string, unknown>) {
    client?.channel(channelName)?.trigger(eventName, data);
}

/** Joins the channels that were refused, now that the session is fresh. */
export function joinRefusedChannels() {
    client?.allChannels().forEach(joinAgain);
}
