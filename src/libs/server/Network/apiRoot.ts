import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getEnvironment} from '@src/libs/platform/Environment';

const {TALLIVO} = CONFIG;
const STAGING_PROXY_ROOT = '/staging/';
const STAGING_SECURE_PROXY_ROOT = '/staging-secure/';

let isStagingSwitchOn = false;

void getEnvironment().then((environment) => {
    Lodex.connectWithoutView({
        key: LODEXKEYS.SHOULD_USE_STAGING_SERVER,
        callback: (value) => {
            const isFixed = environment === CONST.ENVIRONMENT.PRODUCTION || CONFIG.IS_USING_LOCAL_WEB;
            isStagingSwitchOn =
                !isFixed && (value ?? (environment === CONST.ENVIRONMENT.STAGING || environment === CONST.ENVIRONMENT.ADHOC));
        },
    });
});

interface RootRequest {
    shouldUseSecure?: boolean;
    shouldSkipWebProxy?: boolean;
}

/** Also true where nobody has touched the switch, in a build that goes to staging by itself. */
export function isUsingStagingApi(): boolean {
    return isStagingSwitchOn;
}

/** Where the service is reached at this moment; ends with a slash. */
export function getApiRoot({shouldUseSecure = false, shouldSkipWebProxy = false}: RootRequest = {}, forceProduction = false): string {
    if (isStagingSwitchOn && !forceProduction) {
        if (CONFIG.IS_USING_WEB_PROXY && !shouldSkipWebProxy) {
            return shouldUseSecure ? STAGING_SECURE_PROXY_ROOT : STAGING_PROXY_ROOT;
        }
        return shouldUseSecure ? TALLIVO.STAGING_SECURE_API_ROOT : TALLIVO.STAGING_API_ROOT;
    }
    if (shouldSkipWebProxy) {
        return shouldUseSecure ? TALLIVO.SECURE_TALLIVO_URL : TALLIVO.TALLIVO_URL;
    }
    return shouldUseSecure ? TALLIVO.DEFAULT_SECURE_API_ROOT : TALLIVO.DEFAULT_API_ROOT;
}

/** An address in full; one without a host is the service's. */
export function resolveServiceURL(address: string): string {
    return new URL(address, new URL(getApiRoot(), window.location.href)).href;
}

export function getCommandURL({command, ...request}: RootRequest & {command: string}): string {
    return `${getApiRoot(request)}api/${command}${command.includes('?') ? '' : '?'}`;
}

/** Moves a path, or an address of the service, onto the root that is in use. Everything else stays as it is. */
export function rewriteUrlOntoApiRoot<Value>(url: Value): Value | string {
    if (typeof url !== 'string') {
        return url;
    }
    const root = [TALLIVO.TALLIVO_URL, TALLIVO.STAGING_API_ROOT, TALLIVO.DEFAULT_API_ROOT].find((start) => start && url.startsWith(start));
    const rest = root ? url.slice(root.length) : url.replace(/^\/+/, '');
    return rest === url ? url : `${getApiRoot()}${rest}`;
}
