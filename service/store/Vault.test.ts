/*
 * Exercises the store against a real temporary folder, provoking full disks, crashes, lost files
 * and rival services. Before each test a vault takes its first snapshot, which makes it generation
 * 1, and then logs one change, so account 1 already stands at update 2. The tests then disturb the
 * files, the clock or the mark, and mostly judge by what a newly started vault reads back. What
 * the old vault still holds in memory therefore doesn't count. Mocks are restored before the
 * folder is removed, as cleaning up needs the real functions.
 */
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {Vault} from './Vault';

let folder: string;
let vault: Vault;

/** A full disk takes the beginning of what is written. */
function fillDisk() {
    // Taken before the spy replaces it, or the mock would call itself without end.
    const {writeFileSync} = fs;
    const write = vi.spyOn(fs, 'writeFileSync').mockImplementation((file, data, options) => {
        writeFileSync(file, `${data as string}`.slice(0, -5), options);
        throw new Error('ENOSPC: no space left on device, write');
    });
    return () => write.mockRestore();
}

/**
 * Follows the order of a real command: first memory, then the log. When keep() throws, the record
 * stays in this vault's memory but not on disk. The ë and the curly quote take more bytes than
 * characters, so a log size counted in characters would make the next append cut off the end of
 * this line.
 */
function change(key: string) {
    const write = {scope: 'shared', method: 'set', key, value: {text: `Zoë’s ${key}`}} as const;
    vault.write(write);
    vault.keep([write], new Map([[1, [{lodexMethod: 'set', key, value: write.value}]]]));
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
    // The mark can't be written either while the disk is full; the vault only reports that and
    // starts all the same.
    vi.spyOn(console, 'error').mockReturnValue();
    expect(startAgain()).toEqual(['first', 'second']);
    fillAgain();
    change('third');
    expect(startAgain()).toEqual(['first', 'second', 'third']);
    // 2, 3 and 4 went to the three changes that were kept. The refused ones used up no number,
    // since history is extended only after the append.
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

test('a log that is taken away while the service runs costs none of the changes', () => {
    change('second');
    // The next append finds the file shorter than the size it remembers, and so takes a snapshot
    // from memory, which still has all three records.
    fs.rmSync(path.join(folder, 'changes-1.jsonl'));
    change('third');
    expect(startAgain()).toEqual(['first', 'second', 'third']);
});

test('an empty mark keeps no start waiting, and a damaged file is named', () => {
    vault.close();
    fs.writeFileSync(path.join(folder, 'in-use'), '');
    vault = new Vault(folder);
    expect(vault.entries('shared')).toHaveLength(1);
    for (const name of ['changes-1.jsonl', 'records.json']) {
        // The line end matters: without it the line in the log would pass for one cut short by a
        // crash, and be skipped. In the second round both files are damaged, but the snapshot is
        // read first and so is the one named.
        fs.writeFileSync(path.join(folder, name), '{"wri{"writes":[]}\n');
        expect(startAgain).toThrow(`The records in ${path.join(folder, name)} are damaged.`);
    }
    // Cut short at the end of a line
    fs.writeFileSync(path.join(folder, 'records.json'), '{"writes":[],"told":[]}\n');
    // Every line can be read, but none gives a generation, which the last line of a snapshot must.
    expect(startAgain).toThrow('are damaged');
});

test('a folder that takes long to read is nobody else’s meanwhile', () => {
    startAgain();
    // A start dates its mark 60 seconds ahead, so after 40 seconds it is not yet stale. The spy
    // still passes the inner call through to the real clock, as its return value is not set until
    // then.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 40_000);
    expect(() => new Vault(folder)).toThrow('already uses');
});

test('a service that was taken for gone changes nothing any more, also once the other one has ended', () => {
    // The parent process is surely running and has another number than this one.
    fs.writeFileSync(path.join(folder, 'in-use'), `${process.ppid}`);
    expect(() => change('late')).toThrow('has taken over');
    expect(startAgain()).toEqual(['first']);

    const heldUp = vault;
    // 80 seconds on, the mark dated 60 ahead is 20 seconds old, past the 10 it may be, so a second
    // vault may start.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 80_000);
    vault = new Vault(folder);
    change('second');
    vault.close();
    vault = heldUp;
    // No mark is left to name another owner, so only the 20 seconds since its own last mark tell
    // this vault that it was held up.
    expect(() => change('late')).toThrow('has taken over');
    expect(startAgain()).toEqual(['first', 'second']);
});

test('what a crowd is told is kept once, and each of them gets what they missed under their own numbers', () => {
    const crowd = Array.from({length: 800}, (_, place) => place + 1);
    const tell = (text: string) => {
        const data = (accountID: number) =>
            [{lodexMethod: 'merge', key: 'room', value: {text, ...(accountID === 2 && {isYours: true})}}] as const;
        vault.keep([], new Map(crowd.map((accountID) => [accountID, [...data(accountID)]])));
    };
    const missed = (accountID: number, lastUpdateID: number) =>
        vault.updatesSince(accountID, lastUpdateID)?.map((update) => [update.lastUpdateID, ...update.data.map(({value}) => value)]);
    const [one, other] = ['a'.repeat(1000), 'b'.repeat(1000)];
    tell(one);
    tell(other);
    // The first round reads the news back from the log, the second from a snapshot.
    for (const keep of [() => {}, () => vault.save()]) {
        keep();
        const sizes = fs.readdirSync(folder).map((name) => fs.statSync(path.join(folder, name)).size);
        // A copy for each of the 800 accounts would take 800,000 characters for one message alone.
        expect(Math.max(...sizes)).toBeLessThan(40_000);
        startAgain();
        // The first account has heard of one more change
        expect(missed(1, 2)).toEqual([
            [3, {text: one}],
            [4, {text: other}],
        ]);
        expect(missed(2, 2)).toEqual([[3, {text: other, isYours: true}]]);
        expect(missed(800, 3)).toEqual([]);
    }
});

test('a field that is named like a part of every object opens no record, neither at once nor when it is read again', () => {
    const fields = '"__proto__":{"visibility":"public"},"constructor":{"prototype":{"visibility":"public"}}';
    // JSON.parse makes `__proto__` a field of its own, where an object literal would set the
    // prototype.
    const value = JSON.parse(`{"name":"Ours",${fields}}`) as object;
    const write = {scope: 'shared', method: 'merge', key: 'workspace', value} as const;
    vault.keep([write], new Map());
    // The live write merges with merged(), the replay after a start with mergedInPlace(), so both
    // are tried.
    vault.write(write);
    for (const begin of [() => {}, startAgain]) {
        begin();
        expect(vault.read('shared', 'workspace')).toHaveProperty('name', 'Ours');
        expect(vault.read('shared', 'workspace')).not.toHaveProperty('visibility');
        expect({}).not.toHaveProperty('visibility');
    }
});

test('of much news everybody keeps the latest, and whoever has heard nothing for long still gets the next number', () => {
    vault.close();
    vault = new Vault(folder, 10_000);
    const tell = (accountID: number, text: string) =>
        vault.keep([], new Map([[accountID, [{lodexMethod: 'set', key: 'news', value: text}]]]));
    tell(3, 'once');
    for (let time = 0; time < 100; time++) {
        tell(1, `${time}`.padEnd(1000));
        tell(2, `${time}`.padEnd(1000));
    }
    vault.save();
    // Each round of forgetOldNews() adds about 2,100 characters, one update for each of the two
    // busy accounts. The fifth passes 10,000, so five updates stay for each.
    expect(fs.statSync(path.join(folder, 'records.json')).size).toBeLessThan(15_000);
    startAgain();
    // The first account has heard of one more change
    expect([1, 2, 3].map((accountID) => vault.lastUpdateID(accountID))).toEqual([102, 101, 2]);
    // Updates 98 to 102 are kept. After 98 four are due and four are there; after 90 twelve would
    // be due, so the answer is undefined and not a list with gaps.
    expect(vault.updatesSince(1, 98)).toHaveLength(4);
    expect(vault.updatesSince(1, 90)).toBeUndefined();
});

test('a crash while a snapshot is taken leaves nothing behind, and a copy that was put back hears nothing of later days', () => {
    const [records, firstLog] = [path.join(folder, 'records.json'), path.join(folder, 'changes-1.jsonl')];
    const copy = fs.readFileSync(records);
    const log = fs.readFileSync(firstLog);
    vault.save();
    change('second');
    fs.writeFileSync(`${records}.new`, '{"writes":[');
    // Together with the draft this is what crashes around a snapshot can leave. The snapshot is of
    // generation 2, so the old log is deleted unread.
    fs.writeFileSync(firstLog, log);
    expect(startAgain()).toEqual(['first', 'second']);
    expect(fs.readdirSync(folder).toSorted()).toEqual(['changes-2.jsonl', 'in-use', 'records.json']);

    fs.writeFileSync(records, copy);
    expect(startAgain()).toEqual([]);
    // This snapshot becomes generation 2 again, and the log of that name still holds "second".
    // Unless save() removed it first, the next start would replay it.
    vault.save();
    expect(startAgain()).toEqual([]);
});

test('the records of an earlier version are read, and go on', () => {
    const update = (lastUpdateID: number, text: string) => ({lastUpdateID, data: [{lodexMethod: 'set', key: 'old', value: {text}}]});
    const set = (text: string) => ({scope: 'shared', method: 'set', key: 'old', value: {text}});
    const snapshot = {generation: 7, records: {shared: {older: {}, old: {text: '1'}}}, history: {5: [update(8, '0'), update(9, '1')]}};
    const changes = [{writes: [set('2')], numbered: [[5, update(10, '2')]]}];
    fs.writeFileSync(path.join(folder, 'records.json'), JSON.stringify(snapshot));
    // The second line has no line end, so it is dropped, while update 10 before it counts.
    fs.writeFileSync(path.join(folder, 'changes-7.jsonl'), `${changes.map((line) => JSON.stringify(line)).join('\n')}\n{"writes":[{"sc`);
    expect(startAgain()).toEqual(['older', 'old']);
    change('new');
    // The first start has already rewritten the old form as generation 8, so "new" is read from
    // that generation's log.
    expect(startAgain()).toEqual(['older', 'old', 'new']);
    vault.save();
    expect(startAgain()).toEqual(['older', 'old', 'new']);
    expect(vault.read('shared', 'old')).toEqual({text: '2'});
    expect(vault.updatesSince(5, 8)).toEqual([update(9, '1'), update(10, '2')]);
    // Updates 8 to 10 are kept, but four would be due after 6.
    expect(vault.updatesSince(5, 6)).toBeUndefined();
});
