/*
 * Predicts how a change to a workspace's settings, categories or tags alters the violations on its
 * expenses, and queues the prediction as Lodex updates. getPolicyData takes a snapshot from the
 * cache, and the caller hands it to pushTransactionViolationsLodexData with the changes alone.
 * These are laid over copies of the old values, and the expenses are judged against the result.
 * Expenses outside invoice reports get an optimistic update paired with a failure update that puts
 * the cached violations back, so the call has to come before the optimistic data is applied.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isInvoiceReport} from '@src/libs/reports/ReportUtils/kinds';
import {getReportsOfPolicy} from '@src/libs/reports/ReportUtils/store';
import {getPolicy, hasDependentTags} from '@src/libs/workspaces/PolicyUtils';
import type {ReportTransactionsAndViolations} from '@src/types/lodex/Derived';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories, PolicyCategory} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTag, PolicyTagList, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getViolationsLodexData} from './getViolationsLodexData';

const {POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** A workspace with everything that its violations depend on. */
export interface PolicyData {
    policy: Policy | undefined;
    categories: PolicyCategories;
    tags: PolicyTagLists;
    reports: readonly Report[];
    transactionsAndViolations: ReportTransactionsAndViolations;
}

/** By name; null removes. */
type Updates<Update> = Record<string, Update | null | undefined>;
/**
 * Here tags holds changes by tag name too, not the full set, so a single tag can be changed or
 * removed without repeating the others.
 */
type TagListUpdate = Partial<Omit<PolicyTagList, 'tags'>> & {tags?: Updates<Partial<PolicyTag>>};

export function getPolicyData(policyID: string): PolicyData {
    return {
        policy: getPolicy(policyID),
        categories: Lodex.getCached(`${POLICY_CATEGORIES}${policyID}`) ?? {},
        tags: Lodex.getCached(`${POLICY_TAGS}${policyID}`) ?? {},
        reports: getReportsOfPolicy(policyID),
        transactionsAndViolations: Lodex.getCached(LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS) ?? {},
    };
}

/**
 * Builds a new record and leaves entries untouched, because the callers pass objects that come
 * straight from the cache.
 */
function applyUpdates<Entry, Update extends object>(
    entries: Record<string, Entry>,
    updates: Updates<Update>,
    apply: (name: string, update: Update, entry: Entry | undefined) => Entry,
): Record<string, Entry> {
    const updated = new Map(Object.entries(entries));
    for (const [name, update] of Object.entries(updates)) {
        // An empty update removes the entry just as null does: {Meals: {}} drops Meals, so an
        // update must name at least one field to keep it.
        if (update && Object.keys(update).length > 0) {
            updated.set(name, apply(name, update, entries[name]));
        } else {
            updated.delete(name);
        }
    }
    return Object.fromEntries(updated);
}

/** Adds to an action's lists what its change to a workspace means for the violations of the workspace's expenses. */
export function pushTransactionViolationsLodexData(
    lodexData: {optimisticData?: LodexUpdate[]; failureData?: LodexUpdate[]},
    {policy, categories, tags, reports, transactionsAndViolations}: PolicyData,
    policyUpdate: Partial<Policy> = {},
    categoryUpdates: Updates<Partial<PolicyCategory>> = {},
    tagListUpdates: Updates<TagListUpdate> = {},
) {
    if (!policy || [policyUpdate, categoryUpdates, tagListUpdates].every((updates) => isEmptyObject(updates))) {
        return;
    }
    // The merge is shallow: a nested object in policyUpdate replaces the old one whole and so has
    // to be complete.
    const newPolicy = {...policy, ...policyUpdate};
    // Later spreads win. {Meals: {enabled: true}} for an unknown category gives {name: 'Meals',
    // enabled: true}, while a known one keeps its other fields.
    const newCategories = applyUpdates(categories, categoryUpdates, (name, update, old) => ({name, enabled: false, ...old, ...update}));
    // The merged tags must come after the update's spread, which would otherwise leave just the
    // changed tags in the list.
    const newTags = applyUpdates(tags, tagListUpdates, (listName, update, list) => ({
        name: listName,
        orderWeight: 0,
        required: false,
        ...list,
        ...update,
        tags: applyUpdates(list?.tags ?? {}, update.tags ?? {}, (name, tagUpdate, old) => ({name, enabled: false, ...old, ...tagUpdate})),
    }));
    const isDependent = hasDependentTags(newPolicy, newTags);

    for (const report of reports) {
        const entry = isInvoiceReport(report) ? undefined : transactionsAndViolations[report.reportID];
        for (const transaction of Object.values(entry?.transactions ?? {})) {
            const key = `${TRANSACTION_VIOLATIONS}${transaction.transactionID}` as const;
            // Not the list that is filed with the report: that one comes a moment later, and leaves out empty lists
            const violations = Lodex.getCached(key);
            (lodexData.optimisticData ??= []).push(
                getViolationsLodexData(transaction, violations, newPolicy, newTags, newCategories, isDependent),
            );
            // Uses set so that the old list replaces the predicted one whole, with null where none
            // was cached.
            (lodexData.failureData ??= []).push({lodexMethod: 'set', key, value: violations ?? null});
        }
    }
}
