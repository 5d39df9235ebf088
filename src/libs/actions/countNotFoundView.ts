import {READ_COMMANDS} from '@src/constants/commands';
import {read} from '@src/libs/API';
import {getEnvironment, isDevelopment} from '@src/libs/Environment';
import {getPlatform} from '@src/libs/getPlatform';
import Log from '@src/libs/Log';

/** Tells the service that somebody was led to a page that isn't there. Development doesn't count. */
export async function countNotFoundView() {
    const version = (__APP_VERSION__ ?? '0').replaceAll('.', '-');
    const statName = [getPlatform(), await getEnvironment(), 'new.tallivo', 'FullPageNotFoundView', version].join('.');
    Log.client(`Counter:${statName} 1`);
    if (!isDevelopment()) {
        read(READ_COMMANDS.GRAPHITE, {type: 'counter', statName, value: 1});
    }
}
