// @vitest-environment node
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {expect, onTestFinished, test} from 'vitest';
import {claimInstance} from './singleInstance.mjs';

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
    const ends = (await Promise.all(['a', 'b', 'c', 'd'].map(start))).filter((leave) => leave !== undefined);
    expect(ends).toHaveLength(1);
    expect(links).toHaveLength(3);

    expect(await start('later')).toBeUndefined();
    expect(links.at(-1)).toBe('later');
    ends[0]?.();
    expect(fs.readdirSync(folder)).toEqual([]);
});
