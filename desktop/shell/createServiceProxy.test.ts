// @vitest-environment node
import http from 'node:http';
import type {AddressInfo} from 'node:net';
import {tmpdir} from 'node:os';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import {readServiceURL} from '../readServiceURL';
import {startPageServer} from './pageServer';
import type {PageServer} from './pageServer';

let service: http.Server;
let pages: PageServer;

beforeEach(async () => {
    // Each path plays one behaviour of a service; those not named here redirect to another host.
    service = http.createServer((request, response) => {
        if (request.url === '/api/Cut') {
            // Promises 100 bytes and cuts the connection once 14 are written, so the status has
            // gone out before the failure.
            response.writeHead(200, {'content-length': 100}).write('half an answer', () => request.socket.destroy());
        } else if (request.url === '/api/BankPage') {
            // A local service receives the host name of the pages unchanged, so this address leads
            // back to the page server.
            response.writeHead(303, {location: `http://${request.headers.host}/done`}).end();
        } else if (request.url === '/api/SignInPage') {
            response.writeHead(303, {location: '/transition'}).end();
        } else {
            response.writeHead(307, {location: `http://elsewhere.example${request.url}`}).end();
        }
    });
    await new Promise<void>((resolve) => service.listen(0, '127.0.0.1', resolve));
    const serviceURL = `http://127.0.0.1:${(service.address() as AddressInfo).port}`;
    pages = await startPageServer({directory: tmpdir(), serviceURL});
});
afterEach(async () => {
    service.close();
    await pages.stop();
});

const toPage = (path: string) => `http://127.0.0.1:${pages.port}${path}`;
/**
 * Redirects are not followed, so that the tests can read their location.
 */
const send = (path: string) => fetch(toPage(path), {method: 'POST', redirect: 'manual'});

it('ends an answer whose connection is cut', async () => {
    const reply = await send('/api/Cut');
    await expect(reply.text()).rejects.toThrow('terminated');
});

it('lets a page of the service lead back to the client', async () => {
    // One location is absolute and one relative; both resolve to the host that the page asked, so
    // neither counts as leading away.
    expect((await send('/api/BankPage')).headers.get('location')).toBe(toPage('/done'));
    expect((await send('/api/SignInPage')).headers.get('location')).toBe('/transition');
});

it('sends no command to where the service redirects it, and says once why the service can not be used', async () => {
    const say = vi.spyOn(console, 'error').mockReturnValue();
    expect((await send('/api/AddComment')).status).toBe(502);
    // Only commands are stopped at a redirect. This reply passes, and also marks the service as
    // well again, so the next failure is reported anew.
    expect((await send('/files/1.png')).headers.get('location')).toBe('http://elsewhere.example/files/1.png');
    service.close();
    // Connections kept open would outlive close(), and could still answer the next request.
    service.closeAllConnections();
    await expect(send('/api/AddComment')).rejects.toThrow('fetch failed');
    await expect(send('/api/AddComment')).rejects.toThrow('fetch failed');
    // Three failures give two messages: the redirected command, then the first of the two failed
    // connections. The second of that row stays silent.
    expect(say.mock.calls.map(String)).toEqual([
        expect.stringContaining('it redirects commands to elsewhere.example'),
        expect.stringContaining("can't be used"),
    ]);
    say.mockRestore();
});

it.each(['service.example', 'localhost:4170', 'ftp://service.example', 'https://service.example/behind', ''])(
    'takes no service at "%s"',
    (text) => {
        // 'localhost:4170' does parse as a URL, but with 'localhost:' as its protocol.
        expect(() => readServiceURL(text)).toThrow('SERVICE_URL');
        // The accepted address is the same in every row, and loses its closing slash.
        expect(readServiceURL('https://service.example/')).toBe('https://service.example');
    },
);
