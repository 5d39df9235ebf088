import {APP_VERSION} from '@src/constants/APP_VERSION';
import {READ_COMMANDS} from '@src/constants/commands';
import {read} from '@src/libs/server/API';
import {getEnvironment, isDevelopment} from '@src/libs/platform/Environment';
import {getPlatform} from '@src/libs/platform/device/getPlatform';
import Log from '@src/libs/diagnostics/Log';

/** Tells the service that somebody was led to a page that isn't there. Development doesn't count. */
export async function countNotFoundView() {
    const version = APP_VERSION.replaceAll('.', '-');
    const statName = [getPlatform(), await getEnvironment(), 'new.tallivo', 'FullPageNotFoundView', version].join('.');
    Log.client(`Counter:${statName} 1`);
    if (!isDevelopment()) {
        read(READ_COMMANDS.GRAPHITE, {type: 'counter', statName, value: 1});
    }
}
