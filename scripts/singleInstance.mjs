/** One running client for each data folder. A later start hands its link to the first and ends. Needs nothing but Node. */
import {randomUUID} from 'node:crypto';
import {linkSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync} from 'node:fs';
import http from 'node:http';
import path from 'node:path';

function readMark(file) {
    try {
        return readFileSync(file, 'utf8');
    } catch {
        return undefined;
    }
}

function isRunning(processID) {
    try {
        return process.kill(processID, 0);
    } catch {
        return false;
    }
}

/** Gives a link, or nothing, to the client that left this mark. False when it doesn't run. */
async function handOver(mark, link) {
    const patience = new AbortController();
    let timer;
    try {
        const {port, secret, processID} = JSON.parse(mark);
        // While it installs packages or builds it answers nobody. Has it ended, then somebody else may have its port, and never answer.
        timer = setInterval(() => isRunning(processID) || patience.abort(), 3000);
        const response = await fetch(`http://127.0.0.1:${port}/`, {
            method: 'POST',
            headers: {authorization: secret},
            body: link,
            signal: patience.signal,
        });
        return response.ok;
    } catch {
        return false;
    } finally {
        clearInterval(timer);
    }
}

/** Gives a file this name. False when another has it. */
function takeName(draft, file) {
    try {
        linkSync(draft, file);
        return true;
    } catch (error) {
        if (error.code !== 'EEXIST') {
            throw error;
        }
        return false;
    }
}

/** Takes away what a client left that was cut off. A start in the same instant may have put its own mark there since. */
function removeMark(file, deadMark, aside) {
    if (readMark(file) !== deadMark) {
        return;
    }
    try {
        renameSync(file, aside);
    } catch {
        // That start was faster.
        return;
    }
    if (readMark(aside) !== deadMark) {
        takeName(aside, file);
    }
    rmSync(aside);
}

/** Only who can read the user's files knows the secret, so no page and no other user can send links here. */
async function listen(onLink) {
    const secret = randomUUID();
    const server = http.createServer(async (request, response) => {
        if (request.method !== 'POST' || request.headers.authorization !== secret) {
            response.writeHead(403).end();
            return;
        }
        const chunks = await request.toArray();
        onLink(Buffer.concat(chunks).toString());
        response.end();
    });
    await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
    return {server, place: JSON.stringify({port: server.address().port, secret, processID: process.pid})};
}

/** Takes the place of the one instance, and gives what leaves it. Nothing when another has it: that one has got the link. */
export async function claimInstance(folder, link, onLink) {
    const file = path.join(folder, 'instance.json');
    const lastMark = readMark(file);
    if (await handOver(lastMark, link)) {
        return undefined;
    }
    mkdirSync(folder, {recursive: true});
    const {server, place} = await listen(onLink);
    const draft = `${file}.${randomUUID()}`;
    try {
        writeFileSync(draft, place, {mode: 0o600});
        if (lastMark !== undefined) {
            removeMark(file, lastMark, `${draft}.last`);
        }
        // Of two that start together, only one gets the name.
        if (!takeName(draft, file)) {
            server.close();
            await handOver(readMark(file), link);
            return undefined;
        }
    } finally {
        rmSync(draft, {force: true});
    }
    const leave = () => {
        server.close();
        rmSync(file, {force: true});
        process.off('exit', leave);
    };
    process.once('exit', leave);
    return leave;
}
