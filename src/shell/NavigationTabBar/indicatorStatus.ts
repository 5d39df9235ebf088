import CONST from '@src/constants/CONST';
import type {RecordOf} from '@lodex';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {anyHasErrors, hasErrors} from '@src/libs/basics/hasErrors';
import {isPolicyAdmin, POLICY_ERROR_TESTS} from '@src/libs/workspaces/PolicyUtils';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type IndicatorStatus = ValueOf<typeof CONST.INDICATOR_STATUS>;

const {INDICATOR_STATUS} = CONST;

type Families = {
    policies: RecordOf<typeof LODEXKEYS.DARUZUZION.POLICY> | undefined;
    syncs: RecordOf<typeof LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS> | undefined;
};

/**
 * The first thing wrong with any workspace, and with which one. Only what the user can look into counts: nobody can mend a personal
 * workspace, and members see of the others what went wrong with their own membership.
 */
export function getPolicyStatus({policies, syncs}: Families): {status?: IndicatorStatus; policyIDWithErrors?: string} {
    const workspaces = Object.values(policies ?? {}).filter((policy) => policy && policy.type !== CONST.POLICY.TYPE.PERSONAL);
    for (const [status, test] of POLICY_ERROR_TESTS) {
        const found = workspaces.find(
            (policy) =>
                policy &&
                (status === INDICATOR_STATUS.HAS_POLICY_ERRORS || isPolicyAdmin(policy)) &&
                test(policy, syncs?.[`policyConnectionSyncProgress_${policy.id}`]),
        );
        if (found) {
            return {status, policyIDWithErrors: found.id};
        }
    }
    return {};
}

export type AccountRecords = {[Key in 'loginList' | 'session' | 'private_personalDetails']?: RecordOf<Key>};

/** What needs the user in the account itself, besides the wallet. */
export function getAccountStatus({loginList, session, private_personalDetails: details}: AccountRecords): IndicatorStatus | undefined {
    const tests: ReadonlyArray<readonly [IndicatorStatus, boolean]> = [
        [INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR, anyHasErrors(loginList)],
        [INDICATOR_STATUS.HAS_PHONE_NUMBER_ERROR, hasErrors({errors: details?.errorFields?.phoneNumber})],
        [
            INDICATOR_STATUS.HAS_LOGIN_LIST_INFO,
            Object.values(loginList ?? {}).some(
                (login) => !login.validatedDate && !!login.partnerUserID && login.partnerUserID !== session?.email,
            ),
        ],
    ];
    return tests.find(([, isTrue]) => isTrue)?.[0];
}
