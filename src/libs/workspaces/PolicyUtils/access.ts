import CONST from '@src/constants/CONST';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import type {MaybePolicy} from './MaybePolicy';
import {isPolicyMember} from './roles';

/** Whether a workspace is being deleted or left. */
export function isPendingDeletePolicy(policy: MaybePolicy): boolean {
    return policy?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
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
