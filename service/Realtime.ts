import {createHash, randomInt} from 'node:crypto';
import type {IncomingMessage} from 'node:http';
import type {Duplex} from 'node:stream';
import {groupBy} from 'es-toolkit';
import Pusher from 'pusher';
import {WebSocket, WebSocketServer} from 'ws';
import {REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import {isLocalRequest} from './access';
import {fieldsAt, isFields, textOf} from './store/records';

const ACTIVITY_TIMEOUT_SECONDS = 120;

/** A build may end the name of a channel with a suffix of its own. */
const channelsOf = (id: number | string, prefix: string = REALTIME_CHANNEL_PREFIX.USER) => new RegExp(`^${prefix}${id}(\\D.*)?$`);

const DELIVERED = Promise.resolve(new Response('{}'));

interface Connection {
    socket: WebSocket;
    channels: Set<string>;
}

/** The library signs channels and encrypts events; what it would post to the hosted service goes to our own connections. */
class Publisher extends Pusher {
    constructor(
        key: string,
        secret: string,
        private readonly deliver: (event: unknown) => void,
    ) {
        const encryptionMasterKeyBase64 = createHash('sha256').update(secret).digest('base64');
        super({appId: 'local', key, secret, host: '127.0.0.1', encryptionMasterKeyBase64});
    }

    // Nobody reads the reply of a delivery that cannot fail.
    override post({body}: {path: string; body?: unknown}): ReturnType<Pusher['post']> {
        this.deliver(body);
        return DELIVERED as never;
    }
}

/** The realtime channels: one encrypted channel a person, one channel a report for what people send each other. */
export class Realtime {
    private readonly server = new WebSocketServer({noServer: true, maxPayload: 100_000});
    private readonly connections = new Map<string, Connection>();
    private publisher?: Publisher;
    /** Who is in which channel, and the channels of each person. Found anew once somebody has come or gone. */
    private audience?: {sockets: Map<string, Map<string, WebSocket>>; channels: Record<string, string[]>};

    /** The secret signs channels, and their keys come from it. */
    constructor(private readonly secret: string) {}

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
        const key = /^\/app\/([^/?]+)/.exec(request.url ?? '')?.[1];
        if (!key || !isLocalRequest(request)) {
            socket.destroy();
            return;
        }
        this.publisher ??= new Publisher(key, this.secret, (event) => this.deliver(event));
        this.server.handleUpgrade(request, socket, head, (client) => this.open(client));
    }

    authorize(socketID: string, channel: string) {
        return this.publisher?.authorizeChannel(socketID, channel);
    }

    /** Sends an event to every channel of a person. */
    async sendToAccount(accountID: number, event: string, data: unknown, exceptSocketID?: string) {
        const channels = this.findAudience().channels[accountID] ?? [];
        await Promise.all(channels.map((channel) => this.send(channel, event, data, exceptSocketID)));
    }

    /** Whoever misses an event asks for it, so one that can't be delivered stops nobody. */
    async send(channel: string, event: string, data: unknown, exceptSocketID = '') {
        // Senders name their connection themselves
        const except = this.connections.has(exceptSocketID) ? {socket_id: exceptSocketID} : undefined;
        try {
            await this.publisher?.trigger(channel, event, data, except);
        } catch (error) {
            console.error(`An event could not be delivered: ${String(error)}`);
        }
    }

    /** Cuts off everybody, or the windows of one person. They come back if they may. */
    dropConnections(accountID?: number) {
        const name = accountID === undefined ? undefined : channelsOf(accountID);
        for (const {socket, channels} of this.connections.values()) {
            if (!name || [...channels].some((channel) => name.test(channel))) {
                socket.terminate();
            }
        }
    }

    /** Takes the windows of a person out of a report's channel. */
    leaveReport(accountID: number, reportID: string) {
        const [person, report] = [channelsOf(accountID), channelsOf(reportID, REALTIME_CHANNEL_PREFIX.REPORT)];
        for (const {channels} of this.connections.values()) {
            const joined = [...channels];
            if (joined.some((channel) => person.test(channel))) {
                joined.filter((channel) => report.test(channel)).forEach((channel) => channels.delete(channel));
            }
        }
        this.audience = undefined;
    }

    get connectionCount() {
        return this.connections.size;
    }

    private open(socket: WebSocket) {
        const socketID = `${randomInt(1, 2 ** 31)}.${randomInt(1, 2 ** 31)}`;
        const connection: Connection = {socket, channels: new Set()};
        this.connections.set(socketID, connection);
        socket.on('close', () => {
            this.connections.delete(socketID);
            this.audience = undefined;
        });
        socket.on('error', () => socket.terminate());
        socket.on('message', (text) => {
            try {
                this.receive(socketID, connection, JSON.parse(Buffer.from(text as Buffer).toString()));
            } catch {
                write(socket, 'pusher:error', {code: null, message: 'Not understood'});
            }
        });
        write(socket, 'pusher:connection_established', {socket_id: socketID, activity_timeout: ACTIVITY_TIMEOUT_SECONDS});
    }

    private receive(socketID: string, {socket, channels}: Connection, message: unknown) {
        const {event, data, channel} = fieldsAt(message);
        if (event === 'pusher:ping') {
            write(socket, 'pusher:pong', {});
        } else if (event === 'pusher:subscribe') {
            const name = textOf(fieldsAt(data).channel);
            if (name.startsWith('private-') && fieldsAt(data).auth !== this.authorize(socketID, name)?.auth) {
                write(socket, 'pusher:subscription_error', {type: 'AuthError', error: 'Not authorised', status: 401}, name);
                return;
            }
            channels.add(name);
            this.audience = undefined;
            write(socket, 'pusher_internal:subscription_succeeded', {}, name);
        } else if (event === 'pusher:unsubscribe') {
            channels.delete(textOf(fieldsAt(data).channel));
            this.audience = undefined;
        } else if (typeof event === 'string' && event.startsWith('client-') && typeof channel === 'string' && channels.has(channel)) {
            this.deliver({name: event, channels: [channel], data, socket_id: socketID});
        }
    }

    private deliver(event: unknown) {
        if (!isFields(event) || !Array.isArray(event.channels)) {
            return;
        }
        for (const channel of event.channels.map(textOf)) {
            for (const [socketID, socket] of this.findAudience().sockets.get(channel) ?? []) {
                if (socketID !== event.socket_id) {
                    write(socket, textOf(event.name), event.data, channel);
                }
            }
        }
    }

    /** A message in a large room goes to hundreds, each of whom would else be looked for among all. */
    private findAudience() {
        if (!this.audience) {
            const sockets = new Map<string, Map<string, WebSocket>>();
            for (const [socketID, {socket, channels}] of this.connections) {
                for (const channel of channels) {
                    sockets.set(channel, (sockets.get(channel) ?? new Map<string, WebSocket>()).set(socketID, socket));
                }
            }
            const {USER} = REALTIME_CHANNEL_PREFIX;
            const personal = [...sockets.keys()].filter((channel) => channel.startsWith(USER));
            this.audience = {sockets, channels: groupBy(personal, (channel) => /^\d*/.exec(channel.slice(USER.length))?.[0] ?? '')};
        }
        return this.audience;
    }
}

/** Data travels as text inside the message, also when it is a record. */
function write(socket: WebSocket, event: string, data: unknown, channel?: string) {
    if (socket.readyState === WebSocket.OPEN) {
        socket.send(JSON.stringify({event, channel, data: typeof data === 'string' ? data : JSON.stringify(data)}));
    }
}
