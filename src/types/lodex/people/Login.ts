import type {Errors, OfflineFeedback} from '../OfflineFeedback';

export type LoginField = 'addedLogin' | 'deletedLogin' | 'defaultLogin' | 'validateLogin' | 'validateCodeSent';

/** An e-mail address or phone number that belongs to the account. */
export interface Login extends Pick<OfflineFeedback<LoginField>, 'pendingFields' | 'errorFields'> {
    /** The login itself; empty while its deletion is on the way. */
    partnerUserID?: string;
    /** Absent or empty while it is not validated. */
    validatedDate?: string;
    validateCodeSent?: boolean;
}

/** By login. */
export type LoginList = Record<string, Login>;

/** The login that is being added. */
export interface PendingContactAction {
    contactMethod?: string | null;
    validateCodeSent?: boolean | null;
    /** The server has added it. */
    actionVerified?: boolean;
    errorFields?: {actionVerified?: Errors | null} | null;
}

/** The magic code that is asked for before something sensitive. */
export interface ValidateActionCode extends Pick<OfflineFeedback, 'pendingFields' | 'errorFields'> {
    isLoading?: boolean;
    validateCodeSent?: boolean | null;
}
