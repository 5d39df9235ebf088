/* eslint-disable no-console */
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {
    addLog,
    createLog,
    disableLoggingAndFlushLogs,
    parseStringifiedMessages,
    sanitizeConsoleInput,
    setShouldStoreLogs,
    startLogging,
} from '.';

/**
 * The fallback makes an emptied store read as an empty list.
 */
const messages = async () => Object.values((await Lodex.get(LODEXKEYS.LOGS)) ?? {}).map(({message}) => message);

test('keeps what is logged and printed while the user wants it, and hides secrets', async () => {
    // The spies must be in place before startLogging, which takes hold of console.log as it is at
    // that moment.
    vi.spyOn(console, 'debug').mockReturnValue();
    vi.spyOn(console, 'log').mockReturnValue();
    // The environment is read on each print, so changing this value later takes effect without
    // starting again.
    const environment = vi.spyOn(CONFIG, 'ENVIRONMENT', 'get').mockReturnValue('production');
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.LOGS, {1: {time: '', level: 'INFO', message: 'of the last launch', extraData: ''}});
    startLogging();
    console.log('not stored');
    await setShouldStoreLogs(true);
    Log.info('[Test] one', false, {authToken: 'SECRET'});
    // Log.info does not wait for the line to be stored, so the test has to poll for it.
    await vi.waitFor(async () => expect(await messages()).toContain('[info] [Test] one - {"authToken":"<redacted>"}'));
    expect(await messages()).not.toContain('of the last launch');
    expect(await messages()).not.toContain('not stored');
    console.log('printed', {pin: 1234, a: 1}, null);
    // Values are joined by a blank, objects are indented by two, and null goes through JSON as
    // well.
    await vi.waitFor(async () => expect(await messages()).toContain('printed {\n  "pin": "<redacted>",\n  "a": 1\n} null'));
    environment.mockReturnValue('development');
    console.log('not stored in development');
    expect(await messages()).not.toContain('not stored in development');
    await disableLoggingAndFlushLogs();
    environment.mockReturnValue('production');
    console.log('not stored any more');
    expect(await messages()).toEqual([]);
});

test('lines of one millisecond are all kept', async () => {
    // One shared time for three writes begun together: a key made from the time alone would let
    // them overwrite each other.
    const time = new Date();
    await Promise.all(['a', 'b', 'c'].map((message) => addLog({time, level: 'INFO', message, extraData: ''})));
    expect(await messages()).toEqual(['a', 'b', 'c']);
});

test('runs what the user types', () => {
    // Leaves out the time, which createLog takes from the clock.
    const shown = (text: string) => createLog(text).map(({level, message}) => `${level} ${String(message)}`);
    expect(shown('6 * 7')).toEqual(['INFO > 6 * 7', 'RESULT 42']);
    // A declaration evaluates to undefined, so no RESULT line follows the input.
    expect(shown('var nothing')).toEqual(['INFO > var nothing']);
    // The wording of a syntax error is the engine's own, so only its start is compared.
    expect(shown('6 *')).toEqual(['ERROR > 6 *', expect.stringMatching(/^ERROR Error: /)]);
    expect(sanitizeConsoleInput('\u201Ca\u201D + \u2018b\u2019\u2026 é')).toBe('"a" + \'b\'... é');
    const line = {time: '', level: 'INFO', extraData: ''} as const;
    expect(
        parseStringifiedMessages([
            {...line, message: '{"a":1}'},
            {...line, message: 'a'},
        ]).map(({message}) => message),
    ).toEqual([{a: 1}, 'a']);
});
