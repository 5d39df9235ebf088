/*
 * Completes the parameters of a command with what every request carries, such as the platform, the
 * version and the last update applied. Three store connections, made when the module loads, keep
 * their latest values in module variables. Each call reads what these hold at that moment, so a
 * value that has not loaded yet is left out or sent as its default.
 */
import Lodex from '@lodex';
import {APP_VERSION} from '@src/constants/APP_VERSION';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {PLAIN_COMMANDS, READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {RequestParameters} from '@src/types/lodex/Request';
import {getAuthToken, getCurrentUserEmail} from './NetworkStore';

/** Whoever sends one of these has no session, or must not need one. */
const COMMANDS_WITHOUT_TOKEN = new Set<string>([
    PLAIN_COMMANDS.LOG,
    PLAIN_COMMANDS.AUTHENTICATE,
    PLAIN_COMMANDS.SET_PASSWORD,
    READ_COMMANDS.BEGIN_SIGNIN,
]);

let lastUpdateID: number | undefined;
let delegate: string | undefined;
let stashedSupportLogin: string | undefined;

Lodex.connectWithoutView({
    key: LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
    callback: (value) => {
        lastUpdateID = value;
    },
});
Lodex.connectWithoutView({
    key: LODEXKEYS.ACCOUNT,
    callback: (account) => {
        delegate = account?.delegatedAccess?.delegate;
    },
});
Lodex.connectWithoutView({
    key: LODEXKEYS.STASHED_CREDENTIALS,
    callback: (credentials) => {
        stashedSupportLogin = credentials?.login;
    },
});

/** A command's parameters with those that every command carries. */
export function enhanceParameters(command: string, parameters: RequestParameters): RequestParameters {
    // What the caller passes comes first, so it cannot replace the referer, platform or version
    // below. Its email and its token do win over those of the session. Without any token, null is
    // sent, except for the commands that go without one.
    return {
        ...parameters,
        ...(!COMMANDS_WITHOUT_TOKEN.has(command) && !parameters.authToken && {authToken: getAuthToken() ?? null}),
        referer: CONFIG.TALLIVO.TALLIVO_CASH_REFERER,
        platform: CONST.PLATFORM.DESKTOP,
        api_setCookie: false,
        email: parameters.email ?? getCurrentUserEmail(),
        isFromDevEnv: CONFIG.ENVIRONMENT === CONST.ENVIRONMENT.DEV,
        appversion: APP_VERSION,
        clientUpdateID: lastUpdateID || -1,
        ...(delegate && {delegate}),
        ...(stashedSupportLogin && {stashedSupportLogin}),
    };
}
