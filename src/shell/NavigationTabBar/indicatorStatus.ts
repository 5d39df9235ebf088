import CONST from '@src/constants/CONST';
import type {RecordOf} from '@lodex';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Errors, OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import type {Policy} from '@src/types/lodex/Policy';
import type {PolicyConnectionSyncProgress} from '@src/types/lodex/PolicyConnection';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type IndicatorStatus = ValueOf<typeof CONST.INDICATOR_STATUS>;

type Marked = {errors?: Errors | null; errorFields?: OfflineFeedback['errorFields']} | null | undefined;

const {INDICATOR_STATUS} = CONST;

const hasEntries = (errors: object | null | undefined) => Object.keys(errors ?? {}).length > 0;

const hasErrors = (record: Marked): boolean => hasEntries(record?.errors) || Object.values(record?.errorFields ?? {}).some(hasEntries);

const anyHasErrors = (records: Readonly<Record<string, Marked>> | null | undefined) => Object.values(records ?? {}).some(hasErrors);

type PolicyTest = (policy: Policy, sync: PolicyConnectionSyncProgress | undefined) => boolean;

/** What can be wrong with a workspace, the most important first. */
const POLICY_TESTS: ReadonlyArray<readonly [IndicatorStatus, PolicyTest]> = [
    [INDICATOR_STATUS.HAS_POLICY_ERRORS, (policy) => hasErrors(policy)],
    [INDICATOR_STATUS.HAS_CUSTOM_UNITS_ERROR, (policy) => anyHasErrors(policy.customUnits)],
    [INDICATOR_STATUS.HAS_EMPLOYEE_LIST_ERROR, (policy) => anyHasErrors(policy.employeeList)],
    [
        INDICATOR_STATUS.HAS_SYNC_ERRORS,
        // While the next sync runs, the last one's failure is no news.
        (policy, sync) =>
            (!sync || sync.stageInProgress === CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME.JOB_DONE) &&
            Object.values(policy.connections ?? {}).some((connection) => connection?.lastSync?.isSuccessful === false),
    ],
    [INDICATOR_STATUS.HAS_QBO_EXPORT_ERROR, (policy) => hasErrors(policy.connections?.quickbooksOnline?.config)],
    [INDICATOR_STATUS.HAS_UBER_CREDENTIALS_ERROR, (policy) => hasErrors(policy.receiptPartners?.uber)],
];

type Families = {
    policies: RecordOf<typeof LODEXKEYS.DARUZUZION.POLICY> | undefined;
    syncs: RecordOf<typeof LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS> | undefined;
};

/** The first thing wrong with any workspace, and with which one. Only group workspaces count: nobody can mend a personal one. */
export function getPolicyStatus({policies, syncs}: Families): {status?: IndicatorStatus; policyIDWithErrors?: string} {
    const workspaces = Object.values(policies ?? {}).filter((policy) => policy && policy.type !== CONST.POLICY.TYPE.PERSONAL);
    for (const [status, test] of POLICY_TESTS) {
        const found = workspaces.find((policy) => policy && test(policy, syncs?.[`policyConnectionSyncProgress_${policy.id}`]));
        if (found) {
            return {status, policyIDWithErrors: found.id};
        }
    }
    return {};
}

export type AccountRecords = {
    [
        Key in 'userWallet' | 'walletTerms' | 'bankAccountList' | 'fundList' | 'reimbursementAccount' | 'loginList' | 'cardList' | 'session'
    ]?: RecordOf<Key>;
};

/** What needs the user in the account itself. */
export function getAccountStatus(records: AccountRecords): IndicatorStatus | undefined {
    const logins = Object.values(records.loginList ?? {});
    const tests: ReadonlyArray<readonly [IndicatorStatus, boolean]> = [
        [INDICATOR_STATUS.HAS_USER_WALLET_ERRORS, hasErrors(records.userWallet)],
        [INDICATOR_STATUS.HAS_PAYMENT_METHOD_ERROR, anyHasErrors(records.bankAccountList) || anyHasErrors(records.fundList)],
        [INDICATOR_STATUS.HAS_REIMBURSEMENT_ACCOUNT_ERRORS, hasErrors(records.reimbursementAccount)],
        [INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR, anyHasErrors(records.loginList)],
        [INDICATOR_STATUS.HAS_WALLET_TERMS_ERRORS, hasErrors(records.walletTerms)],
        [INDICATOR_STATUS.HAS_CARD_CONNECTION_ERROR, anyHasErrors(records.cardList)],
        [
            INDICATOR_STATUS.HAS_LOGIN_LIST_INFO,
            logins.some((login) => !login.validatedDate && !!login.partnerUserID && login.partnerUserID !== records.session?.email),
        ],
    ];
    return tests.find(([, isTrue]) => isTrue)?.[0];
}
