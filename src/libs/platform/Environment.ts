import BUILD_ENV from '@src/constants/BUILD_ENV';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';

const ENVIRONMENT_URLS: Partial<Record<string, string>> = {
    [CONST.ENVIRONMENT.DEV]: `${CONST.DEV_NEW_TALLIVO_URL}${CONFIG.DEV_PORT}`,
    [CONST.ENVIRONMENT.STAGING]: CONST.STAGING_NEW_TALLIVO_URL,
    [CONST.ENVIRONMENT.PRODUCTION]: CONST.NEW_TALLIVO_URL,
    [CONST.ENVIRONMENT.ADHOC]: CONST.STAGING_NEW_TALLIVO_URL,
};

const OLD_DECK_URLS: Partial<Record<string, string>> = {
    [CONST.ENVIRONMENT.DEV]: CONST.INTERNAL_DEV_TALLIVO_URL,
    [CONST.ENVIRONMENT.STAGING]: CONST.STAGING_TALLIVO_URL,
    [CONST.ENVIRONMENT.PRODUCTION]: CONST.TALLIVO_URL,
    [CONST.ENVIRONMENT.ADHOC]: CONST.STAGING_TALLIVO_URL,
};

/** The environment that the client was built for. A promise, since its callers on other platforms have to wait for it. */
export function getEnvironment(): Promise<string> {
    return Promise.resolve(CONFIG.ENVIRONMENT);
}

export function isDevelopment(): boolean {
    return CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.DEV;
}

/** @public */
export async function isProduction(): Promise<boolean> {
    return (await getEnvironment()) === CONST.ENVIRONMENT.PRODUCTION;
}

/** Whether this build was made to try out one change. */
export function isInternalTestBuild(): boolean {
    return CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.ADHOC && BUILD_ENV.PULL_REQUEST_NUMBER !== '';
}

/** The client's own address. */
export const environmentURL = ENVIRONMENT_URLS[CONFIG.ENVIRONMENT] ?? CONST.NEW_TALLIVO_URL;

/** @public */
export function getEnvironmentURL(): Promise<string> {
    return Promise.resolve(environmentURL);
}

const withoutSlash = (url: string) => url.replace(/\/+$/, '');

/** Links to the client in messages name its public address; in another environment they have to lead there. */
export function adjustTallivoLinksForEnv(html: string): string {
    const [publicURL, ownURL] = [CONST.NEW_TALLIVO_URL, environmentURL].map(withoutSlash);
    return html.replaceAll(/(<a\s[^>]*?href=")([^"/]+:\/\/[^"/]+)(?=["/])/gi, (link, start: string, origin: string) =>
        origin === publicURL ? `${start}${ownURL}` : link,
    );
}

/** @public */
export function getOldDeckURLFromEnvironment(environment: string): string | undefined {
    return OLD_DECK_URLS[environment];
}

export async function getOldDeckEnvironmentURL(): Promise<string | undefined> {
    return getOldDeckURLFromEnvironment(await getEnvironment());
}
