import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors} from '../OfflineFeedback';

export type AutoAuthState = ValueOf<typeof CONST.AUTO_AUTH_STATE>;
export type AuthTokenType = ValueOf<typeof CONST.AUTH_TOKEN_TYPES>;

/** The signed-in user's session; no `accountID` means that nobody is signed in. */
export interface Session {
    accountID?: number;
    /** Accounts that have become a part of this one. */
    formerAccountIDs?: number[] | null;
    /** The login, which for a phone number carries the SMS domain. */
    email?: string;
    authToken?: string;
    /** Opens protected attachments. */
    encryptedAuthToken?: string;
    authTokenType?: AuthTokenType;
    /** When the current tokens were set, in milliseconds since 1970. */
    creationDate?: number;
    /** How far a sign-in by link has come. */
    autoAuthState?: AutoAuthState;
    /** Signing in is under way. */
    loading?: boolean;
    signedInWithShortLivedAuthToken?: boolean;
    isAuthenticatingWithShortLivedToken?: boolean;
    isSupportAuthTokenUsed?: boolean;
    errors?: Errors | null;
}
