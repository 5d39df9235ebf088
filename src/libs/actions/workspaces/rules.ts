/*
 * Stores and sends the rules of a workspace for expenses, reports, approval and payment. Typed
 * text is first turned into the stored form, such as whole cents or a fraction, then compared
 * where a repeated choice should send nothing. The new value shows in the store at once with a
 * pending mark, and for many rules an error is prepared for a refusal. Simple fields use
 * `createSetter` or `changePolicy`, while nested records build their updates by hand, since their
 * marks stand inside the record.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {getSuggestedAmount} from '@src/libs/formats/convertCurrency';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {getParsedComment} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {CashExpenseReimbursableMode} from '@src/types/lodex/workspaces/Policy';
import type {ValueCarrier} from '@src/types/commands';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {buildFieldError, carryValue, changePolicy, createSetter, GENERIC_ERROR, policyKey, withCurrency} from './changePolicy';

/** The rules that a workspace has for expenses and reports. Amounts come as they were typed, in whole money. */

const {POLICY, DISABLED_MAX_EXPENSE_VALUE: NO_LIMIT} = CONST;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const TITLE = POLICY.FIELDS.FIELD_LIST_TITLE;

/**
 * Empty text counts as 0, '50' becomes 5000, and '12.345' becomes 1235.
 */
const toAmount = (text: string) => convertToBackendAmount(Number.parseFloat(text || '0'));
/**
 * Empty text lifts the limit, while '0' is text like any other number and is stored as 0.
 */
const toLimit = (text: string) => (text ? toAmount(text) : NO_LIMIT);

export const setPolicyMaxExpenseAmountNoReceipt = createSetter({
    command: WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT,
    parameter: 'maxExpenseAmountNoReceipt',
    field: 'maxExpenseAmountNoReceipt',
    convert: toLimit,
    isAmount: true,
});

export const setPolicyMaxExpenseAmount = createSetter({
    command: WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT,
    parameter: 'maxExpenseAmount',
    field: 'maxExpenseAmount',
    convert: toLimit,
    isAmount: true,
});

export const setPolicyMaxExpenseAge = createSetter({
    command: WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE,
    parameter: 'maxExpenseAge',
    field: 'maxExpenseAge',
    // Days aren't money, so they are stored as typed: '30' becomes 30. Empty text means no limit
    // here too.
    convert: (days: string) => (days ? Number.parseInt(days, 10) : NO_LIMIT),
});

export const setPolicyAttendeeTrackingEnabled = createSetter<boolean>({
    command: WRITE_COMMANDS.SET_POLICY_ATTENDEE_TRACKING_ENABLED,
    parameter: 'enabled',
    field: 'isAttendeeTrackingEnabled',
});

export function setPolicyPreventSelfApproval(policyID: string, preventSelfApproval: boolean): void {
    // An unset flag counts as false, so turning it off where it was never set sends nothing.
    if (preventSelfApproval !== !!getPolicy(policyID)?.preventSelfApproval) {
        const marks = {pendingFields: ['preventSelfApproval'], error: GENERIC_ERROR};
        changePolicy(WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL, {policyID, preventSelfApproval}, {preventSelfApproval}, marks);
    }
}

/** Forbids a kind of expense, or allows it again. */
export function setPolicyProhibitedExpense(policyID: string, kind: ValueOf<typeof POLICY.PROHIBITED_EXPENSES>): void {
    // The pending marks live inside the same record and have to be taken out, or they would be
    // sent to the server as if they were kinds of expense.
    const {pendingFields: _marks, ...prohibited} = getPolicy(policyID)?.prohibitedExpenses ?? {};
    // A kind that isn't stored yet counts as allowed, so its first toggle forbids it.
    const change = {[kind]: !prohibited[kind]};
    // The server gets the whole record as JSON, but the store gets just the changed kind, so marks
    // on other kinds stay as they are.
    void write(
        WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES,
        {policyID, prohibitedExpenses: JSON.stringify({...prohibited, ...change})},
        joinUpdates(
            optimisticMerge(policyKey(policyID), {prohibitedExpenses: {...change, pendingFields: {[kind]: UPDATE}}}),
            buildFieldError(policyID, 'prohibitedExpenses'),
        ),
    );
}

/** Keeps the rules that are written in words, in markdown. */
export function updateCustomRules(policyID: string, text: string): void {
    // The stored rules are HTML, so the text is parsed before it is compared: 'No _yachts_'
    // becomes 'No <em>yachts</em>'. Comparing the typed markdown would find a change where there
    // is none.
    const customRules = getParsedComment(text, {policyID});
    if (customRules !== (getPolicy(policyID)?.customRules ?? '')) {
        const updates = optimisticMerge(policyKey(policyID), {customRules}, {pendingFields: ['customRules'], error: GENERIC_ERROR});
        void write(WRITE_COMMANDS.UPDATE_CUSTOM_RULES, {policyID, description: customRules}, updates);
    }
}

/** Turns billable expenses on, and says what new ones are. */
export function setPolicyBillableMode(policyID: string, defaultBillable: boolean): void {
    // The flag is reversed: false means that the billable field is in use. The request needs it as
    // JSON, the store as an object.
    const disabledFields = {defaultBillable: false};
    changePolicy(
        WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE,
        {policyID, defaultBillable, disabledFields: JSON.stringify(disabledFields)},
        {defaultBillable, disabledFields},
        {pendingFields: ['defaultBillable', 'disabledFields'], errorFields: ['defaultBillable'], error: GENERIC_ERROR},
    );
}

/**
 * Leaves `defaultBillable` as it was and switches off just the field.
 */
export function disableWorkspaceBillableExpenses(policyID: string): void {
    changePolicy(
        WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE,
        {policyID},
        {disabledFields: {defaultBillable: true}},
        {pendingFields: ['disabledFields']},
    );
}

export function setPolicyReimbursableMode(policyID: string, mode: CashExpenseReimbursableMode): void {
    const {REIMBURSABLE_DEFAULT, ALWAYS_REIMBURSABLE, ALWAYS_NON_REIMBURSABLE} = POLICY.CASH_EXPENSE_REIMBURSEMENT_CHOICES;
    // Two flags hold the mode: the default value, and whether the field is locked.
    // REIMBURSABLE_DEFAULT gives true and unlocked, ALWAYS_REIMBURSABLE true and locked,
    // ALWAYS_NON_REIMBURSABLE false and locked, and the remaining case false and unlocked.
    const defaultReimbursable = mode === REIMBURSABLE_DEFAULT || mode === ALWAYS_REIMBURSABLE;
    const disabledFields = {reimbursable: mode === ALWAYS_REIMBURSABLE || mode === ALWAYS_NON_REIMBURSABLE};
    changePolicy(
        WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE,
        {policyID, defaultReimbursable, disabledFields: JSON.stringify(disabledFields)},
        {defaultReimbursable, disabledFields},
        {pendingFields: ['defaultReimbursable', 'disabledFields'], errorFields: ['defaultReimbursable'], error: GENERIC_ERROR},
    );
}

/** Gives new reports the formula of their name. The error of a refusal stands on the title field, beside its mark. */
export function setPolicyDefaultReportTitle(policyID: string, value: string): void {
    const title = getPolicy(policyID)?.fieldList?.[TITLE];
    // Without a title field the stored value is undefined, so even an empty formula is sent. The
    // default field then fills in the rest, and `defaultValue` comes after it in the spread so
    // that the new formula wins.
    if (value !== title?.defaultValue) {
        changePolicy(
            WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE,
            {policyID, value},
            {fieldList: {[TITLE]: {...(!title && POLICY.DEFAULT_TITLE_FIELD), defaultValue: value}}},
            {path: ['fieldList', TITLE], pendingFields: ['defaultValue'], error: GENERIC_ERROR},
        );
    }
}

/** Whether members must keep the names that the formula gives their reports. */
export function setPolicyPreventMemberCreatedTitle(policyID: string, enforced: boolean): void {
    const title = getPolicy(policyID)?.fieldList?.[TITLE];
    // `deletable` is the opposite of enforced. A missing title field gives undefined, which equals
    // neither boolean, so the action goes on and creates the field from the default.
    if (title?.deletable === !enforced) {
        return;
    }
    const change = {...(!title && POLICY.DEFAULT_TITLE_FIELD), deletable: !enforced, pendingFields: {deletable: UPDATE}};
    void write(
        WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE,
        {policyID, enforced},
        joinUpdates(optimisticMerge(policyKey(policyID), {fieldList: {[TITLE]: change}}), buildFieldError(policyID, 'fieldList')),
    );
}

/** Makes the action for a number of automatic approval or payment. Its mark stands beside it, its error on the workspace. */
const createAutomaticSetter =
    (
        carrier: Extract<ValueCarrier, {parameter: 'limit' | 'auditRate'}>,
        record: 'autoApproval' | 'autoReimbursement',
        convert: (text: string) => number,
    ) =>
    (policyID: string, text: string): void => {
        const {command, parameter: field} = carrier;
        const value = convert(text);
        const stored: {limit?: number; auditRate?: number} = getPolicy(policyID)?.[record] ?? {};
        // An unset number counts as 0, so clearing the text of a limit that was never set sends
        // nothing.
        if (value !== (stored[field] ?? 0)) {
            const updates = optimisticMerge(policyKey(policyID), {[record]: {[field]: value, pendingFields: {[field]: UPDATE}}});
            const parameters = carryValue(carrier, policyID, value);
            // A limit is money and travels with its currency. The audit rate is a plain fraction
            // and goes without one.
            void write(
                command,
                field === 'limit' ? withCurrency(parameters) : parameters,
                joinUpdates(updates, buildFieldError(policyID, record)),
            );
        }
    };

/**
 * Percent become a fraction: '7' gives 0.07. `parseInt` drops decimals, so '7.9' gives 0.07 as
 * well.
 */
const toFraction = (percent: string) => Number.parseInt(percent || '0', 10) / 100;

export const setPolicyAutomaticApprovalLimit = createAutomaticSetter(
    {command: WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT, parameter: 'limit'},
    'autoApproval',
    toAmount,
);
export const setPolicyAutomaticApprovalRate = createAutomaticSetter(
    {command: WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE, parameter: 'auditRate'},
    'autoApproval',
    toFraction,
);
export const setPolicyAutoReimbursementLimit = createAutomaticSetter(
    {command: WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT, parameter: 'limit'},
    'autoReimbursement',
    toAmount,
);

/**
 * The suggestion is a dollar amount, restated for the currency of the workspace. Without a stored
 * workspace it is worked out for dollars.
 */
const suggestAmount = (policyID: string, inDollars: number) =>
    getSuggestedAmount(inDollars, getPolicy(policyID)?.outputCurrency ?? CONST.CURRENCY.USD);

export function enableAutoApprovalOptions(policyID: string, enabled: boolean): void {
    if (enabled === !!getPolicy(policyID)?.shouldShowAutoApprovalOptions) {
        return;
    }
    // Switching on fills in suggested numbers and switching off puts back the defaults, so numbers
    // set by hand are replaced both ways. Their marks stand in the record, while the mark of the
    // switch itself stands on the workspace.
    const autoApproval = {
        limit: enabled
            ? suggestAmount(policyID, POLICY.AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS)
            : POLICY.AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS,
        auditRate: enabled ? POLICY.RANDOM_AUDIT_SUGGESTED_PERCENTAGE : POLICY.RANDOM_AUDIT_DEFAULT_PERCENTAGE,
        pendingFields: {limit: UPDATE, auditRate: UPDATE},
    };
    changePolicy(
        WRITE_COMMANDS.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS,
        {policyID, enabled},
        {autoApproval, shouldShowAutoApprovalOptions: enabled},
        {pendingFields: ['shouldShowAutoApprovalOptions']},
    );
}

export function enablePolicyAutoReimbursementLimit(policyID: string, enabled: boolean): void {
    if (enabled === !!getPolicy(policyID)?.shouldShowAutoReimbursementLimitOption) {
        return;
    }
    // The suggested limit depends on the currency, so it is worked out when the option is switched
    // on. The default is a constant that isn't converted.
    const limit = enabled
        ? suggestAmount(policyID, POLICY.AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS)
        : POLICY.AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS;
    changePolicy(
        WRITE_COMMANDS.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT,
        {policyID, enabled},
        {autoReimbursement: {limit, pendingFields: {limit: UPDATE}}, shouldShowAutoReimbursementLimitOption: enabled},
        {pendingFields: ['shouldShowAutoReimbursementLimitOption']},
    );
}

/** The category that spending at a group of merchants gets. */
export function setWorkspaceDefaultSpendCategory(policyID: string, groupID: string, category: string): void {
    const policy = getPolicy(policyID);
    if (policy) {
        const change = {mccGroup: {[groupID]: {groupID, category, pendingAction: UPDATE}}};
        // A workspace with no groups stored gets no optimistic update: the request is sent, but
        // nothing shows before the answer. With groups stored, the new category shows at once with
        // its mark.
        void write(
            WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY,
            {policyID, groupID, category},
            policy.mccGroup && optimisticMerge(policyKey(policyID), change),
        );
    }
}
