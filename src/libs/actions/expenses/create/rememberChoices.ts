/*
 * Records what an expense was made with, so that recent currencies, attendees, categories,
 * destinations and tags can be offered again, along with the quick action. rememberChoices gathers
 * one list of updates from the helpers and hands it to the store in a single call. Each helper
 * reads the cached list, puts the new choice in front and cuts the result to
 * RECENT_CHOICES_NUMBER.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getTagArrayFromName, isDistanceRequest, isPerDiemRequest, isReceiptBeingScanned} from '@src/libs/expenses/TransactionUtils';
import {getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {Attendee, Transaction} from '@src/types/lodex/expenses/Transaction';

const {POLICY_RECENTLY_USED_CATEGORIES, POLICY_RECENTLY_USED_DESTINATIONS, POLICY_RECENTLY_USED_TAGS, POLICY_TAGS} = LODEXKEYS.DARUZUZION;
const {QUICK_ACTIONS} = CONST;

/**
 * Per diem has no column, because getQuickAction answers it before it looks here.
 */
const QUICK_ACTIONS_OF_FLOW = {
    submit: {manual: QUICK_ACTIONS.REQUEST_MANUAL, scan: QUICK_ACTIONS.REQUEST_SCAN, distance: QUICK_ACTIONS.REQUEST_DISTANCE},
    track: {manual: QUICK_ACTIONS.TRACK_MANUAL, scan: QUICK_ACTIONS.TRACK_SCAN, distance: QUICK_ACTIONS.TRACK_DISTANCE},
    split: {manual: QUICK_ACTIONS.SPLIT_MANUAL, scan: QUICK_ACTIONS.SPLIT_SCAN, distance: QUICK_ACTIONS.SPLIT_DISTANCE},
} as const;

export type RepeatableFlow = keyof typeof QUICK_ACTIONS_OF_FLOW;

/**
 * A Set keeps the first place of a value, so a repeated choice moves up instead of appearing
 * twice: USD put before EUR, USD gives USD, EUR.
 */
const putFirst = (value: string, list: readonly string[] = []) => [...new Set([value, ...list])].slice(0, CONST.RECENT_CHOICES_NUMBER);

function putAttendeesFirst(attendees: readonly Attendee[]): Attendee[] {
    // An empty email counts as none, and the display name then tells people apart.
    const nameOf = ({email, displayName}: Attendee) => email || displayName;
    const others = (Lodex.getCached(LODEXKEYS.NVP_RECENT_ATTENDEES) ?? []).filter(
        (old) => !attendees.some((one) => nameOf(one) === nameOf(old)),
    );
    return [...attendees, ...others].slice(0, CONST.RECENT_CHOICES_NUMBER);
}

function rememberWorkspaceChoices(transaction: Transaction, policyID: string) {
    const {category, tag = '', comment} = transaction;
    // The rate stands for a destination only in a per diem expense; for others this is false and
    // nothing is written.
    const destination = isPerDiemRequest(transaction) && comment?.customUnit?.customUnitRateID;
    const [categoriesKey, destinationsKey, tagsKey] = [
        `${POLICY_RECENTLY_USED_CATEGORIES}${policyID}`,
        `${POLICY_RECENTLY_USED_DESTINATIONS}${policyID}`,
        `${POLICY_RECENTLY_USED_TAGS}${policyID}`,
    ] as const;
    // Levels and tag lists are matched by position, so an empty first level leaves the first list
    // alone and the second level still goes to the second list.
    const levels = getTagArrayFromName(tag);
    return [
        ...(category ? [setUpdate(categoriesKey, putFirst(category, Lodex.getCached(categoriesKey)))] : []),
        ...(destination ? [setUpdate(destinationsKey, putFirst(destination, Lodex.getCached(destinationsKey)))] : []),
        ...getTagLists(Lodex.getCached(`${POLICY_TAGS}${policyID}`)).flatMap(({name}, level) =>
            levels[level] ? [mergeUpdate(tagsKey, {[name]: putFirst(levels[level], Lodex.getCached(tagsKey)?.[name])})] : [],
        ),
    ];
}

function getQuickAction(transaction: Transaction, flow: RepeatableFlow) {
    // Comes first because the per diem action is the same in every flow.
    if (isPerDiemRequest(transaction)) {
        return QUICK_ACTIONS.PER_DIEM;
    }
    const {manual, scan, distance} = QUICK_ACTIONS_OF_FLOW[flow];
    if (isDistanceRequest(transaction)) {
        return distance;
    }
    return isReceiptBeingScanned(transaction) ? scan : manual;
}

/** Lets the next flow offer first what the user chose in this one. That holds whatever the service says of the expense. */
export function rememberChoices(
    transaction: Transaction,
    {reportID, policyID}: {reportID: string; policyID?: string},
    flow?: RepeatableFlow,
) {
    const attendees = transaction.comment?.attendees ?? [];
    // Without a real workspace there is no record to keep categories, destinations or tags under.
    const isInWorkspace = !!policyID && policyID !== CONST.POLICY.ID_FAKE;
    // Nobody waits for the write. A list for which the expense has no choice is left out, not
    // emptied, and without a flow the last quick action stays.
    void Lodex.update([
        setUpdate(LODEXKEYS.RECENTLY_USED_CURRENCIES, putFirst(transaction.currency, Lodex.getCached(LODEXKEYS.RECENTLY_USED_CURRENCIES))),
        ...(attendees.length > 0 ? [setUpdate(LODEXKEYS.NVP_RECENT_ATTENDEES, putAttendeesFirst(attendees))] : []),
        ...(isInWorkspace ? rememberWorkspaceChoices(transaction, policyID) : []),
        ...(flow
            ? [setUpdate(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, {action: getQuickAction(transaction, flow), chatReportID: reportID})]
            : []),
    ]);
}
