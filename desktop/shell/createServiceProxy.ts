import http from 'node:http';
import type {IncomingMessage, ServerResponse} from 'node:http';
import https from 'node:https';
import net from 'node:net';
import {pipeline} from 'node:stream';
import type {Duplex} from 'node:stream';
import tls from 'node:tls';

/** Paths that belong to the service; everything else is a page or one of its files. */
const COMMANDS = '/api/';
const SERVICE_PATHS = [COMMANDS, '/files/', '/chat-attachments/', '/receipts/', '/app/'];

const isHosted = (service: URL) => service.protocol === 'https:';

/** A hosted service is asked under its own name. The local one makes its links from the name of the pages. */
const getHeaders = ({headers}: IncomingMessage, service: URL) => (isHosted(service) ? {...headers, host: service.host} : headers);

/** Where a redirect leads, if that is away from the client's pages. The local service's own, which play a bank, lead back to them. */
function findOtherHost(location: string, {headers}: IncomingMessage): string | undefined {
    const address = URL.parse(location, `http://${headers.host}`);
    if (address?.protocol === 'new-tallivo:') {
        return undefined;
    }
    const host = address?.host ?? 'nowhere';
    return host === headers.host ? undefined : host;
}

function connect(service: URL, onConnect: () => void): net.Socket {
    const host = service.hostname;
    return isHosted(service)
        ? tls.connect({host, servername: host, port: Number(service.port || 443)}, onConnect)
        : net.connect(Number(service.port || 80), host, onConnect);
}

/** Passes the service's paths on to it, so that pages and service share one origin. */
export function createServiceProxy(serviceURL: string | Promise<string> | undefined) {
    const getService = async () => new URL((await serviceURL) ?? '');
    let isWell = true;

    /** The page takes any failure for a missing network. The first of a row says here what is wrong, such as an address or a certificate. */
    function noteFailure(service: URL, reason: string) {
        if (isWell) {
            console.error(`The service at ${service.origin} can't be used: ${reason}`);
        }
        isWell = false;
    }

    return {
        isForService: (address = '') => serviceURL !== undefined && SERVICE_PATHS.some((prefix) => address.startsWith(prefix)),

        async passOn(request: IncomingMessage, response: ServerResponse) {
            const service = await getService();
            const passedOn = (isHosted(service) ? https : http).request(
                {
                    host: service.hostname,
                    port: service.port,
                    path: request.url,
                    method: request.method,
                    headers: getHeaders(request, service),
                },
                (reply) => {
                    const {statusCode = 502, headers} = reply;
                    const otherHost = headers.location && findOtherHost(headers.location, request);
                    if (request.url?.startsWith(COMMANDS) && statusCode >= 300 && otherHost) {
                        // The page would follow, and take the session along.
                        noteFailure(service, `it redirects commands to ${otherHost}`);
                        reply.destroy();
                        response.writeHead(502).end();
                        return;
                    }
                    isWell = true;
                    response.writeHead(statusCode, headers);
                    // Also ends the answer when the service's connection is cut.
                    pipeline(reply, response, () => {});
                },
            );
            passedOn.on('error', (error: NodeJS.ErrnoException) => {
                if (!response.destroyed) {
                    noteFailure(service, error.message || String(error.code));
                }
                response.destroy();
            });
            response.on('close', () => passedOn.destroy());
            request.pipe(passedOn);
        },

        /** Joins a page's realtime connection with one to the service. */
        async passOnSocket(request: IncomingMessage, socket: Duplex, head: Buffer) {
            const service = await getService();
            const other = connect(service, () => {
                const headers = Object.entries(getHeaders(request, service)).map(([name, value]) => `${name}: ${String(value)}`);
                other.write([`${request.method} ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
                other.write(head);
                other.pipe(socket).pipe(other);
            });
            other.on('error', () => socket.destroy());
            socket.on('close', () => other.destroy());
        },
    };
}
