import type {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import type {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {JSONText, List, None} from './texts';

type BankInputs = typeof REIMBURSEMENT_ACCOUNT_INPUT_IDS;

/** The account in US dollars that a workspace is setting up. */
export interface SetUp {
    bankAccountID: number;
    policyID: string;
}

/** Of the answers of a step, as many as there are. Only the final save needs them all. */
type Answers<Input extends string> = SetUp & {isFinal: boolean} & {[Name in Input]?: string};

interface BankNumbers extends SetUp {
    routingNumber?: string;
    accountNumber?: string;
    bank?: string;
    plaidAccountID?: string;
    plaidAccessToken?: string;
    plaidMask?: string;
    isSavings?: boolean;
}

/** The answers, and each document under the name of its input. */
export interface ProviderAnswers {
    inputs: JSONText;
    bankAccountID: number;
    [document: string]: File | JSONText | number | undefined;
}

interface CountryOfAccount {
    countryISO: string;
    currency?: string;
    isWithdrawal?: boolean;
    isBusinessBankAccount?: boolean;
}

export interface PaymentCommands {
    [READ_COMMANDS.OPEN_PAYMENTS_PAGE]: None;
    [WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD]: {bankAccountID: number; fundID: number};
    [WRITE_COMMANDS.ADD_PAYMENT_CARD]: {
        cardNumber: string;
        cardYear: string;
        cardMonth: string;
        cardCVV: string;
        addressName: string;
        addressZip: string;
        currency: string;
        isP2PDebitCard: boolean;
    };
    [WRITE_COMMANDS.DELETE_PAYMENT_CARD]: {fundID: number};
    [WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT]: {bankAccountID: number; policyID: string};
    /** To a bank account or a card. */
    [WRITE_COMMANDS.TRANSFER_WALLET_BALANCE]: {bankAccountID?: number; fundID?: number};
    [WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT]: {
        addressName: string;
        routingNumber?: string;
        accountNumber: string;
        isSavings: boolean;
        setupType: string;
        bank?: string;
        plaidAccountID: string;
        plaidAccessToken?: string;
        policyID?: string;
        source?: string;
    };
    [WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT]: {bankAccountID: number};

    [READ_COMMANDS.OPEN_PLAID_BANK_LOGIN]: {
        allowDebit: boolean;
        bankAccountID?: number;
        redirectURI: string;
        androidPackage?: string;
    };
    [READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN]: {
        country: string;
        domain?: string;
        feed?: string;
        redirectURI: string;
        androidPackage?: string;
    };
    [READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR]: {
        publicToken: string;
        allowDebit: boolean;
        bank: string;
        bankAccountID?: number;
    };
    [WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS]: {
        publicToken: string;
        feed: string;
        feedName: string;
        country: string;
        domainName: string;
        plaidAccounts: JSONText;
        statementPeriodEnd?: string;
        statementPeriodEndDay?: number;
        plaidAccessToken?: string;
    };
    [WRITE_COMMANDS.BANK_ACCOUNT_HANDLE_PLAID_ERROR]: {bankAccountID?: number; error: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_TRIAL_BANK_LOGIN]: {linkToken: string; receivedRedirectUri?: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.FINISH_TRIAL_BANK_LOGIN]: {linkToken: string; institutionID: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.FINISH_TRIAL_IDENTITY_CHECK]: {sdkToken: string; outcome: string; locale?: string};

    [READ_COMMANDS.OPEN_ENABLE_PAYMENTS_PAGE]: None;
    [READ_COMMANDS.OPEN_ONFIDO_FLOW]: None;
    [WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET]: {
        legalFirstName: string;
        legalLastName: string;
        dob: string;
        phoneNumber: string;
        addressStreet: string;
        addressCity: string;
        addressState: string;
        addressZip: string;
        ssn: string;
    };
    [WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET]: {idologyAnswers: JSONText; idNumber: string};
    [WRITE_COMMANDS.VERIFY_IDENTITY]: {onfidoData: JSONText};
    [WRITE_COMMANDS.ACCEPT_WALLET_TERMS]: {hasAcceptedTerms: boolean; reportID: string};
    [READ_COMMANDS.OPEN_WALLET_STATEMENT]: {period: string};
    [READ_COMMANDS.GET_STATEMENT_PDF]: {period: string};

    [READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE]: {
        stepToOpen: string;
        subStep: string;
        localCurrentStep: string;
        policyID: string;
    };
    [WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID]: BankNumbers;
    [WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY]: BankNumbers;
    [WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT]: Answers<ValueOf<BankInputs['PERSONAL_INFO_STEP']>>;
    [WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT]: Answers<
        ValueOf<BankInputs['BUSINESS_INFO_STEP']> | ValueOf<BankInputs['BANK_INFO_STEP']>
    >;
    [WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT]: SetUp & {ownsMoreThan25Percent: boolean; beneficialOwners: JSONText};
    [WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT]: SetUp & {[Agreement in ValueOf<BankInputs['COMPLETE_VERIFICATION']>]: boolean};
    [WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT]: SetUp & {onfidoData: JSONText};
    [WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS]: SetUp & {validateCode: List};
    [WRITE_COMMANDS.RESTART_BANK_ACCOUNT_SETUP]: Partial<SetUp>;
    [WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP]: Partial<SetUp>;

    [READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS]: CountryOfAccount;
    [READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS]: {countryISO: string};
    [WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY]: {
        type?: number;
        isSavings: boolean;
        isWithdrawal: boolean;
        inputs: JSONText;
        policyID?: string;
        /** For a personal account that was added to receive what the invoices of a workspace bring. */
        invoicesPolicyID?: string;
    };
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS]: {inputs: JSONText; bankAccountID: number};
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER]: ProviderAnswers & {beneficialOwnerIDs?: List};
    [WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION]: ProviderAnswers;
    [WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING]: ProviderAnswers;
    [WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT]: ProviderAnswers;
    [WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION]: {bankAccountID: number; signerEmail?: string; secondSignerEmail?: string};
    [WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION]: {bankAccountID: number};
}
