/** Names that the client and the service both put on the wire. The commands stand in `commands.ts`. */

export {LODEX_METHOD} from '@commonkit/LODEX_METHOD';

/** Before the account ID or the report ID in a channel's name. */
export const REALTIME_CHANNEL_PREFIX = {
    USER: 'private-encrypted-user-accountID-',
    REPORT: 'private-report-reportID-',
} as const;

/** Events on a user's private channel. */
export const PUSHER_EVENT = {
    MULTIPLE_EVENTS: 'multipleEvents',
    PONG: 'pong',
} as const;

/** Events that clients send each other on a report's channel. The relay passes on names with this prefix only. */
export const PUSHER_REPORT_EVENT = {
    USER_IS_TYPING: 'client-userIsTyping',
    USER_IS_LEAVING_ROOM: 'client-userIsLeavingRoom',
} as const;

/** What one entry of a pushed update record carries. */
export const MULTI_EVENT_TYPE = {
    LODEX_API_UPDATE: 'lodexApiUpdate',
    RECONNECT_APP: 'reconnectApp',
} as const;

/** Sessions that are more limited than one of a signed-in user. */
export const AUTH_TOKEN_TYPES = {
    ANONYMOUS: 'anonymousAccount',
    SUPPORT: 'support',
} as const;

/** Where single sign-on posts to, below the service's address. */
export const SAML_LOGIN_PATH = 'api/SAMLLogin';
