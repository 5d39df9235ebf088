/*
 * Runs the service as a process of its own: checks the seed name before anything touches the data
 * folder, starts the service with the command-line options, and keeps it up until a signal stops
 * it.
 */
import path from 'node:path';
import {parseArgs} from 'node:util';
import {startService} from './index';
import {isSeedName} from './seed';
import {UnusableRecords} from './store/Vault';

const {values} = parseArgs({
    options: {
        port: {type: 'string', default: '4170'},
        data: {type: 'string', default: '.data'},
        seed: {type: 'string', default: 'company'},
    },
});
if (!isSeedName(values.seed)) {
    throw new Error(`There is no seed "${values.seed}"; there are company, empty and large`);
}
const options = {port: Number(values.port), dataFolder: path.resolve(values.data), seed: values.seed};
const service = await startService(options).catch((error: unknown) => {
    if (error instanceof UnusableRecords) {
        console.error(error.message);
    } else if (error instanceof Error && 'code' in error && error.code === 'ENOSPC') {
        console.error(`The service needs room on the disk of ${options.dataFolder}, which is full.`);
    } else {
        throw error;
    }
    process.exit(1);
});
console.log(`The service answers at ${service.url}`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // The handler is gone after its first call, so a second signal of the same kind ends the
    // process at once, even while stop is still waiting.
    process.once(signal, () => {
        void service.stop().then(() => process.exit(0));
    });
}
