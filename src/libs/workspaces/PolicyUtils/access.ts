import CONST from '@src/constants/CONST';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import type {CashExpenseReimbursableMode, Policy, PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';
import {getPerDiemCustomUnit} from './customUnits';
import type {MaybePolicy} from './MaybePolicy';
import {isPaidGroupPolicy, isPolicyAdmin, isPolicyMember} from './roles';

/** Whether a workspace is being deleted or left. */
export function isPendingDeletePolicy(policy: MaybePolicy): boolean {
    return policy?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Whether a workspace takes expenses: not one that is deleted or left offline, nor one that the service has refused to create. */
export function takesExpenses(policy: MaybePolicy): policy is Policy {
    return !!policy && isPaidGroupPolicy(policy) && !isPendingDeletePolicy(policy) && !wasNeverCreated(policy);
}

/** Whether somebody may open the pages of a workspace. Asking to join doesn't open them yet. */
export function isPolicyAccessible(policy: MaybePolicy, login: string): boolean {
    return !!policy?.id && !policy.isJoinRequestPending && (!!policy.role || isPolicyMember(policy, login));
}

/** Whether a workspace is one that the user sees in lists. Personal ones hold the user's own expenses and stay out of sight. */
export function shouldShowPolicy(policy: MaybePolicy, shouldShowPendingDelete: boolean, login: string): boolean {
    return (
        !!policy?.id &&
        policy.type !== CONST.POLICY.TYPE.PERSONAL &&
        (!!policy.isJoinRequestPending || isPolicyAccessible(policy, login)) &&
        (shouldShowPendingDelete || !isPendingDeletePolicy(policy))
    );
}

export function isPolicyFeatureEnabled(policy: MaybePolicy, feature: PolicyFeatureName): boolean {
    if (feature === CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED) {
        return !!policy?.tax?.trackingEnabled;
    }
    if (feature === CONST.POLICY.MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED) {
        return !!policy?.receiptPartners?.enabled;
    }
    return !!policy?.[feature];
}

/** Whether the workspace takes its lists from an accounting service. */
export function hasAccountingConnection(policy: MaybePolicy): boolean {
    return Object.keys(policy?.connections ?? {}).length > 0;
}

type Policies = Readonly<Record<string, MaybePolicy>> | readonly MaybePolicy[] | null | undefined;

/** The group workspaces that somebody belongs to and is not leaving. */
export function getActivePolicies(policies: Policies, login: string): Policy[] {
    return Object.values<MaybePolicy>(policies ?? {}).filter(
        (policy): policy is Policy =>
            !!policy && shouldShowPolicy(policy, false, login) && !policy.isJoinRequestPending && !wasNeverCreated(policy),
    );
}

export function getActiveAdminWorkspaces(policies: Policies, login: string): Policy[] {
    return getActivePolicies(policies, login).filter((policy) => isPolicyAdmin(policy, login));
}

/** Whether somebody looks after a workspace that sends invoices. */
export function canSendInvoice(policies: Policies, login: string): boolean {
    return getActiveAdminWorkspaces(policies, login).some((policy) => policy.areInvoicesEnabled);
}

/** Whether any workspace has chats for expenses, and will still have them when the changes on their way are through. */
export function hasActiveChatEnabledPolicies(policies: Policies, includeOnlyAdminPolicies = false): boolean {
    const marks = Object.values<MaybePolicy>(policies ?? {})
        .filter((policy) => policy?.isPolicyExpenseChatEnabled && (!includeOnlyAdminPolicies || policy.role === CONST.POLICY.ROLE.ADMIN))
        .map((policy) => policy?.pendingAction);
    const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    return marks.some((mark) => !mark || mark === ADD) || (marks.length > 0 && !marks.includes(DELETE));
}

/** Whether days of travel can be filed in a workspace. */
export function canSubmitPerDiemExpenseFromWorkspace(policy: MaybePolicy): boolean {
    return !!policy?.isPolicyExpenseChatEnabled && !!policy.arePerDiemRatesEnabled && !!getPerDiemCustomUnit(policy);
}

/** What members may do with the cash expenses of a workspace: whether they are paid back, and whether that can be changed. */
export function getCashExpenseReimbursableMode(policy: MaybePolicy): CashExpenseReimbursableMode | undefined {
    if (!policy) {
        return undefined;
    }
    const modes = CONST.POLICY.CASH_EXPENSE_REIMBURSEMENT_CHOICES;
    if (policy.disabledFields?.reimbursable) {
        return policy.defaultReimbursable ? modes.ALWAYS_REIMBURSABLE : modes.ALWAYS_NON_REIMBURSABLE;
    }
    return policy.defaultReimbursable ? modes.REIMBURSABLE_DEFAULT : modes.NON_REIMBURSABLE_DEFAULT;
}

/** Whether a workspace pays all cash expenses back, or none; undefined where that can be said of each, as once its rules are off. */
export function getFixedReimbursable(policy: MaybePolicy): boolean | undefined {
    return policy?.areRulesEnabled !== false && policy?.disabledFields?.reimbursable ? !!policy.defaultReimbursable : undefined;
}

/** Whether a new cash expense is paid back as long as nobody has said otherwise. */
export function isReimbursableByDefault(policy: MaybePolicy): boolean {
    return policy?.areRulesEnabled === false || (policy?.defaultReimbursable ?? true);
}

/** Whether a new expense is passed on to a client as long as nobody has said otherwise, which is a rule too and needs such expenses. */
export function isBillableByDefault(policy: MaybePolicy): boolean {
    return policy?.disabledFields?.defaultBillable === false && policy.areRulesEnabled !== false && !!policy.defaultBillable;
}

/** Whether the rules of a workspace ask who was present. */
export function tracksAttendees(policy: MaybePolicy): boolean {
    return policy?.areRulesEnabled !== false && !!policy?.isAttendeeTrackingEnabled;
}

const CONNECTION_NAMES = ['quickbooksOnline', 'quickbooksDesktop', 'xero', 'netsuite', 'intacct'] as const;

/** The accounting service that a workspace exports to. */
export function getConnectedIntegration(policy: MaybePolicy) {
    return CONNECTION_NAMES.find((name) => !!policy?.connections?.[name]);
}
