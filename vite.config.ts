import {readFileSync} from 'node:fs';
import {availableParallelism} from 'node:os';
import type {Plugin} from 'vite';
import react from '@vitejs/plugin-react';
import {loadEnv} from 'vite';
import {defineConfig} from 'vitest/config';
import packageInfo from './package.json' with {type: 'json'};

/** The settings that a build carries; `src/constants/BUILD_ENV.ts` reads them. */
const BUILD_FIELDS = [
    'NEW_TALLIVO_URL',
    'SECURE_TALLIVO_URL',
    'TALLIVO_URL',
    'TALLIVO_PARTNER_NAME',
    'TALLIVO_PARTNER_PASSWORD',
    'PUSHER_APP_KEY',
    'USE_WEB_PROXY',
    'ENVIRONMENT',
    'SEND_CRASH_REPORTS',
    'PULL_REQUEST_NUMBER',
    'MAP_TILE_URL',
    'GCP_GEOLOCATION_API_KEY',
    'FRAUD_PROTECTION_CUSTOMER_ID',
    'FRAUD_PROTECTION_PAGE',
    'SESSION_RECORDER_ORGANISATION_ID',
];

/** The decoder of HEIC photographs is under the LGPL: it ships unchanged as a file of its own, with this text beside it. */
const heicLicence: Plugin = {
    name: 'heic-licence',
    generateBundle() {
        const source = readFileSync(`${import.meta.dirname}/node_modules/heic-to/LICENSE`, 'utf8');
        this.emitFile({type: 'asset', fileName: 'assets/heic-to.LICENSE.txt', source});
    },
};

/**
 * What every start needs, with all that it imports, in a few files: split by who shares what, it would be more than two hundred. A module
 * goes to the first group that needs it.
 */
const START_CHUNKS = [
    {name: 'react', test: /node_modules[\\/](react|react-dom|scheduler)[\\/]|preload-helper/},
    {name: 'client', test: /src[\\/]client\.ts$/},
    // Texts and pictures share these with the client for users. Without them, no page could say that the latter has not come.
    {name: 'shared', test: /[\\/](countryNames\.ts|GenericCSVCompanyCardLarge\.svg|date-fns[\\/]locale[\\/]_lib[\\/])/},
    {name: 'visitor', test: /[\\/](PublicScreens|SignInPageWrapper)\.tsx$/},
    {name: 'user', test: /[\\/](AuthScreens|startForUser|createPersonalFormats|BaseSidebarScreen|MarkedText)\.tsx?$|[\\/]pusher-js[\\/]/},
    {name: 'chat', test: /[\\/](ReportScreen|ReportContent)\.tsx$/},
];

const UNIT_TESTS = {
    environment: 'happy-dom',
    setupFiles: ['tests/setupUnit.ts'],
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: {poll: {timeout: 10_000}},
    // A single worker would run all files in one realm, where they meet each other's stubs.
    maxWorkers: Math.max(2, availableParallelism() - 1),
};

/** They compare their own objects with those that the platform makes, such as what the database gives back. */
const ONE_REALM_TESTS = ['lodex/Store.test.ts', 'lodex/storage/{IDBKeyValProvider,secrets}.test.ts', 'src/languages/IntlStore.test.ts'];

export default defineConfig(({mode}) => {
    const env = loadEnv(mode, import.meta.dirname, '');
    const accountIDs = Object.entries(env).filter(([name]) => name.startsWith('TALLIVO_ACCOUNT_ID_'));
    const buildEnv = Object.fromEntries([...BUILD_FIELDS.map((name) => [name, env[name] ?? '']), ...accountIDs]);
    const service = process.env.SERVICE_URL ?? 'http://127.0.0.1:4170';
    return {
        plugins: [react({compiler: true}), heicLicence],
        resolve: {tsconfigPaths: true},
        define: {
            __BUILD_ENV__: JSON.stringify(buildEnv),
            __APP_VERSION__: JSON.stringify(packageInfo.version),
        },
        build: {
            outDir: 'dist/client',
            target: 'chrome120',
            chunkSizeWarningLimit: 2000,
            reportCompressedSize: false,
            rolldownOptions: {
                // Such an import still keeps its module out of what visitors load.
                checks: {ineffectiveDynamicImport: false},
                output: {codeSplitting: {groups: START_CHUNKS}},
            },
        },
        server: {
            host: '127.0.0.1',
            port: 4171,
            headers: {'Document-Policy': 'js-profiling'},
            proxy: {
                '^/(api|files|chat-attachments|receipts)/': {target: service},
                '/app/': {target: service, ws: true},
            },
        },
        test: {
            // Realms pile up in a worker until its memory is full. This is read here only, not in a project.
            vmMemoryLimit: '2GB',
            projects: [
                {
                    extends: true,
                    test: {
                        ...UNIT_TESTS,
                        name: 'unit',
                        include: ['{commonkit,lodex,src,desktop,service,scripts}/**/*.test.{ts,tsx}'],
                        exclude: ONE_REALM_TESTS,
                        // Packages are loaded once for many files, each of which runs in a realm of its own.
                        pool: 'vmThreads',
                    },
                },
                {
                    extends: true,
                    test: {
                        ...UNIT_TESTS,
                        name: 'unit-one-realm',
                        include: ONE_REALM_TESTS,
                        // Newer versions of Node bring a local storage of their own, which would take the place of the simulated page's.
                        execArgv: 'localStorage' in globalThis ? ['--no-experimental-webstorage'] : [],
                    },
                },
                {
                    extends: true,
                    test: {
                        name: 'browser',
                        include: ['tests/browser/**/*.test.ts'],
                        setupFiles: ['tests/setupBrowser.ts'],
                        environment: 'node',
                        // Only a test that fails pays for the patience; the longest walks take two minutes where nothing else runs.
                        testTimeout: 900_000,
                        hookTimeout: 120_000,
                        // On a busy machine one in thousands loses a request or a click. The output says which one was tried again.
                        retry: 1,
                        maxWorkers: 4,
                        // The local service, which every file starts, is loaded once a worker.
                        isolate: false,
                        expect: {poll: {timeout: 60_000}},
                    },
                },
            ],
        },
    };
});
