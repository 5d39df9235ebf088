import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {FormState} from '../Form';
import type {Errors} from '../OfflineFeedback';
import type {PaymentMethodType} from '../reports/OriginalMessage';

export type PaymentMethodKind = ValueOf<typeof CONST.PAYMENT_METHODS>;

export interface UserWallet {
    /** The way of payment that is used first: a bank account's ID or a fund's. */
    walletLinkedAccountID?: number;
    walletLinkedAccountType?: PaymentMethodKind;
    currentStep?: ValueOf<typeof CONST.WALLET.STEP> | null;
    /** "GOLD" and "PLATINUM" can pay. */
    tierName?: ValueOf<typeof CONST.WALLET.TIER_NAME>;
    /** In cents. */
    currentBalance?: number;
    errorCode?: string;
    shouldShowFailedKYC?: boolean;
    isPendingOnfidoResult?: boolean | null;
    hasFailedOnfido?: boolean;
    walletProgramID?: string;
    /** The service is being asked at which step the user stands. */
    isLoading?: boolean;
    errors?: Errors | null;
}

export interface WalletTerms {
    /** What the user was about to do. */
    source?: ValueOf<typeof CONST.KYC_WALL_SOURCE>;
    chatReportID?: string;
    isLoading?: boolean;
    errors?: Errors | null;
}

export interface WalletAdditionalQuestion {
    type: string;
    prompt: string;
    answer: string[];
}

/** What else the user must tell for the wallet; the same record holds the state of its form. */
export interface WalletAdditionalDetails extends FormState {
    questions?: WalletAdditionalQuestion[] | null;
    idNumber?: string;
    errorCode?: string;
}

/** The check of an identity document. */
export interface WalletOnfido {
    applicantID?: string;
    sdkToken?: string;
    hasAcceptedPrivacyPolicy?: boolean;
    isLoading?: boolean;
    errors?: Errors | null;
    fixableErrors?: string[];
}

export interface WalletTransfer {
    loading?: boolean;
    errors?: Errors | null;
    shouldShowSuccess?: boolean;
    /** The kind of account that got the money. */
    paymentMethodType?: PaymentMethodKind | null;
    selectedAccountID?: string | number | null;
}

/** Money that came into the wallet or left it. */
export interface WalletMovement {
    created: string;
    /** To or from a person, or from or to an account of the user's; or what such a transfer has cost. */
    kind: 'paid' | 'received' | 'funded' | 'transferred' | 'fee';
    /** Of that person or account. */
    name: string;
    /** In cents; negative for what left. */
    amount: number;
}

export interface WalletMonth {
    openingBalance: number;
    closingBalance: number;
    movements: WalletMovement[];
}

/** By period, which is written "202603". */
export interface WalletStatement {
    isGenerating?: boolean;
    months?: Record<string, WalletMonth>;
    /** The address of the PDF: empty while it is being made, and "error" when it could not be. */
    files?: Record<string, string>;
    errors?: Errors | null;
}

export interface LastPaymentMethodEntry {
    name: PaymentMethodType | (string & {});
    bankAccountID?: number;
}

/** How the user last paid in each workspace; an older form holds a bare name. */
export type LastPaymentMethod = Record<
    string,
    | string
    | {iou?: LastPaymentMethodEntry; expense?: LastPaymentMethodEntry; invoice?: LastPaymentMethodEntry; lastUsed?: LastPaymentMethodEntry}
>;
