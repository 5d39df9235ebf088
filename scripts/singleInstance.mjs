/** One running client for each data folder. A later start hands its link to the first and ends. Needs nothing but Node. */
import {randomUUID} from 'node:crypto';
import {linkSync, mkdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import http from 'node:http';
import path from 'node:path';

/** Gives a link, or nothing, to the client that already runs. False when there is none. */
async function handOver(file, link) {
    try {
        const {port, secret} = JSON.parse(readFileSync(file, 'utf8'));
        const response = await fetch(`http://127.0.0.1:${port}/`, {
            method: 'POST',
            headers: {authorization: secret},
            body: link,
            signal: AbortSignal.timeout(3000),
        });
        return response.ok;
    } catch {
        return false;
    }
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
    return {server, place: JSON.stringify({port: server.address().port, secret})};
}

/** Takes the place of the one instance, and gives what leaves it. Nothing when another has it: that one has got the link. */
export async function claimInstance(folder, link, onLink) {
    const file = path.join(folder, 'instance.json');
    if (await handOver(file, link)) {
        return undefined;
    }
    mkdirSync(folder, {recursive: true});
    const {server, place} = await listen(onLink);
    const draft = `${file}.${process.pid}`;
    writeFileSync(draft, place, {mode: 0o600});
    // What is there was left by a client that was cut off.
    rmSync(file, {force: true});
    try {
        // Of two that start together, only one gets the name.
        linkSync(draft, file);
    } catch {
        server.close();
        await handOver(file, link);
        return undefined;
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
