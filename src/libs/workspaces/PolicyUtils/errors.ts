/*
 * Pairs each kind of workspace trouble with a test, and answers whether at least one applies. The
 * table's order is its ranking, so a reader who takes the first match gets the most important
 * status; moving an entry changes that. Each test gets the workspace and the progress of its
 * accounting sync, though only the one for failed syncs uses the latter.
 */
import CONST from '@src/constants/CONST';
import {isConnectionSyncRunning} from '@src/libs/accounting/connections';
import {getQBOExportProblem} from '@src/libs/accounting/quickbooks';
import {anyHasErrors, hasErrors} from '@src/libs/basics/hasErrors';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyConnectionSyncProgress} from '@src/types/lodex/workspaces/PolicyConnection';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {MaybePolicy} from './MaybePolicy';

const {INDICATOR_STATUS} = CONST;

/**
 * The policy must exist here, since tests read its fields directly; callers have to rule out null
 * first.
 */
type PolicyTest = (policy: Policy, sync: PolicyConnectionSyncProgress | undefined) => boolean;

/** What can be wrong with a workspace, the most important first. */
export const POLICY_ERROR_TESTS: ReadonlyArray<readonly [ValueOf<typeof INDICATOR_STATUS>, PolicyTest]> = [
    [INDICATOR_STATUS.HAS_POLICY_ERRORS, (policy) => hasErrors(policy)],
    [INDICATOR_STATUS.HAS_CUSTOM_UNITS_ERROR, (policy) => anyHasErrors(policy.customUnits)],
    [INDICATOR_STATUS.HAS_EMPLOYEE_LIST_ERROR, (policy) => anyHasErrors(policy.employeeList)],
    [
        INDICATOR_STATUS.HAS_SYNC_ERRORS,
        // While the next sync runs, the last one's failure is no news.
        (policy, sync) =>
            !isConnectionSyncRunning(sync, policy) &&
            Object.values(policy.connections ?? {}).some((connection) => connection?.lastSync?.isSuccessful === false),
    ],
    [
        INDICATOR_STATUS.HAS_QBO_EXPORT_ERROR,
        ({connections}) => hasErrors(connections?.quickbooksOnline?.config) || !!getQBOExportProblem(connections?.quickbooksOnline),
    ],
    [
        INDICATOR_STATUS.HAS_UBER_CREDENTIALS_ERROR,
        (policy) => !!policy.receiptPartners?.uber?.error || hasErrors(policy.receiptPartners?.uber),
    ],
];

/** Whether something about a workspace failed that only its admins can mend. */
export function hasPolicyError(policy: MaybePolicy, sync?: PolicyConnectionSyncProgress): boolean {
    // A missing workspace gives false before a test runs. Testing stops at the first match, and
    // which status matched is dropped, so order doesn't affect this result.
    return !!policy && POLICY_ERROR_TESTS.some(([, test]) => test(policy, sync));
}
