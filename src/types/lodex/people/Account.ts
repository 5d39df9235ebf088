import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {ErrorFields, Errors, OfflineFeedback} from '../OfflineFeedback';

export type DelegateRole = ValueOf<typeof CONST.DELEGATE_ROLE>;

/** Somebody who may act in this account. */
export interface Delegate extends OfflineFeedback<'email' | 'role'> {
    email: string;
    role?: DelegateRole;
    isLoading?: boolean;
    /** Stands in until the server names the delegate's account. */
    optimisticAccountID?: number;
}

/** An account in which this user may act. */
export interface Delegator extends OfflineFeedback {
    email: string;
    role?: DelegateRole;
}

export interface DelegatedAccess {
    delegates?: Delegate[];
    delegators?: Delegator[];
    /** The e-mail of the delegate who acts in this account right now. */
    delegate?: string;
    /** By the other person's e-mail, except for `disconnect`. */
    errorFields?: {
        addDelegate?: ErrorFields | null;
        updateDelegateRole?: ErrorFields | null;
        removeDelegate?: ErrorFields | null;
        connect?: ErrorFields | null;
        disconnect?: Errors | null;
    } | null;
}

export interface SMSDeliveryFailureStatus {
    hasSMSDeliveryFailure?: boolean;
    /** JSON text with the `days`, `hours` and `minutes` left to wait. */
    message?: string;
    isLoading?: boolean;
}

/** The account as the sign-in and security screens show it. */
export interface Account {
    primaryLogin?: string;
    validated?: boolean;
    /** The login's domain is one that anybody can get an address at. */
    isFromPublicDomain?: boolean;
    /** Somebody of the user's company has a workspace that the user could join. */
    hasAccessibleDomainPolicies?: boolean;
    isUsingTallivoCard?: boolean;
    /** News go to the user by e-mail. */
    isSubscribedToNewsletter?: boolean;

    // What the service says of a login before anybody signs in with it
    accountExists?: boolean;
    /** The login belongs to an account that has another primary login. */
    isSecondaryLogin?: boolean;
    isSAMLEnabled?: boolean;
    isSAMLRequired?: boolean;
    /** Mails to the login have come back. */
    hasEmailDeliveryFailure?: boolean;

    isLoading?: boolean;
    /** The form whose request is on its way. */
    loadingForm?: ValueOf<typeof CONST.FORMS> | null;
    errors?: Errors | null;
    errorFields?: ErrorFields | null;
    /** A translation key, or a text to show as it is. */
    message?: string | null;
    success?: string;

    // Two-factor authentication
    requiresTwoFactorAuth?: boolean;
    /** A workspace asks this member to turn it on. */
    needsTwoFactorAuthSetup?: boolean;
    recoveryCodes?: string;
    twoFactorAuthSecretKey?: string;
    codesAreCopied?: boolean;
    twoFactorAuthSetupInProgress?: boolean;

    // Another account that becomes a part of this one: first a code is sent to it, then the code proves it
    getValidateCodeForAccountMerge?: {
        isLoading?: boolean;
        validateCodeSent?: boolean;
        validateCodeResent?: boolean;
        errors?: Errors | null;
    };
    mergeWithValidateCode?: {isLoading?: boolean; isAccountMerged?: boolean; errors?: Errors | null};

    delegatedAccess?: DelegatedAccess;
    smsDeliveryFailureStatus?: SMSDeliveryFailureStatus | null;
}
