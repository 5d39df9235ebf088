/*
 * Switches features of a workspace on and off. A switch builds an optimistic change to the policy
 * record and sends it along with its command. Plain on/off features go through `flip`; taxes,
 * workflows, rules and receipt partners build their own change, because they write nested values
 * or further settings as well. Navigation comes after the write and only when a feature is
 * switched on: back, or to the feature's own page where the caller asks for it.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {joinUpdates, optimisticMerge, write, writeFeatureSwitch} from '@src/libs/server/API';
import {getAuthToken} from '@src/libs/server/Network/NetworkStore';
import {goBackWhenEnableFeature, navigateToReceiptPartnersPage, navigateToTallivoCardPage} from '@src/libs/workspaces/featureNavigation';
import {getPolicy, isCorporatePolicy} from '@src/libs/workspaces/PolicyUtils';
import type {WriteTaking} from '@src/types/commands';
import type {PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';
import type {LodexData} from '@src/types/lodex/Request';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {changePolicy, forAll, GENERIC_ERROR, policyKey} from './changePolicy';
import {setWorkspaceAutoReportingFrequency} from './workflows';

/** The switches of a workspace's features. Those of categories, tags and distance rates stand with their lists. */

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

/**
 * Limits `flip` to commands that take the workspace and the new state, which are the only
 * parameters it can supply.
 */
type FeatureCommand = WriteTaking<{policyID: string; enabled: boolean}>;
/**
 * `tax` and `receiptPartners` hold objects (`{trackingEnabled}` and `{enabled}`), so a bare
 * boolean must not be written under their names.
 */
type PlainFeature = Exclude<PolicyFeatureName, 'tax' | 'receiptPartners'>;

/** A switch that changes nothing else, so that on and off cancel out while they wait. */
function flip(command: FeatureCommand, feature: PlainFeature, policyID: string, enabled: boolean) {
    void writeFeatureSwitch(
        command,
        {policyID, enabled},
        optimisticMerge(policyKey(policyID), {[feature]: enabled}, {pendingFields: [feature]}),
    );
}

/** Makes the action for such a switch. */
export const createFeatureSwitch =
    (command: FeatureCommand, feature: PlainFeature) =>
    (policyID: string, enabled: boolean, shouldGoBack = true): void => {
        flip(command, feature, policyID, enabled);
        if (enabled && shouldGoBack) {
            goBackWhenEnableFeature(policyID);
        }
    };

export const enablePolicyConnections = createFeatureSwitch(WRITE_COMMANDS.ENABLE_POLICY_CONNECTIONS, 'areConnectionsEnabled');
export const enableCompanyCards = createFeatureSwitch(WRITE_COMMANDS.ENABLE_POLICY_COMPANY_CARDS, 'areCompanyCardsEnabled');
export const enablePolicyInvoicing = createFeatureSwitch(WRITE_COMMANDS.ENABLE_POLICY_INVOICING, 'areInvoicesEnabled');

/**
 * Unlike the switches made by `createFeatureSwitch`, this one does not navigate.
 */
export const enablePolicyReportFields = (policyID: string, enabled: boolean): void =>
    flip(WRITE_COMMANDS.ENABLE_POLICY_REPORT_FIELDS, 'areReportFieldsEnabled', policyID, enabled);

export function enableTallivoCard(policyID: string, enabled: boolean, shouldOpenFeaturePage = false): void {
    // Without a token the record stays as it is and the user is not moved on.
    if (!getAuthToken()) {
        return;
    }
    flip(WRITE_COMMANDS.ENABLE_POLICY_TALLIVO_CARDS, 'areTallivoCardsEnabled', policyID, enabled);
    if (enabled) {
        (shouldOpenFeaturePage ? navigateToTallivoCardPage : goBackWhenEnableFeature)(policyID);
    }
}

export function enablePolicyReceiptPartners(policyID: string, enabled: boolean, shouldOpenFeaturePage = false): void {
    changePolicy(
        WRITE_COMMANDS.TOGGLE_RECEIPT_PARTNERS,
        {policyID, enabled},
        {receiptPartners: {enabled}},
        {pendingFields: ['receiptPartners']},
    );
    if (enabled) {
        (shouldOpenFeaturePage ? navigateToReceiptPartnersPage : goBackWhenEnableFeature)(policyID);
    }
}

/** A workspace that tracks tax for the first time gets a table to begin with. */
export function enablePolicyTaxes(policyID: string, enabled: boolean): void {
    // Has to be read before the write below, which fills `taxRates`. Switching off, or on again
    // with rates present, leaves the table alone, since spreading `false` adds nothing.
    const isFirstTime = enabled && isEmptyObject(getPolicy(policyID)?.taxRates);
    // The marks are for the local record; the request carries `DEFAULT_TAX` without them. Copying
    // each tax also keeps the shared constant unchanged.
    const taxes = Object.fromEntries(Object.entries(CONST.DEFAULT_TAX.taxes).map(([code, tax]) => [code, {...tax, pendingAction: ADD}]));
    const change = {tax: {trackingEnabled: enabled}, ...(isFirstTime && {taxRates: {...CONST.DEFAULT_TAX, taxes}})};
    void writeFeatureSwitch(
        WRITE_COMMANDS.ENABLE_POLICY_TAXES,
        {policyID, enabled, ...(isFirstTime && {taxFields: JSON.stringify(CONST.DEFAULT_TAX)})},
        optimisticMerge(policyKey(policyID), change, {pendingFields: ['tax']}),
    );
    if (enabled) {
        goBackWhenEnableFeature(policyID);
    }
}

/** Without workflows nobody approves, nothing waits to be submitted, and nothing is paid. */
const WITHOUT_WORKFLOWS = {
    approvalMode: APPROVAL_MODE.OPTIONAL,
    autoReporting: false,
    autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.INSTANT,
    harvesting: {enabled: false},
    reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
};

export function enablePolicyWorkflows(policyID: string, enabled: boolean): void {
    if (!enabled) {
        setWorkspaceAutoReportingFrequency(policyID, AUTO_REPORTING_FREQUENCIES.INSTANT);
    }
    // Switching off marks six fields as pending, the flag and the five of `WITHOUT_WORKFLOWS`;
    // switching on marks just the flag and writes none of the earlier settings back. Taking the
    // names from `change` keeps the marks in step when a setting is added.
    const change = {areWorkflowsEnabled: enabled, ...(!enabled && WITHOUT_WORKFLOWS)};
    changePolicy(WRITE_COMMANDS.ENABLE_POLICY_WORKFLOWS, {policyID, enabled}, change, {pendingFields: Object.keys(change)});
    if (enabled) {
        goBackWhenEnableFeature(policyID);
    }
}

/**
 * Kept apart from the write so that `enablePolicyRules` can join the same change to its own
 * request instead of sending a second one.
 */
function getWorkspaceEReceiptsEnabledLodexData(policyID: string, enabled: boolean): LodexData {
    return optimisticMerge(policyKey(policyID), {eReceipts: enabled}, {pendingFields: ['eReceipts'], error: GENERIC_ERROR});
}

export function setWorkspaceEReceiptsEnabled(policyID: string, enabled: boolean): void {
    void write(
        WRITE_COMMANDS.SET_WORKSPACE_ERECEIPTS_ENABLED,
        {policyID, enabled},
        getWorkspaceEReceiptsEnabledLodexData(policyID, enabled),
    );
}

/**
 * Written beside the flag when rules are switched off. The three maximums get the disabled value
 * and not 0, because 0 is a real limit: for receipts it means that one is always needed.
 */
const WITHOUT_RULES = {
    preventSelfApproval: false,
    shouldShowAutoApprovalOptions: false,
    shouldShowAutoReimbursementLimitOption: false,
    ...forAll(['maxExpenseAmountNoReceipt', 'maxExpenseAmount', 'maxExpenseAge'], CONST.DISABLED_MAX_EXPENSE_VALUE),
};

export function enablePolicyRules(policyID: string, enabled: boolean, shouldGoBack = true): void {
    const policy = getPolicy(policyID);
    // Switching rules on also turns e-receipts on, but only for a corporate workspace whose
    // currency is USD. Switching rules off does not touch them. A policy that is not found has no
    // currency, so it does not qualify.
    const getsEReceipts = enabled && isCorporatePolicy(policy) && policy?.outputCurrency === CONST.CURRENCY.USD;
    void write(
        WRITE_COMMANDS.SET_POLICY_RULES_ENABLED,
        {policyID, enabled},
        joinUpdates(
            optimisticMerge(
                policyKey(policyID),
                {areRulesEnabled: enabled, ...(!enabled && WITHOUT_RULES)},
                {pendingFields: ['areRulesEnabled']},
            ),
            getsEReceipts ? getWorkspaceEReceiptsEnabledLodexData(policyID, true) : {},
        ),
    );
    if (enabled && shouldGoBack) {
        goBackWhenEnableFeature(policyID);
    }
}
