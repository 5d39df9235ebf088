import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {Vault} from './Vault';

let folder: string;
let vault: Vault;

/** A full disk takes the beginning of what is written. */
function fillDisk() {
    const {writeFileSync} = fs;
    const write = vi.spyOn(fs, 'writeFileSync').mockImplementation((file, data, options) => {
        writeFileSync(file, `${data as string}`.slice(0, -5), options);
        throw new Error('ENOSPC: no space left on device, write');
    });
    return () => write.mockRestore();
}

function change(key: string) {
    const write = {scope: 'shared', method: 'set', key, value: {text: `Zoë’s ${key}`}} as const;
    vault.keep([write], new Map([[1, [{lodexMethod: 'set', key, value: write.value}]]]));
    vault.write(write);
}

/** What a service knows that starts after a crash. */
function startAgain() {
    vault.close();
    vault = new Vault(folder);
    return vault.entries('shared').map(([key]) => key);
}

beforeEach(() => {
    folder = fs.mkdtempSync(path.join(os.tmpdir(), 'vault-test-'));
    vault = new Vault(folder);
    vault.save();
    change('first');
});

afterEach(() => {
    vi.restoreAllMocks();
    vault.close();
    fs.rmSync(folder, {recursive: true});
});

test('a change for which the disk has no room leaves nothing behind, and those before and after it stay', () => {
    const makeRoom = fillDisk();
    expect(() => change('refused')).toThrow('ENOSPC');
    makeRoom();
    change('second');
    expect(startAgain()).toEqual(['first', 'second']);

    const fillAgain = fillDisk();
    expect(() => change('refused')).toThrow('ENOSPC');
    vi.spyOn(console, 'error').mockReturnValue();
    expect(startAgain()).toEqual(['first', 'second']);
    fillAgain();
    change('third');
    expect(startAgain()).toEqual(['first', 'second', 'third']);
    expect(vault.lastUpdateID(1)).toBe(4);
});

test('a snapshot for which the disk has no room costs none of the later changes', () => {
    const makeRoom = fillDisk();
    expect(() => vault.save()).toThrow('ENOSPC');
    makeRoom();
    change('second');
    expect(startAgain()).toEqual(['first', 'second']);
    vault.save();
    change('third');
    expect(startAgain()).toEqual(['first', 'second', 'third']);
});

test('an empty mark keeps no start waiting, and a damaged file is named', () => {
    vault.close();
    fs.writeFileSync(path.join(folder, 'in-use'), '');
    vault = new Vault(folder);
    expect(vault.entries('shared')).toHaveLength(1);
    for (const name of ['changes-1.jsonl', 'records.json']) {
        fs.writeFileSync(path.join(folder, name), '{"wri{"writes":[]}\n');
        expect(startAgain).toThrow(`The records in ${path.join(folder, name)} are damaged.`);
    }
});
