import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {CorpayOnboarding} from './Corpay';
import type {FormState} from '../Form';
import type {Errors, OfflineFeedback} from '../OfflineFeedback';

export type BankAccountState = ValueOf<typeof CONST.BANK_ACCOUNT.STATE>;
export type BankAccountStep = ValueOf<typeof CONST.BANK_ACCOUNT.STEP>;

/** What the onboarding stored beside the account itself. */
export interface BankAccountAdditionalData {
    /** Two letters; absent for the United States. */
    country?: string;
    /** Absent for US dollars. */
    currency?: string;
    bankName?: string;
    fieldsType?: 'local' | 'international';
    beneficialOwners?: unknown[];
    /** Every director whom the payment provider needs has answered. */
    hasAllSigners?: boolean;
    /** An account in US dollars that also pays abroad. */
    hasGlobalReimbursements?: boolean;
    [providerField: string]: unknown;
}

export interface BankAccountData {
    bankAccountID?: number;
    /** Masked. */
    accountNumber?: string;
    routingNumber?: string;
    /** The holder's or the account's own name. */
    addressName?: string;
    processor?: string;
    /** Logins of those it is shared with. */
    sharees?: string[];
    state?: BankAccountState;
    type?: ValueOf<typeof CONST.BANK_ACCOUNT.TYPE>;
    defaultCredit?: boolean;
    /** Money may be taken from it. */
    allowDebit?: boolean;
    riskChecked?: boolean;
    additionalData?: BankAccountAdditionalData;
}

export interface BankAccount extends OfflineFeedback {
    /** The bank account's ID. */
    methodID?: number;
    accountData?: BankAccountData;
    isSavings?: boolean;
    /** When the test deposits should arrive. */
    validateCodeExpectedDate?: string;
    isDefault?: boolean;
    /** The names of workspaces that pay from it although its holder has left them. */
    formerWorkspaces?: string[];
}

/** By the account's ID. */
export type BankAccountList = Record<string, BankAccount>;

/** A debit or payment card. */
export interface Fund extends OfflineFeedback {
    methodID?: number;
    accountData?: {
        fundID?: number;
        addressName?: string;
        cardNumber?: string;
        cardMonth?: number;
        cardYear?: number;
        currency?: string;
    };
    isDefault?: boolean;
}

/** By the fund's ID. */
export type FundList = Record<string, Fund>;

/** A business account as the set-up steps know it; fields of the steps and of the payment provider come on top. */
export interface ACHData {
    bankAccountID?: number;
    policyID?: string;
    state?: BankAccountState;
    currentStep?: BankAccountStep;
    routingNumber?: string;
    accountNumber?: string;
    addressName?: string;
    bankName?: string;
    isSavings?: boolean;
    validateCodeExpectedDate?: string;
    needsToUpgrade?: boolean;
    country?: string;
    currency?: string;
    created?: string;
    isOnfidoSetupComplete?: boolean;
    /** The support agent's message about the account. */
    ACHRequestReportActionID?: string;
    beneficialOwners?: unknown[];

    // The company
    companyName?: string;
    companyTaxID?: string;
    companyPhone?: string;
    website?: string;
    addressStreet?: string;
    addressCity?: string;
    addressState?: string;
    addressZipCode?: string;
    industryCode?: string;
    incorporationType?: string;
    incorporationState?: string;
    incorporationDate?: string;

    /** The payment provider's answers, by its own field names. */
    corpay?: CorpayOnboarding;
    [stepField: string]: unknown;
}

/** The business account that is being set up or looked at; the same record holds the state of its form. */
export interface ReimbursementAccount extends FormState {
    achData?: ACHData;
    /** The step in US dollars that the page shows: the one that was opened, or that the last accepted command led to. */
    draftStep?: BankAccountStep;
    /** How the account's numbers are being entered. */
    subStep?: string;
    /** Too many wrong guesses at the test deposits. */
    maxAttemptsReached?: boolean;
    shouldShowResetModal?: boolean;
    isSuccess?: boolean;

    // Each true while its command is on the way
    isCreateCorpayBankAccount?: boolean;
    isSavingCorpayOnboardingCompanyFields?: boolean;
    isSavingCorpayOnboardingBeneficialOwnersFields?: boolean;
    isSavingCorpayOnboardingDirectorInformation?: boolean;
    isAskingForCorpaySignerInformation?: boolean;
    isAskingForCorpaySignerInformationSuccess?: boolean;
    isFinishingCorpayBankAccountOnboarding?: boolean;
    isSendingReminderForCorpaySignerInformation?: boolean;
}

/** The personal account that is being added to the wallet; the same record holds the state of its form. */
export interface PersonalBankAccount extends FormState {
    /** The report to go to when it is done. */
    exitReportID?: string;
    /** Set when a payment waits for the account: where that payment was begun. */
    onSuccessFallbackRoute?: string;
    policyID?: string;
    source?: string;
    shouldShowSuccess?: boolean;
    plaidAccountID?: string;
}

/** A bank at which one can log in. */
export interface Institution {
    institutionID: string;
    name: string;
}

export interface PlaidBankAccount {
    plaidAccountID: string;
    plaidAccessToken?: string;
    addressName?: string;
    accountNumber: string;
    routingNumber?: string;
    isSavings: boolean;
    mask?: string;
}

/** What a sign-in at a bank brought. */
export interface PlaidData {
    bankName?: string;
    plaidAccessToken?: string;
    bankAccounts?: PlaidBankAccount[];
    isLoading?: boolean;
    errors?: Errors | null;
}
