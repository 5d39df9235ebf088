import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import BUILD_ENV from '@src/constants/BUILD_ENV';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import * as API from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {FraudProtection} from './FraudProtection';
import {FullStory} from './FullStory';
import {GoogleTagManager} from './GoogleTagManager';
import {Performance} from './Performance';
import {Timing} from './Timing';

const read = vi.spyOn(API, 'read').mockReturnValue();
const environment = vi.spyOn(CONFIG, 'ENVIRONMENT', 'get');

const debug = vi.spyOn(console, 'debug').mockReturnValue();

beforeEach(() => {
    Lodex.init({keys: LODEXKEYS});
    environment.mockReturnValue('staging');
    read.mockClear();
});

afterEach(() => vi.unstubAllGlobals());

test('durations go to the service, except from development', async () => {
    const warn = vi.spyOn(Log, 'warn');
    // Returns early, so it adds nothing to the single call of `read` expected below.
    Timing.end('never_started');
    Timing.start('sidebar_loaded');
    // Makes the duration exceed the limit of 1 ms, which the warning needs.
    await new Promise((resolve) => setTimeout(resolve, 5));
    Timing.end('sidebar_loaded', 'cold', 1);
    // The report awaits the environment's name before it calls `read`, so the call is not there
    // yet when Timing.end returns.
    await vi.waitFor(() => expect(read).toHaveBeenCalledOnce());
    expect(read.mock.lastCall?.[1]).toMatchObject({
        name: 'staging.new.tallivo.sidebar_loaded.cold',
        value: expect.any(Number),
        platform: 'desktop',
    });
    expect(warn).toHaveBeenCalledWith(
        'sidebar_loaded exceeded max execution time of 1.',
        expect.objectContaining({eventName: 'sidebar_loaded'}),
    );
    expect(performance.getEntriesByName('trace.sidebar_loaded')).toHaveLength(1);

    environment.mockReturnValue('development');
    Timing.start('open_report');
    // The empty secondary name is left out of the reported name, so no dot trails it.
    Timing.end('open_report', '', 0.000001);
    await vi.waitFor(() => expect(debug).toHaveBeenLastCalledWith('Timing:development.new.tallivo.open_report', expect.any(Number)));
    // Still the one call from staging: in development the report stops after printing.
    expect(read).toHaveBeenCalledOnce();
});

test('differences of two records', () => {
    // `a` is equal and drops out, `b` keeps only its differing `d`, `e` is missing from the base
    // and stays whole, and `f`, which only the base has, is ignored.
    expect(Performance.diffObject({a: 1, b: {c: 1, d: 2}, e: [1]}, {a: 1, b: {c: 1, d: 3}, f: 1})).toEqual({b: {d: 2}, e: [1]});
});

test('the tag manager gets events where the page has one', () => {
    const info = vi.spyOn(Log, 'info');
    GoogleTagManager.publishEvent('sign_up', 5);
    // Without a data layer publishEvent returns before it logs.
    expect(info).not.toHaveBeenCalled();
    const dataLayer: unknown[] = [];
    vi.stubGlobal('dataLayer', dataLayer);
    GoogleTagManager.publishEvent('sign_up', 5);
    expect(dataLayer).toEqual([{event: 'sign_up', user_id: 5}]);
});

test.each([
    ['production', 'ann@firm.com', true],
    ['production', `ann@${CONST.TALLIVO_PARTNER_NAME}`, false],
    ['staging', 'ann@firm.com', false],
    ['staging', `fullstory1@${CONST.EMAIL.QA_DOMAIN}`, true],
])('in %s, recording %s: %s', async (name, email, isRecorded) => {
    environment.mockReturnValue(name);
    // Runs the callback that comes with the observe operation; otherwise onReady would never
    // resolve and the test would hang.
    const call = vi.fn<(operation: string, options?: {callback?: () => void}) => void>((_operation, options) => options?.callback?.());
    vi.stubGlobal('sessionRecorder', {isInitialized: () => true, call});
    await FullStory.consentAndIdentify({accountID: 5, email});
    const operations = call.mock.calls.map(([operation]) => operation);
    // The first setIdentity carries the consent, the second the user. The stub reports itself
    // initialised, hence the restart or the shutdown.
    expect(operations).toEqual(isRecorded ? ['restart', 'observe', 'setIdentity', 'setIdentity'] : ['shutdown']);
});

test('the fraud protection learns who signs in and out', async () => {
    vi.spyOn(BUILD_ENV, 'FRAUD_PROTECTION_CUSTOMER_ID', 'get').mockReturnValue('customer');
    const calls: unknown[][] = [];
    const record =
        (name: string) =>
        (...values: unknown[]) =>
            calls.push([name, ...values]);
    // Has no AuthStatus or setAuthStatus, so the optional calls are exercised too.
    vi.stubGlobal('fraudProtection', {
        init: record('init'),
        setIdentity: record('identity'),
        setSessionID: record('session'),
        setAttribute: record('attribute'),
    });
    // The script is never attached; a load event fired in a microtask lets loadScript resolve
    // without fetching anything.
    vi.spyOn(document.head, 'appendChild').mockImplementation((node) => {
        queueMicrotask(() => node.dispatchEvent(new Event('load')));
        return node;
    });
    await FraudProtection.init();
    expect(calls[0]).toEqual(['init', expect.objectContaining({cid: 'customer', backUrl: expect.stringMatching(/^\/\/.*[^/]\/api\/fl$/)})]);
    // Signs in, renews the token and signs out. The renewal keeps account 5, so only two
    // identities are expected.
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: 5, authToken: 'a'});
    await Lodex.merge(LODEXKEYS.SESSION, {authToken: 'b'});
    await Lodex.merge(LODEXKEYS.SESSION, {authToken: null});
    await vi.waitFor(() =>
        expect(calls.filter(([name]) => name === 'identity')).toEqual([
            ['identity', '5'],
            ['identity', ''],
        ]),
    );
    expect(calls.filter(([name]) => name === 'session')).toEqual([
        ['session', expect.stringMatching(/.{30}/)],
        ['session', ''],
    ]);
    expect(calls).toContainEqual(['attribute', 'mfa', '2fa_disabled', {persist: true}]);
});
