import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {adjustTallivoLinksForEnv, environmentURL} from '@src/libs/platform/Environment';

const environment = {
    environment: CONFIG.ENVIRONMENT,
    environmentURL,
    isProduction: CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.PRODUCTION,
    isDevelopment: CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.DEV,
    adjustTallivoLinksForEnv,
};

/** The environment that the client was built for; it never changes while the client runs. */
export function useEnvironment() {
    return environment;
}
