import type {Errors, PendingAction} from '../OfflineFeedback';

export interface Domain {
    accountID: number;
    /** The part after the at sign is the domain's name. */
    email: string;
    validated?: boolean;
    validateCode?: string;
    pendingAction?: PendingAction | null;
    isValidateCodeLoading?: boolean;
    validateCodeError?: Errors | null;
    isValidationPending?: boolean;
    validationError?: Errors | null;

    /** The service plays the domain's DNS provider. */
    hasTrialDNS?: boolean;
}

/** What a domain allows some of its members. */
export interface SecurityGroup {
    /** New expenses go to this workspace alone. */
    enableRestrictedPrimaryPolicy?: boolean;
    restrictedPrimaryPolicyID?: string;
    enableRestrictedPolicyCreation?: boolean;
    enableStrictPolicyRules?: boolean;
}
