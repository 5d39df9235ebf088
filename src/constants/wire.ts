/** Names that the client and the service both put on the wire. The commands stand in `commands.ts`. */

/** How one store change is applied; travels in replies and pushed updates too. */
export const LODEX_METHOD = {
    SET: 'set',
    MERGE: 'merge',
    MERGE_DARUZUZION: 'mergeDaruzuzion',
    SET_DARUZUZION: 'setDaruzuzion',
    MULTI_SET: 'multiSet',
    CLEAR: 'clear',
} as const;

/** Events on the realtime channels. Clients send those that begin with "client-" to each other. */
export const REALTIME_EVENT = {
    MULTIPLE_EVENTS: 'multipleEvents',
    PONG: 'pong',
    USER_IS_TYPING: 'client-userIsTyping',
    USER_IS_LEAVING_ROOM: 'client-userIsLeavingRoom',
} as const;

/** What one element of a pushed update record is. */
export const MULTI_EVENT_TYPE = {
    LODEX_API_UPDATE: 'lodexApiUpdate',
    RECONNECT_APP: 'reconnectApp',
} as const;

/** Before the account ID or the report ID in a channel's name. */
export const REALTIME_CHANNEL_PREFIX = {
    USER: 'private-encrypted-user-accountID-',
    REPORT: 'private-report-reportID-',
} as const;

/** What kind of session a token opens; an ordinary one carries none. */
export const AUTH_TOKEN_TYPES = {ANONYMOUS: 'anonymousAccount', SUPPORT: 'support'} as const;
