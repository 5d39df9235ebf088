// @vitest-environment node
import {spawn} from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {expect, onTestFinished, test, vi} from 'vitest';
import {claimInstance} from './singleInstance.mjs';

// The left-over mark names no process and a port where no client answers, so handing over to it
// fails and each start goes on to claim the name.
test.each([
    ['', undefined],
    [' after one that was cut off', '{"port":1,"secret":"x"}'],
])('of several starts in one instant%s one goes on, and gets the links of the others', async (_when, lastMark) => {
    const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'instance-'));
    onTestFinished(() => fs.rmSync(folder, {recursive: true}));
    if (lastMark) {
        fs.writeFileSync(path.join(folder, 'instance.json'), lastMark);
    }
    const links: string[] = [];
    const start = (link: string) => claimInstance(folder, link, (laterLink: string) => links.push(laterLink));
    // Each call reads the mark before its first await, so all four see the same old one. One gets
    // a function to leave with; the other three get undefined.
    const ends = (await Promise.all(['a', 'b', 'c', 'd'].map(start))).filter((leave) => leave !== undefined);
    expect(ends).toHaveLength(1);
    // The winner's own link isn't handed to its callback, so four starts give three links.
    expect(links).toHaveLength(3);

    expect(await start('later')).toBeUndefined();
    expect(links.at(-1)).toBe('later');
    ends[0]?.();
    // Leaving removes the mark; drafts and the old mark set aside must be gone already.
    expect(fs.readdirSync(folder)).toEqual([]);
});

test('a start while the first one builds, and so answers nobody, does not take its place', async () => {
    const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'instance-'));
    // Blocking the thread for 5 seconds outlasts the 3-second check of whether the process runs,
    // so a start that gave up on a silent but living client would fail here.
    const script = `
        import {claimInstance} from ${JSON.stringify(new URL('./singleInstance.mjs', import.meta.url).href)};
        await claimInstance(${JSON.stringify(folder)}, '', (link) => process.stdout.write(link, () => process.exit()));
        process.stdout.write('builds ', () => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 5000));
    `;
    const first = spawn(process.execPath, ['--input-type=module', '--eval', script], {stdio: ['ignore', 'pipe', 'inherit']});
    onTestFinished(() => {
        first.kill();
        fs.rmSync(folder, {recursive: true});
    });
    const said: string[] = [];
    first.stdout.on('data', (data) => said.push(String(data)));
    await vi.waitUntil(() => said.length > 0, 10_000);
    expect(await claimInstance(folder, 'later', () => {})).toBeUndefined();
    // The link comes through the child's output, which may arrive after the answer to the
    // handover.
    await vi.waitFor(() => expect(said.join('')).toBe('builds later'));
});
