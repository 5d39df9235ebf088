// @vitest-environment node
import {mkdirSync, mkdtempSync, writeFileSync} from 'node:fs';
import http from 'node:http';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll, beforeAll, expect, it} from 'vitest';
import {linkToAppAddress, PAGE_ORIGIN, toPageAddress} from './addresses';
import {startPageServer} from './pageServer';
import type {PageServer} from './pageServer';

let server: PageServer;

beforeAll(async () => {
    // The served folder `www` lies one level down, so that a test can ask for something that
    // exists beside it.
    const folder = mkdtempSync(path.join(tmpdir(), 'pages-'));
    const directory = path.join(folder, 'www');
    mkdirSync(path.join(directory, 'assets'), {recursive: true});
    writeFileSync(path.join(directory, 'index.html'), 'start page');
    writeFileSync(path.join(directory, 'assets/main.js'), 'script');
    writeFileSync(path.join(directory, 'assets/page-B3f_x-9Q.js'), 'page');
    writeFileSync(path.join(directory, 'assets/data.xyz'), 'unknown');
    // A path that climbs one level out of `www` would reach this file, so a 404 for it shows that
    // the folder's border holds, not that the file is missing.
    writeFileSync(path.join(folder, 'secret.txt'), 'secret');
    // Without a `port` the system picks a free one, which `request` then reads from `server.port`.
    // Only the one question gets `true`.
    server = await startPageServer({directory, answer: (question) => question === 'requestVisibility'});
});
afterAll(() => server.stop());

/** Unlike `fetch`, sends a path and headers just as they are. */
function request(address: string, {method = 'GET', ...headers}: Record<string, string> = {}) {
    return new Promise<{status?: number; type?: string; policy?: unknown; cache?: string; location?: string; body: string}>(
        (resolve, reject) => {
            http.request({host: '127.0.0.1', port: server.port, path: address, method, headers}, async (reply) => {
                const body = Buffer.concat(await reply.toArray()).toString();
                const {'content-type': type, 'document-policy': policy, 'cache-control': cache, location} = reply.headers;
                resolve({status: reply.statusCode, type, policy, cache, location, body});
            })
                .on('error', reject)
                .end();
        },
    );
}

// A path that is no file gets the start page, so "/r/123?x=1" does too. In "..%2f" the slash is
// still encoded when the URL is parsed, so the climb appears only after decoding and the folder
// check must come after that. "%E0%A4%A" breaks off in the middle of a byte, and decoding it
// throws.
it.each([
    ['/', 200, 'start page', 'text/html'],
    ['/r/123?x=1', 200, 'start page', 'text/html'],
    ['/assets/main.js', 200, 'script', 'text/javascript'],
    ['/assets/data.xyz', 200, 'unknown', 'application/octet-stream'],
    ['/..%2fsecret.txt', 404, '', undefined],
    ['/%E0%A4%A', 404, '', undefined],
])('serves %s with status %i', async (address, status, body, type) => {
    const reply = await request(address);
    expect(reply).toMatchObject({status, body});
    // Text types carry a charset after the semicolon, which is cut off here; a 404 has no type at
    // all.
    expect(reply.type?.split(';')[0]).toBe(type);
    expect(reply.policy).toBe(status === 200 ? 'js-profiling' : undefined);
});

it('lets browsers keep what is named after its content, and never the start page in its place', async () => {
    expect(await request('/assets/page-B3f_x-9Q.js')).toMatchObject({body: 'page', cache: 'max-age=31536000, immutable'});
    // The last name looks like one made from content, but there is no such file, so the start page
    // comes back with status 200. The rule must go by the file found, not by the path asked for:
    // otherwise a browser would keep the start page as that script for a year.
    for (const address of ['/', '/assets/main.js', '/assets/gone-B3f_x-9Q.js']) {
        expect(await request(address)).toMatchObject({status: 200, cache: 'no-cache'});
    }
});

it('answers questions of its own pages only, and nobody who comes under another name', async () => {
    const ask = '/desktop/ask/requestVisibility';
    expect(await request(ask, {method: 'POST', origin: PAGE_ORIGIN})).toMatchObject({status: 200, body: '{"answer":true}'});
    expect(await request(ask, {method: 'POST', origin: 'https://elsewhere.example'})).toMatchObject({status: 403, body: ''});
    // The right origin is not enough: a question must also be a POST.
    expect(await request(ask, {origin: PAGE_ORIGIN})).toMatchObject({status: 403});
    expect(await request('/', {host: 'rebound.example'})).toMatchObject({status: 403, body: ''});
});

it('leads a copied link to where a browser has the client open', async () => {
    // The port comes from the `host` header, not from the port the server listens on, hence 4171
    // here. Without a port the same name is the window's own and is not redirected.
    expect(await request('/r/123?x=1', {host: 'app.localhost:4171'})).toMatchObject({
        status: 307,
        location: 'http://localhost:4171/r/123?x=1',
    });
});

it('needs a folder', async () => {
    // The function is async, so even its first check arrives as a rejection and not as a throw.
    await expect(startPageServer({directory: ''})).rejects.toThrow('The `directory` option is required');
});

it('turns addresses of the client into those of its pages, and links into addresses of the client', () => {
    expect(toPageAddress('app://-/r/1?a=b')).toBe('http://app.localhost/r/1?a=b');
    expect(linkToAppAddress('new-tallivo://new.tallivo.example/transition?exitTo=%2Fr%2F1#end')).toBe(
        'app://-/transition?exitTo=%2Fr%2F1#end',
    );
    // A link without slashes after its scheme has no host to drop; the rest becomes the path.
    expect(linkToAppAddress('new-tallivo:r/1')).toBe('app://-/r/1');
    expect(linkToAppAddress('https://elsewhere.example/r/1')).toBeUndefined();
});
