import {readFile, stat} from 'node:fs/promises';
import http from 'node:http';
import type {IncomingMessage, ServerResponse} from 'node:http';
import path from 'node:path';
import {PAGE_ORIGIN} from './addresses';
import {createServiceProxy} from './createServiceProxy';

const CONTENT_TYPES: Record<string, string> = {
    '.html': 'text/html; charset=utf-8',
    '.js': 'text/javascript; charset=utf-8',
    '.mjs': 'text/javascript; charset=utf-8',
    '.css': 'text/css; charset=utf-8',
    '.json': 'application/json',
    '.svg': 'image/svg+xml',
    '.png': 'image/png',
    '.jpg': 'image/jpeg',
    '.webp': 'image/webp',
    '.woff': 'font/woff',
    '.woff2': 'font/woff2',
    '.ttf': 'font/ttf',
    '.mp3': 'audio/mpeg',
    '.mp4': 'video/mp4',
    '.wasm': 'application/wasm',
};

/** Under these, the desktop process itself answers. */
const QUESTION_PATH = '/desktop/ask/';
const OFFER_PATH = '/desktop/file/';

/** A page elsewhere can give its own host name the address of this machine; it must find nothing here. */
const OWN_HOSTS = /^(app\.localhost|localhost(:\d+)?|127\.0\.0\.1(:\d+)?)$/;

/** Copied links name the window's own host; in a browser, the client and who is signed in there live at the plain one. */
const LINKED_HOST = /^app\.(localhost:\d+)$/;

/** Nor may such a page send commands or open a socket; the browser names it as the origin. */
function isOwnRequest({headers: {host = '', origin}}: IncomingMessage): boolean {
    return OWN_HOSTS.test(host) && (origin === undefined || origin === `http://${host}` || origin === PAGE_ORIGIN);
}

/** The build names its files after what they hold: such a file never changes. */
const NAMED_AFTER_CONTENT = /[\\/]assets[\\/][^\\/]+-[\w-]{8}\.\w+$/;

type PageServerOptions = {
    /** Folder of the client's pages. */
    directory: string;
    /** Start page, served as that name plus ".html" for every path that is no file. */
    file?: string;
    /** Where the service listens; its paths are passed on, so that pages and service share one origin. */
    serviceURL?: string | Promise<string>;
    port?: number;
    /** Pages wait for it, so that the window can be prepared while it already loads. */
    isReady?: Promise<void>;
    /** Answers a question for which a page stops until it knows. */
    answer?: (question: string) => unknown;
};

/** The file behind a request's path, or nothing when the path leads outside the folder or does not decode. */
async function findFile(directory: string, address: string, startPage: string): Promise<string | undefined> {
    let decoded: string;
    try {
        decoded = decodeURIComponent(new URL(address, 'http://pages').pathname);
    } catch {
        return undefined;
    }
    const wanted = path.join(directory, decoded);
    if (wanted !== directory && !wanted.startsWith(directory + path.sep)) {
        return undefined;
    }
    const isFile = await stat(wanted).then(
        (found) => found.isFile(),
        () => false,
    );
    return isFile ? wanted : path.join(directory, startPage);
}

/** Serves the client's pages on a loopback port, with the service's paths passed on to it. */
export async function startPageServer({directory, file = 'index', serviceURL, port = 0, isReady, answer}: PageServerOptions) {
    if (!directory) {
        throw new Error('The `directory` option is required');
    }
    const root = path.resolve(directory);
    const offers = new Map<string, string>();
    const {isForService, passOn, passOnSocket} = createServiceProxy(serviceURL);

    /** The browser names the page that asks, and a page cannot change that. */
    function answerQuestion(request: IncomingMessage, response: ServerResponse, question: string) {
        if (request.method !== 'POST' || request.headers.origin !== PAGE_ORIGIN || !answer) {
            response.writeHead(403).end();
            return;
        }
        response.writeHead(200, {'content-type': 'application/json'}).end(JSON.stringify({answer: answer(question)}));
    }

    /** Hands a file from elsewhere on as one of our own, since the window saves only those under a name that we choose. */
    async function passOnFile(response: ServerResponse, id: string) {
        const url = offers.get(id);
        offers.delete(id);
        const reply = url ? await fetch(url) : undefined;
        if (!reply?.ok || !reply.body) {
            response.writeHead(404).end();
            return;
        }
        response.writeHead(200, {
            'content-type': reply.headers.get('content-type') ?? 'application/octet-stream',
            'content-disposition': 'attachment',
        });
        for await (const chunk of reply.body) {
            if (!response.write(chunk)) {
                await new Promise((resolve) => response.once('drain', resolve).once('close', resolve));
            }
            if (response.destroyed) {
                return;
            }
        }
        response.end();
    }

    async function servePage(request: IncomingMessage, response: ServerResponse) {
        const found = await findFile(root, request.url ?? '/', `${file}.html`);
        const content = found && (await readFile(found));
        if (!content) {
            response.writeHead(404).end();
            return;
        }
        if (found.endsWith('.html')) {
            await isReady;
        }
        response.writeHead(200, {
            'content-type': CONTENT_TYPES[path.extname(found)] ?? 'application/octet-stream',
            'document-policy': 'js-profiling',
            // A script that the browser keeps, it also keeps compiled.
            'cache-control': NAMED_AFTER_CONTENT.test(found) ? 'max-age=31536000, immutable' : 'no-cache',
        });
        response.end(content);
    }

    async function handle(request: IncomingMessage, response: ServerResponse) {
        const {url = '/', headers} = request;
        const plainHost = LINKED_HOST.exec(headers.host ?? '')?.[1];
        if (plainHost) {
            response.writeHead(307, {location: `http://${plainHost}${url}`}).end();
        } else if (!isOwnRequest(request)) {
            response.writeHead(403).end();
        } else if (url.startsWith(QUESTION_PATH)) {
            answerQuestion(request, response, url.slice(QUESTION_PATH.length));
        } else if (url.startsWith(OFFER_PATH)) {
            await passOnFile(response, url.slice(OFFER_PATH.length));
        } else if (isForService(url)) {
            await passOn(request, response);
        } else {
            await servePage(request, response);
        }
    }

    const server = http.createServer((request, response) => {
        handle(request, response).catch(() => {
            if (response.headersSent) {
                response.destroy();
            } else {
                response.writeHead(404).end();
            }
        });
    });

    server.on('upgrade', (request, socket, head) => {
        socket.on('error', () => socket.destroy());
        if (!isForService(request.url) || !isOwnRequest(request)) {
            socket.destroy();
            return;
        }
        passOnSocket(request, socket, head).catch(() => socket.destroy());
    });

    await new Promise<void>((resolve, reject) => {
        server.once('error', reject);
        server.listen(port, '127.0.0.1', resolve);
    });
    const address = server.address();
    const listeningPort = typeof address === 'object' && address ? address.port : port;
    return {
        port: listeningPort,
        url: `http://localhost:${listeningPort}/`,
        /** Gives a file from elsewhere a path of our own, from which it can be had once. */
        offerFile: (url: string) => {
            const id = crypto.randomUUID();
            offers.set(id, url);
            return OFFER_PATH + id;
        },
        stop: () => {
            server.closeAllConnections();
            return new Promise<void>((resolve) => server.close(() => resolve()));
        },
    };
}

export type PageServer = Awaited<ReturnType<typeof startPageServer>>;
