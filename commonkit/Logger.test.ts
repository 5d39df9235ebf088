/*
 * Pins down when the Logger sends its lines, what an alert adds to them, and what must not appear
 * in them. Each test builds a logger of its own whose two callbacks record instead of sending:
 * packets holds the parsed batches, shown the lines for the console. The tests then compare these
 * records with the lines still waiting in logLines.
 */
import {expect, test, vi} from 'vitest';
import {Logger} from './Logger';
import type {LogPacket, LogReply} from './Logger';

/**
 * The small limit lets four lines fill a batch. The reply is what the pretended server answers to
 * each packet.
 */
function setUp(limit = 3, reply?: LogReply) {
    const packets: Array<Array<Record<string, unknown>>> = [];
    const shown = vi.fn<(text: string, extraData: unknown) => void>();
    const logger = new Logger({
        serverLoggingCallback: (_logger: Logger, packet: LogPacket) => {
            packets.push(JSON.parse(packet.logPacket));
            return Promise.resolve(reply);
        },
        clientLoggingCallback: shown,
        isDebug: true,
        maxLogLinesBeforeFlush: limit,
    });
    return {logger, packets, shown};
}

test('lines wait for the one past the limit, or for a warning', () => {
    const {logger, packets, shown} = setUp();
    // Taken off the logger on purpose of use: info and warn have to work without being called on
    // it.
    const {info, warn} = logger;
    [1, 2, 3].forEach((number) => info(`line ${number}`));
    expect(packets).toEqual([]);
    // Three lines reach the limit and still wait; the fourth goes past it and takes all four along
    // in order.
    info('line 4');
    expect(packets[0]?.map((line) => line.message)).toEqual(['[info] line 1', '[info] line 2', '[info] line 3', '[info] line 4']);
    warn('now', {a: 1});
    expect(packets[1]).toEqual([{message: '[warn] now', parameters: {a: 1}, timestamp: expect.any(String)}]);
    expect(shown).toHaveBeenLastCalledWith('[warn] now - {"a":1}', '');
    expect(logger.logLines).toEqual([]);
});

test('an alert carries its stack, unless the caller declines or hands over a list', () => {
    const {logger, packets} = setUp();
    const parameters: Record<string, unknown> = {a: 1};
    logger.alert('boo', parameters);
    logger.alert('boo', {b: 1}, false);
    logger.alert('boo', [1]);
    // The stack is compared with the caller's own object because alert writes it there. The list
    // arrives unchanged, as does the object sent with false.
    expect(packets.map(([line]) => line?.parameters)).toEqual([{a: 1, stack: parameters.stack}, {b: 1}, [1]]);
    expect(parameters.stack).toContain('boo');
});

test('companion lines travel with the next batch but never cause one', async () => {
    const {logger, packets} = setUp(3, {requestID: 'r1'});
    // The last argument marks a companion line. Even the flag that asks for sending at once does
    // not send it.
    logger.info('flush', true, {}, true);
    expect(packets).toEqual([]);
    logger.warn('one');
    // Gives the server's reply a turn to arrive; its request ID is then queued as a line of its
    // own.
    await Promise.resolve();
    expect(packets).toHaveLength(1);
    expect(packets[0]?.[0]).toEqual({message: '[info] flush', parameters: {}, timestamp: expect.any(String)});
    expect(logger.logLines).toMatchObject([{message: '[info] Previous log requestID', parameters: {requestID: 'r1'}}]);
    // Only the line about the previous request is waiting now. If it could cause a packet, each
    // reply would lead to another packet without end.
    logger.logToServer();
    expect(packets).toHaveLength(1);
});

test('no secret enters a line, whatever it travels in', () => {
    const {logger, packets, shown} = setUp();
    // A bigint and a circular reference both make plain JSON.stringify throw, so the logger has to
    // cope with them before it can write the line.
    const circle: Record<string, unknown> = {id: 7n};
    circle.self = circle;
    // The secrets sit in a query, a path, nested objects, form text, JSON within JSON and an
    // error's message. The quote inside the password checks that redaction does not stop at an
    // escaped quote.
    logger.warn('Opening https://app/transition?email=a&shortLivedAuthToken=SECRET then /v/12/SECRET?x=SECRET', {
        request: {data: [{authToken: 'SECRET', PIN: 1234, reportID: '5'}]},
        body: 'a=1&validateCode=SECRET&b=2',
        nested: JSON.stringify({text: JSON.stringify({password: 'SE"SECRET'}), ssn: 123456789}),
        error: new Error('refused: {"cardNumber":"SECRET"}'),
        circle,
    });
    const [line] = packets[0] ?? [];
    // Covers both the sent line and the console's. The digits 1234 catch the PIN and also the
    // beginning of the longer number.
    expect(JSON.stringify([line, shown.mock.calls])).not.toMatch(/SECRET|1234/);
    expect(line?.parameters).toMatchObject({
        request: {data: [{reportID: '5'}]},
        body: 'a=1&validateCode=<redacted>&b=2',
        circle: {id: '7'},
    });
});
