import {readFile, stat} from 'node:fs/promises';
import http from 'node:http';
import net from 'node:net';
import path from 'node:path';

const CONTENT_TYPES: Record<string, string> = {
    '.html': 'text/html; charset=utf-8',
    '.js': 'text/javascript; charset=utf-8',
    '.css': 'text/css; charset=utf-8',
    '.json': 'application/json',
    '.svg': 'image/svg+xml',
    '.png': 'image/png',
    '.woff': 'font/woff',
    '.woff2': 'font/woff2',
    '.ttf': 'font/ttf',
    '.mp3': 'audio/mpeg',
    '.wasm': 'application/wasm',
};

/** Paths that belong to the service; everything else is a page or one of its files. */
const SERVICE_PATHS = ['/api/', '/files/', '/chat-attachments/', '/receipts/', '/app/'];

type PageServerOptions = {
    /** Folder of the client's pages. */
    directory: string;
    /** Start page, served as that name plus ".html" for every path that is no file. */
    file?: string;
    /** Where the service listens; its paths are passed on, so that pages and service share one origin. */
    serviceURL?: string;
    port?: number;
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
export async function startPageServer({directory, file = 'index', serviceURL, port = 0}: PageServerOptions) {
    const root = path.resolve(directory);
    const service = serviceURL ? new URL(serviceURL) : undefined;
    const isForService = (address = '') => service !== undefined && SERVICE_PATHS.some((prefix) => address.startsWith(prefix));

    const server = http.createServer((request, response) => {
        if (service && isForService(request.url)) {
            const passedOn = http.request(
                {host: service.hostname, port: service.port, path: request.url, method: request.method, headers: request.headers},
                (answer) => {
                    response.writeHead(answer.statusCode ?? 502, answer.headers);
                    answer.pipe(response);
                },
            );
            passedOn.on('error', () => response.destroy());
            response.on('close', () => passedOn.destroy());
            request.pipe(passedOn);
            return;
        }
        void findFile(root, request.url ?? '/', `${file}.html`)
            .then(async (found) => (found ? {found, content: await readFile(found)} : undefined))
            .catch(() => undefined)
            .then((answer) => {
                if (!answer) {
                    response.writeHead(404).end();
                    return;
                }
                response.writeHead(200, {
                    'content-type': CONTENT_TYPES[path.extname(answer.found)] ?? 'application/octet-stream',
                    'document-policy': 'js-profiling',
                });
                response.end(answer.content);
            });
    });

    server.on('upgrade', (request, socket, head) => {
        if (!service || !isForService(request.url)) {
            socket.destroy();
            return;
        }
        const other = net.connect(Number(service.port), service.hostname, () => {
            const headers = request.rawHeaders.flatMap((name, index, all) => (index % 2 === 0 ? [`${name}: ${all[index + 1]}`] : []));
            other.write([`${request.method} ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
            other.write(head);
            other.pipe(socket).pipe(other);
        });
        other.on('error', () => socket.destroy());
        socket.on('error', () => other.destroy());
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
        stop: () => {
            server.closeAllConnections();
            return new Promise<void>((resolve) => server.close(() => resolve()));
        },
    };
}
