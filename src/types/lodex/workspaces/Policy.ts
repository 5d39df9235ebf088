import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors, NamedEntry, OfflineFeedback, PendingAction} from '../OfflineFeedback';
import type {Connections} from './PolicyConnection';
import type {PolicyEmployeeList, PolicyRole} from './PolicyEmployee';
import type {PolicyReportField} from './PolicyReportField';
import type {DistanceUnit} from '../expenses/Transaction';

export type PolicyType = ValueOf<typeof CONST.POLICY.TYPE>;
export type ApprovalMode = ValueOf<typeof CONST.POLICY.APPROVAL_MODE>;
export type AutoReportingFrequency = ValueOf<typeof CONST.POLICY.AUTO_REPORTING_FREQUENCIES>;
export type ReimbursementChoice = ValueOf<typeof CONST.POLICY.REIMBURSEMENT_CHOICES>;
/** Each feature that can be switched on; the value is the field that holds the switch. */
export type PolicyFeatureName = ValueOf<typeof CONST.POLICY.MORE_FEATURES>;
/** Those that stand together on one page; attendees are a rule for expenses. */
export type SwitchedFeature = Exclude<PolicyFeatureName, 'isAttendeeTrackingEnabled'>;

export type CashExpenseReimbursableMode = ValueOf<typeof CONST.POLICY.CASH_EXPENSE_REIMBURSEMENT_CHOICES>;
export type DuplicatePart = keyof typeof CONST.POLICY.DUPLICATE_PARTS;

export interface CompanyAddress {
    /** Two lines, parted by a line feed. */
    addressStreet: string;
    city: string;
    state: string;
    zipCode: string;
    country: string;
}

export interface CustomUnitRate extends OfflineFeedback<
    'rate' | 'name' | 'enabled' | 'currency' | 'taxRateExternalID' | 'taxClaimablePercentage'
> {
    customUnitRateID: string;
    name?: string;
    /** The price of one unit, in minor units; may have fractions. */
    rate?: number;
    currency?: string;
    /** Members may choose it. */
    enabled?: boolean;
    attributes?: {
        taxRateExternalID?: string;
        /** The part of the tax that can be reclaimed. */
        taxClaimablePercentage?: number;
    };
    /** The lines of a per-diem rate. */
    subRates?: Array<{id: string; name: string; rate: number}>;
}

/** What expenses are counted in when they are not counted in money: distance, or days of travel. */
export interface CustomUnit extends OfflineFeedback<'attributes' | 'taxEnabled' | 'defaultCategory'> {
    customUnitID: string;
    name: string;
    attributes?: {unit?: DistanceUnit; taxEnabled?: boolean};
    defaultCategory?: string;
    enabled?: boolean;
    /** By ID. */
    rates: Record<string, CustomUnitRate>;
}

export interface TaxRate extends NamedEntry {
    name: string;
    /** A number and a percent sign. */
    value: string;
    /** The rate's own key. */
    code?: string;
    isDisabled?: boolean;
    /** While a new code is not confirmed. */
    previousTaxCode?: string;
}

/** By code. */
export type TaxRates = Record<string, TaxRate>;

export interface TaxRatesWithDefault extends OfflineFeedback<'name' | 'defaultExternalID' | 'foreignTaxDefault' | (string & {})> {
    /** What members see the tax called. */
    name: string;
    /** Codes of the rates for the workspace's own currency and for others. */
    defaultExternalID: string;
    foreignTaxDefault: string;
    defaultValue: string;
    taxes: TaxRates;
}

export interface RuleCondition {
    condition: 'matches';
    field: 'category' | 'tag' | (string & {});
    /** A category's or tag's name. */
    value: string;
}

/** Sends the expenses of a category or tag to an approver of their own. */
export interface ApprovalRule {
    id?: string;
    /** A login. */
    approver: string;
    applyWhen: RuleCondition[];
}

/** Gives the expenses of a category their tax rate. */
export interface ExpenseRule {
    id?: string;
    applyWhen: RuleCondition[];
    tax: {field_id_TAX: {externalID: string}};
}

export type ProhibitedExpenses = Partial<Record<ValueOf<typeof CONST.POLICY.PROHIBITED_EXPENSES>, boolean>> &
    Pick<OfflineFeedback, 'pendingFields'>;

export interface ACHAccount {
    bankAccountID: number;
    /** Its last four digits name the account. */
    accountNumber?: string;
    routingNumber?: string;
    addressName?: string;
    bankName?: string;
    /** Login of the payer. */
    reimburser?: string;
    state?: string;
}

export interface UberReceiptPartner extends OfflineFeedback {
    enabled?: boolean;
    organizationName?: string;
    /** Why the partner no longer lets the workspace in. */
    error?: string;
    /** New members are invited there, and removed ones removed. */
    autoInvite?: boolean;
    autoRemove?: boolean;
    centralBillingAccountEmail?: string;
    /** By login. */
    employees?: Record<
        string,
        {
            status?: ValueOf<typeof CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS>;
            pendingAction?: PendingAction | null;
            errors?: Errors | null;
        }
    >;
}

export interface PolicyInvoicing extends Pick<OfflineFeedback, 'pendingFields' | 'errorFields'> {
    companyName?: string;
    companyWebsite?: string;
    bankAccount?: {
        /** The invoice balance. */
        stripeConnectAccountBalance?: number;
        /** Where the balance is paid out to. */
        transferBankAccountID?: number;
    };
}

export interface WorkspaceTravelSettings {
    /** The travel platform's ID of the company. */
    spotnanaCompanyID?: string;
    associatedTravelDomainAccountID?: number;
    hasAcceptedTerms?: boolean;
}

/** What somebody who asked to join may know of a workspace. */
export interface PolicyDetailsForNonMembers {
    name: string;
    avatar?: string;
    ownerAccountID: number;
    type: PolicyType;
}

/** A workspace: how an organisation lets its members spend, and pays them back. Amounts are in minor units. */
export interface Policy extends OfflineFeedback {
    id: string;
    name: string;
    type: PolicyType;
    /** What the signed-in user is in it. */
    role: PolicyRole;
    /** The owner's login. */
    owner: string;
    ownerAccountID?: number;
    outputCurrency: string;
    avatarURL?: string;
    originalFileName?: string;
    /** HTML. */
    description?: string;
    address?: CompanyAddress;
    created?: string;
    /** By login. */
    employeeList?: PolicyEmployeeList;
    chatReportIDAdmins?: number;
    isPolicyExpenseChatEnabled?: boolean;
    makeMeAdmin?: boolean;
    /** Stands for the workspace in the records of cards. */
    workspaceAccountID?: number;
    /** Login of whoever answers for the accounting connection. */
    technicalContact?: string;
    travelSettings?: WorkspaceTravelSettings;

    // Joining, and taking over
    isJoinRequestPending?: boolean;
    /** By the workspace's own ID, while the request waits. */
    policyDetailsForNonMembers?: Record<string, PolicyDetailsForNonMembers>;
    /** People of the owner's domain join without being let in. */
    automaticJoiningEnabled?: boolean;
    isChangeOwnerSuccessful?: boolean;
    isChangeOwnerFailed?: boolean;

    // Workflow
    approvalMode?: ApprovalMode;
    /** Login of the approver of whoever has none. */
    approver?: string;
    /** Reports are submitted by themselves. */
    autoReporting?: boolean;
    autoReportingFrequency?: AutoReportingFrequency;
    /** With "monthly": a day of the month, or one of its last days. */
    autoReportingOffset?: number | ValueOf<typeof CONST.POLICY.AUTO_REPORTING_OFFSET>;
    /** Expenses are submitted as the frequency says. */
    harvesting?: {enabled: boolean};
    reimbursementChoice?: ReimbursementChoice;
    reimburser?: string;
    achAccount?: ACHAccount;
    isLoadingWorkspaceReimbursement?: boolean;

    // Features
    areWorkflowsEnabled?: boolean;
    areCategoriesEnabled?: boolean;
    areTagsEnabled?: boolean;
    areDistanceRatesEnabled?: boolean;
    arePerDiemRatesEnabled?: boolean;
    areReportFieldsEnabled?: boolean;
    areConnectionsEnabled?: boolean;
    areCompanyCardsEnabled?: boolean;
    areTallivoCardsEnabled?: boolean;
    areInvoicesEnabled?: boolean;
    areRulesEnabled?: boolean;
    isAttendeeTrackingEnabled?: boolean;
    receiptPartners?: {enabled?: boolean; uber?: UberReceiptPartner};
    tax?: {trackingEnabled: boolean};

    // Rules
    maxExpenseAmountNoReceipt?: number;
    maxExpenseAmount?: number;
    /** In days. */
    maxExpenseAge?: number;
    prohibitedExpenses?: ProhibitedExpenses;
    /** HTML of the rules written in words. */
    customRules?: string;
    defaultBillable?: boolean;
    defaultReimbursable?: boolean;
    /** Billable expenses are turned off; members can't change whether an expense is reimbursable. */
    disabledFields?: {defaultBillable?: boolean; reimbursable?: boolean};
    eReceipts?: boolean;
    preventSelfApproval?: boolean;
    /** Reports under the limit are approved by themselves, but for the fraction that is picked for review. */
    autoApproval?: {limit?: number; auditRate?: number} & Pick<OfflineFeedback<'limit' | 'auditRate'>, 'pendingFields'>;
    shouldShowAutoApprovalOptions?: boolean;
    /** Reports under the limit are paid by themselves. */
    autoReimbursement?: {limit?: number} & Pick<OfflineFeedback<'limit'>, 'pendingFields'>;
    /** The older form of the same limit. */
    autoReimbursementLimit?: number;
    shouldShowAutoReimbursementLimitOption?: boolean;
    requiresCategory?: boolean;
    requiresTag?: boolean;
    hasMultipleTagLists?: boolean;
    /** The category for each group of merchants. */
    mccGroup?: Record<string, {groupID: string; category: string; pendingAction?: PendingAction | null}>;
    rules?: {approvalRules?: ApprovalRule[]; expenseRules?: ExpenseRule[]};

    // Lists
    fieldList?: Record<string, PolicyReportField>;
    taxRates?: TaxRatesWithDefault;
    customUnits?: Record<string, CustomUnit>;
    invoice?: PolicyInvoicing;

    /** Members whom the user invited by a second address: their own logins by the typed ones. */
    primaryLoginsInvited?: Record<string, string>;

    // Accounting
    connections?: Connections;
    /** E-mail of the member whose rights exports use. */
    exporter?: string;

    /** Layouts in which reports can be exported, by ID. */
    exportLayouts?: Record<string, {name: string}>;

    isLoading?: boolean;
    /** The server is changing the workspace; its name can't be saved meanwhile. */
    isPolicyUpdating?: boolean;
}
