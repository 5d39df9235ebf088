/*
 * Checks the addresses and the environment that follow from a build's settings and from the page
 * around it. CONFIG works its values out once, while its module loads, so each case puts the
 * globals in place first and then imports the modules afresh.
 */
import {afterEach, beforeEach, expect, it, vi} from 'vitest';

const DEPLOYED = {
    NEW_TALLIVO_URL: 'https://new.tallivo.example/',
    TALLIVO_URL: 'https://www.tallivo.example/',
    SECURE_TALLIVO_URL: 'https://secure.tallivo.example/',
};

/**
 * Without a page, location is stubbed as undefined, as in a process that has none.
 */
async function build(settings: Record<string, string>, page?: {origin: string; hostname: string; port: string}) {
    vi.stubGlobal('__BUILD_ENV__', settings);
    vi.stubGlobal('location', page);
    // These have to be dynamic imports: static ones would run before the globals are stubbed.
    const [{default: CONFIG}, environment] = await Promise.all([import('./CONFIG'), import('@src/libs/platform/Environment')]);
    return {CONFIG, environment};
}

// Forgets the loaded modules, or a test would get the CONFIG of the one before it.
beforeEach(() => vi.resetModules());
afterEach(() => vi.unstubAllGlobals());

it('finds the service behind the server of the page, or at its own address', async () => {
    const page = {origin: 'http://app.localhost:4171', hostname: 'app.localhost', port: '4171'};
    const proxied = await build({...DEPLOYED, USE_WEB_PROXY: 'true'}, page);
    expect(proxied.CONFIG.TALLIVO.DEFAULT_API_ROOT).toBe('http://app.localhost:4171/');
    expect(proxied.CONFIG.TALLIVO.DEFAULT_SECURE_API_ROOT).toBe('http://app.localhost:4171/');
    // The host name app.localhost counts as local because the pattern allows sub-domains of
    // localhost.
    expect(proxied.CONFIG.IS_USING_LOCAL_WEB).toBe(true);
    await expect(proxied.environment.getEnvironmentURL()).resolves.toBe('http://app.localhost:4171');

    // A second build within one test needs its own reset, since beforeEach runs only once for it.
    vi.resetModules();
    const direct = await build({...DEPLOYED, USE_WEB_PROXY: 'false'}, page);
    expect(direct.CONFIG.TALLIVO.DEFAULT_API_ROOT).toBe(DEPLOYED.TALLIVO_URL);
    expect(direct.CONFIG.TALLIVO.DEFAULT_SECURE_API_ROOT).toBe(DEPLOYED.SECURE_TALLIVO_URL);
    expect(direct.CONFIG.TALLIVO.STAGING_API_ROOT).toBe('https://staging.tallivo.example/');

    vi.resetModules();
    // The proxy is switched on, but without an origin to send requests to, the service's own
    // address stays.
    const withoutPage = await build({...DEPLOYED, USE_WEB_PROXY: 'true'});
    expect(withoutPage.CONFIG.TALLIVO.DEFAULT_API_ROOT).toBe(DEPLOYED.TALLIVO_URL);
    expect(withoutPage.CONFIG.IS_USING_LOCAL_WEB).toBe(false);
});

// The columns are the settings, the name, isDevelopment and isInternalTestBuild. Empty settings
// give "development", and a pull request number makes a test build only together with "adhoc".
it.each([
    [{}, 'development', true, false],
    [{ENVIRONMENT: 'adhoc', PULL_REQUEST_NUMBER: ''}, 'adhoc', false, false],
    [{ENVIRONMENT: 'adhoc', PULL_REQUEST_NUMBER: '75650'}, 'adhoc', false, true],
    [{ENVIRONMENT: 'production', PULL_REQUEST_NUMBER: '75650'}, 'production', false, false],
])('knows the environment of %o', async (settings, name, isDevelopment, isInternalTestBuild) => {
    const {environment} = await build({...DEPLOYED, ...settings});
    await expect(environment.getEnvironment()).resolves.toBe(name);
    await expect(environment.isProduction()).resolves.toBe(name === 'production');
    expect(environment.isDevelopment()).toBe(isDevelopment);
    expect(environment.isInternalTestBuild()).toBe(isInternalTestBuild);
});
