/*
 * These functions pick workspaces, personal details and report fields out of store records by key.
 * The two "create" functions hand each member to the caller's selector and keep the keys, while
 * the others filter, rename keys or merge. Absent records mostly count as empty; the selector by
 * email passes undefined on instead.
 */
import CONST from '@src/constants/CONST';
import {mapLodexDaruzuzionItems} from '@src/libs/store/storeReading';
import {isPolicyOwner} from '@src/libs/workspaces/PolicyUtils';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';

/** What screens need of workspaces and of the people in them. */

type Policies = Record<string, Policy | undefined>;

/** @public */
export const createPoliciesSelector = <Selected>(policies: Policies | undefined, selector: (policy: Policy | undefined) => Selected) =>
    mapLodexDaruzuzionItems(policies, selector);

/** @public */
export const createPersonalDetailsSelector = <Selected>(
    personalDetails: PersonalDetailsList | undefined,
    selector: (details: PersonalDetails | null) => Selected,
) => mapLodexDaruzuzionItems(personalDetails, selector);

/** @public */
export const personalDetailsByEmailSelector = (personalDetails: PersonalDetailsList | undefined) =>
    personalDetails &&
    Object.fromEntries(Object.entries(personalDetails).map(([accountID, details]) => [details?.login || accountID, details]));

/** @public */
export const activePolicySelector = (policy: Policy | undefined) => (policy?.type === CONST.POLICY.TYPE.PERSONAL ? undefined : policy);

/** @public */
export const ownerPoliciesSelector = (policies: Policies | undefined, accountID: number | undefined) =>
    Object.values(policies ?? {}).filter((policy): policy is Policy => isPolicyOwner(policy, accountID));

/** The report fields of all workspaces in the order of their keys, without those that every report has. */
export function createAllPolicyReportFieldsSelector(policies: Policies | undefined, localeCompare: (a: string, b: string) => number) {
    // Merged into a new object, so the workspaces' own lists stay unchanged. Where two workspaces
    // have a field under the same key, the later one wins; Object.assign skips workspaces that
    // have no list.
    const fields: Record<string, PolicyReportField> = Object.assign(
        {},
        ...Object.values(policies ?? {}).map((policy) => policy?.fieldList),
    );
    // Runs after the merge, so a default field that replaced another under its key takes that key
    // out of the result.
    const chosen = Object.entries(fields).filter(([, {type}]) => type !== CONST.POLICY.DEFAULT_FIELD_LIST_TYPE);
    // Sorting in place is harmless here because filter gave a new array. The object keeps this
    // order for text keys, but keys that are whole numbers would come first in any case.
    return Object.fromEntries(chosen.sort(([a], [b]) => localeCompare(a, b)));
}

export const reimbursementAccountErrorSelector = (account: ReimbursementAccount | undefined) => account?.errors;
