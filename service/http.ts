import http, {type IncomingMessage, type ServerResponse} from 'node:http';
import {redactText} from '@commonkit/redact';
import {PLAIN_TILE} from './routes';
import {isLocalRequest, Refusal, refuse} from './access';
import {trialPage} from './answers';
import type {Answer, Command} from './Command';
import {trialPages} from './commands';
import {answerPlaces} from './commands/places';
import type {Fault, Faults} from './Faults';
import {readPublicFile, type StoredFile} from './files/Files';
import {mayLoad} from './files/mayLoad';
import {drawReceipt, toPreview} from './files/receipts';
import type {Service} from './Service';

const MAX_BODY_BYTES = 100_000_000;
/** Of all forms that are on their way. To take one apart needs several times its size. */
const MAX_HELD_BYTES = 250_000_000;
/** Of all texts in a form, in letters: ten times an import of ten thousand rows. */
const MAX_TEXT_LENGTH = 30_000_000;
/** Of a form without a session. What the client logs is the longest that it sends in this way. */
const MAX_UNKNOWN_BYTES = 1_000_000;
const TOO_LARGE = 'This is more than can be sent at once';
const TOKEN_NAME = 'name="authToken"\r\n\r\n';
const PLACES_PATH = '/api/Places/';
const FIRST_LOCALE = /^[a-z]{2,3}(-([a-z]{2}|\d{3}))?(?=[,;]|$)/i;
const SHOWN_TYPES = /^(image\/(png|jpeg|gif|webp|svg\+xml)|video\/|audio\/|application\/pdf)/;

let heldBytes = 0;

/**
 * Reads to the end also what can't be taken: whoever is cut off while sending takes it for a bad connection, and sends it again. Gives nothing
 * of a large form that finds no room beside others.
 */
async function readBody(request: IncomingMessage, hold: (bytes: number) => void): Promise<Buffer | undefined> {
    let parts: Buffer[] = [];
    let size = 0;
    let hasRoom = true;
    for await (const part of request as AsyncIterable<Buffer>) {
        size += part.length;
        hasRoom &&= size <= MAX_UNKNOWN_BYTES || heldBytes + part.length <= MAX_HELD_BYTES;
        if (hasRoom && size <= MAX_BODY_BYTES) {
            parts.push(part);
            hold(size);
        } else {
            parts = [];
            hold(0);
        }
    }
    if (size > MAX_BODY_BYTES) {
        refuse(TOO_LARGE);
    }
    return hasRoom ? Buffer.concat(parts) : undefined;
}

/** Whether a form that is not taken apart yet holds a token that counts: before its file, or behind it, where the client names it. */
function hasToken({accounts}: Service, body: Buffer): boolean {
    return [body.indexOf(TOKEN_NAME), body.lastIndexOf(TOKEN_NAME)].some((place) => {
        const start = place + TOKEN_NAME.length;
        const [token = ''] = body.toString('latin1', start, start + 100).split('\r\n');
        return !!accounts.tokenOf(token);
    });
}

async function readForm(service: Service, body: Buffer, type: string | undefined): Promise<Pick<Command, 'fields' | 'files'>> {
    const [fields, files]: [Command['fields'], Command['files']] = [new Map(), new Map()];
    // Without its fields, it is answered as one whose token has ended: the client gets a new one, and sends it again.
    if (!body.length || !type || (body.length > MAX_UNKNOWN_BYTES && !hasToken(service, body))) {
        return {fields, files};
    }
    const form = await new Response(new Uint8Array(body), {headers: {'content-type': type}}).formData();
    let length = 0;
    for (const [field, value] of form) {
        if (typeof value === 'string') {
            length += field.length + value.length;
            if (length > MAX_TEXT_LENGTH) {
                refuse(TOO_LARGE);
            }
            // On its way in a form every line break has become two characters
            fields.set(field, value.replaceAll('\r\n', '\n'));
        } else {
            files.set(field, {name: value.name, type: value.type, bytes: Buffer.from(await value.arrayBuffer())});
        }
    }
    return {fields, files};
}

/** Gives nothing when the sender has to come again later. */
async function readCommand(service: Service, request: IncomingMessage, name: string): Promise<Command | undefined> {
    let held = 0;
    const hold = (bytes: number) => {
        heldBytes += bytes - held;
        held = bytes;
    };
    try {
        const body = await readBody(request, hold);
        const {'content-type': type, 'accept-language': languages = ''} = request.headers;
        return body && {name, locale: FIRST_LOCALE.exec(languages)?.[0], ...(await readForm(service, body, type))};
    } finally {
        hold(0);
    }
}

function allowOrigin({headers}: IncomingMessage, response: ServerResponse) {
    const origin = headers.origin ?? '';
    if (origin) {
        response.setHeader('Access-Control-Allow-Origin', origin);
        response.setHeader('Access-Control-Expose-Headers', 'Date');
        response.setHeader('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '*');
        response.setHeader('Vary', 'Origin');
    }
}

function sendJSON(response: ServerResponse, value: unknown) {
    // The browser would keep a search for an address on disk
    response.writeHead(200, {'Content-Type': 'application/json', 'Cache-Control': 'no-store'});
    response.end(JSON.stringify(value));
}

function sendAnswer(response: ServerResponse, answer: Answer) {
    const {download, page, redirect} = answer;
    if (download) {
        const disposition = `attachment; filename*=UTF-8''${encodeURIComponent(download.name)}`;
        response.writeHead(200, {'Content-Type': download.type, 'Content-Disposition': disposition}).end(download.bytes);
    } else if (page) {
        const policy = "default-src 'none'; style-src 'unsafe-inline'; font-src data:";
        response.writeHead(200, {
            'Content-Type': 'text/html; charset=utf-8',
            'Content-Security-Policy': policy,
            'Cache-Control': 'no-store',
        });
        response.end(page);
    } else if (redirect) {
        response.writeHead(303, {Location: redirect}).end();
    } else {
        sendJSON(response, answer);
    }
}

function sendFault(response: ServerResponse, fault: Fault) {
    if ('silence' in fault) {
        response.destroy();
    } else if ('status' in fault) {
        response.writeHead(fault.status).end();
    } else {
        sendJSON(response, {lodexData: [], ...fault});
    }
}

/** Drawn receipts, pictures of the product, and what people have sent. */
function findFile(service: Service, address: string, viewerID = 0): StoredFile | undefined {
    const [id = '', ...rest] = address.split('/');
    if (id === 'tiles') {
        return PLAIN_TILE;
    }
    if (id === 'receipts') {
        return drawReceipt(service.world, rest.join('/'), viewerID);
    }
    if (id === 'public') {
        return readPublicFile(rest.join('/'));
    }
    return mayLoad(service, viewerID, id) ? service.files.read(id) : undefined;
}

/** The bytes that a request asks for, as a player does to jump within a video. Anything odd gets the whole file. */
function readRange({headers}: IncomingMessage, size: number) {
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    const first = Number(from);
    const last = Math.min(to ? Number(to) : size, size - 1);
    return first <= last ? {first, last} : undefined;
}

async function sendFile(response: ServerResponse, service: Service, address: string, token: string | null) {
    const file = await toPreview(address, findFile(service, address, service.accounts.viewerOf(token ?? '')));
    if (!file) {
        response.writeHead(404).end();
        return;
    }
    const range = readRange(response.req, file.bytes.length);
    response.writeHead(range ? 206 : 200, {
        'Accept-Ranges': 'bytes',
        ...(range && {'Content-Range': `bytes ${range.first}-${range.last}/${file.bytes.length}`}),
        'Content-Type': file.type || 'application/octet-stream',
        'Content-Disposition': SHOWN_TYPES.test(file.type) ? 'inline' : 'attachment',
        // People upload what they like; none of it may run as a page of the client. The browser's PDF viewer needs to run.
        ...(file.type === 'application/pdf' ? {} : {'Content-Security-Policy': "sandbox; default-src 'none'; style-src 'unsafe-inline'"}),
        'X-Content-Type-Options': 'nosniff',
        // The browser would keep the address on disk, and the token with it.
        'Cache-Control': token === null ? 'private, max-age=86400' : 'no-store',
    });
    response.end(range ? file.bytes.subarray(range.first, range.last + 1) : file.bytes);
}

async function respond(service: Service, faults: Faults, request: IncomingMessage, response: ServerResponse) {
    if (!isLocalRequest(request)) {
        response.writeHead(403).end();
        return;
    }
    allowOrigin(request, response);
    const {pathname, searchParams} = new URL(request.url ?? '/', 'http://localhost');
    if (request.method === 'OPTIONS') {
        response.writeHead(204).end();
        return;
    }
    if (request.method === 'HEAD') {
        // How clients ask whether the service can be reached.
        response.writeHead(200).end();
        return;
    }
    if (pathname.startsWith('/files/')) {
        await sendFile(response, service, pathname.slice('/files/'.length), searchParams.get('encryptedAuthToken'));
        return;
    }
    const places = pathname.startsWith(PLACES_PATH) ? answerPlaces(pathname.slice(PLACES_PATH.length), searchParams) : undefined;
    if (places) {
        sendJSON(response, places);
        return;
    }
    const [, name, path] = /^\/api\/(\w+)(?:\/([\w/-]*))?$/.exec(pathname) ?? [];
    const isPage = !!name && Object.hasOwn(trialPages, name);
    if (path !== undefined && !isPage) {
        response.writeHead(404).end();
        return;
    }
    if (!name || (request.method !== 'POST' && !isPage)) {
        response.writeHead(name ? 405 : 404).end();
        return;
    }
    const command = await readCommand(service, request, name);
    if (!command) {
        // With any other status the client would give up what it can't send while the service answers others
        response.writeHead(429).end();
        return;
    }
    if (isPage) {
        command.fields = new Map([...searchParams, ...command.fields]);
        if (path) {
            command.fields.set('path', path);
        }
    }
    const fault = faults.next(name);
    if (fault) {
        sendFault(response, fault);
        return;
    }
    const answer = service.answer(command);
    answer.download ??= await answer.comingDownload;
    await faults.waitFor(name);
    const isRefusedPage = isPage && answer.jsonCode !== 200;
    sendAnswer(response, isRefusedPage ? trialPage(command, {title: 'That did not work', text: answer.message ?? ''}) : answer);
}

export function createServer(service: Service, faults: Faults) {
    return http.createServer((request, response) => {
        respond(service, faults, request, response).catch((error: unknown) => {
            if (error instanceof Refusal) {
                sendJSON(response, {lodexData: [], ...error.answer});
                return;
            }
            // The address of a file carries the token of whoever loads it
            service.say(redactText(`Failed at ${request.url}: ${error instanceof Error ? error.stack : String(error)}`));
            if (!response.headersSent) {
                response.writeHead(500);
            }
            response.end();
        });
    });
}
