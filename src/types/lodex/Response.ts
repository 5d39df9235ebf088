import type {LodexUpdate} from './LodexUpdate';
import type {Institution} from './payments/BankAccount';

/** A command's reply. Fields that only one command gives are named where its caller needs them. */
export interface Response {
    /** Of a card that was just activated or revealed. They never reach the disk. */
    pin?: string;
    pan?: string;
    expiration?: string;
    cvv?: string;
    /** 200 on success. */
    jsonCode?: number | string;
    message?: string;
    title?: string;
    type?: string;
    /** The server's own ID of the request, for its logs. */
    requestID?: string | number;
    lodexData?: LodexUpdate[];
    /** How things stand, where the write's own lists would leave something else. Applied after those. */
    corrections?: LodexUpdate[];
    /** The numbers of the update that this reply ends with and of the one it follows. */
    lastUpdateID?: number | string;
    previousUpdateID?: number | string;
    /** Set by the client: an earlier try had succeeded, and the changes that it made did not come with this reply. */
    isRepeated?: boolean;
    /** Asks the client to hold back further writes. */
    shouldPauseQueue?: boolean;
    hasNewerActions?: boolean | null;
    hasOlderActions?: boolean | null;
    data?: {
        authWriteCommands?: string[];
        phpCommandName?: string;
    };

    // Signing in, and acting for another account
    authToken?: string;
    encryptedAuthToken?: string;
    restrictedToken?: string;
    requesterID?: number;
    requesterEmail?: string;
    accountID?: number;
    email?: string;
    /** Signs in the same user in another client; runs out within minutes. */
    shortLivedAuthToken?: string;
    /** Of somebody to whom a test expense is to go. */
    ownsWorkspace?: boolean;
    /** The user is signed in to the older web product too. */
    hasOldDeckAuthCookies?: boolean;

    // The trial bank login and the trial identity check
    institutions?: Institution[];
    publicToken?: string;
    checkID?: string;

    // Authorising a realtime channel
    auth?: string;
    shared_secret?: string;
}
