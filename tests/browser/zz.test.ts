// @ts-nocheck
/* oxlint-disable */
import http from 'node:http';
import {test} from 'vitest';
import * as books from '../../service/books';
import {TestClient} from '../../service/TestClient';
import {newID} from '../../service/chats';
import {setUpClient} from './harness';
const client = setUpClient();
// Keeps signed-in browsers open and runs scripts in them that arrive over HTTP, until one says
// `quit`. The names in `H` are the vocabulary of those scripts. The timeout of 3,000,000 ms leaves
// 50 minutes for it.
test('drive', async () => {
    // Open pages by short name. They outlive a request, so a later script goes on where the last
    // one stopped.
    const S = {};
    let out = [];
    const log = (...a) => out.push(a.map((x) => (typeof x === 'string' ? x : JSON.stringify(x))).join(' '));
    const L = (n) => (n === 'mira' ? 'mira@lumenprint.example' : `${n}@harborandpine.studio`);
    const H = {
        S,
        client,
        books,
        TestClient,
        newID,
        log,
        L,
        // Signs in at the first call for a name and gives the same page from then on, so the
        // listeners are added once per page.
        as: async (n) => {
            if (!S[n]) {
                const p = (S[n] = await client.signInElsewhere(L(n)));
                p.setDefaultTimeout(12000);
                p.on('pageerror', (e) => log('PAGEERROR', e.stack?.slice(0, 300)));
                p.on('response', (r) => r.status() >= 400 && log('HTTP', r.status(), r.url().slice(0, 110)));
            }
            return S[n];
        },
        go: async (p, a) => {
            await p.goto(new URL(a, p.url()).href);
            await p.locator('#splash').waitFor({state: 'detached', timeout: 40000});
            await p.waitForTimeout(1200);
        },
        // Takes the last visible match, as screens further down the stack can hold a button of the
        // same name.
        press: async (p, name) => {
            await p.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
            await new Promise((r) => setTimeout(r, 700));
        },
        pick: async (p, name) => {
            await p.getByRole('menuitem', {name}).last().click();
            await p.waitForTimeout(900);
        },
        menu: async (p) => log('MENU', await p.getByRole('menuitem').allInnerTexts()),
        head: async (p) =>
            log(
                'HEAD',
                new URL(p.url()).pathname,
                (await p.getByTestId('money-header').filter({visible: true}).allInnerTexts()).map((t) => t.replace(/\n/g, ' | ')),
            ),
        shot: (p, n) => p.screenshot({path: `/tmp/read-report/${n}.png`}),
        rep: (id) => books.reportOf(client.service.world, id),
        // A failing step is logged with a screenshot and not thrown, so the steps after it still
        // run.
        step: async (n, p, f) => {
            log('--', n);
            try {
                await f();
            } catch (e) {
                log('FAIL', e.message.slice(0, 350));
                await p.screenshot({path: `/tmp/read-report/fail-${n}.png`});
            }
        },
    };
    await new Promise((done) => {
        const s = http.createServer(async (q, r) => {
            let b = '';
            for await (const c of q) b += c;
            if (b.trim() === 'quit') {
                r.end('bye');
                s.close();
                done();
                return;
            }
            try {
                // The constructor of an async function builds one from text: the keys of `H`
                // become its parameters and the body its code, which can therefore use `await`.
                // Syntax errors land in the same `catch` as failures.
                await new (async () => {}).constructor(...Object.keys(H), b)(...Object.values(H));
            } catch (e) {
                log('ERR', e.message.slice(0, 500));
            }
            r.end(out.join('\n') + '\n');
            // Emptied after each answer, so the next one tells only what was logged since.
            out = [];
        });
        s.requestTimeout = 0;
        s.listen(47391, '127.0.0.1');
    });
}, 3000000);
