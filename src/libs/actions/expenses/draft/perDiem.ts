import {DateUtils} from '@src/libs/formats/DateUtils';
import type {SubRate, Transaction} from '@src/types/lodex/expenses/Transaction';
import {createDraftTransaction} from '../TransactionDraftActions';
import {mergeDraft} from './mergeDraft';

export function setDraftCustomUnitID(transactionID: string, customUnitID: string) {
    void mergeDraft(transactionID, {comment: {customUnit: {customUnitID}}});
}

/** The destination of a trip, by which the expense is called. Another workspace has its own. */
export function setDestination(transactionID: string, customUnitID: string | undefined, customUnitRateID: string) {
    void mergeDraft(transactionID, {merchant: '', comment: {customUnit: {customUnitID, customUnitRateID}}});
}

/** When the trip began and ended. Its name follows from that, and its day: the first, or that of filing while the trip is still ahead. */
export function setMoneyRequestDateAttribute(transactionID: string, start: string, end: string) {
    const [created] = [start, DateUtils.getStartOfToday()].map((time) => time.slice(0, 10)).sort();
    void mergeDraft(transactionID, {created, merchant: '', comment: {customUnit: {attributes: {dates: {start, end}}}}});
}

/** The lines of one destination mean nothing at another. */
export function clearSubrates(transactionID: string) {
    void mergeDraft(transactionID, {comment: {customUnit: {subRates: []}}});
}

const getSubRates = (draft: Transaction | undefined) => draft?.comment?.customUnit?.subRates ?? [];

function saveSubRates(draft: Transaction, subRates: SubRate[]) {
    createDraftTransaction({...draft, comment: {...draft.comment, customUnit: {...draft.comment?.customUnit, subRates, quantity: null}}});
}

/** Positions come from the address, as text. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function addSubrate(draft: Transaction | undefined, position: string, quantity: number, id: string, name: string, rate: number) {
    const subRates = getSubRates(draft);
    if (draft && Number(position) === subRates.length) {
        saveSubRates(draft, [...subRates, {quantity, id, name, rate}]);
    }
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function updateSubrate(draft: Transaction | undefined, position: string, quantity: number, id: string, name: string, rate: number) {
    const subRates = getSubRates(draft);
    if (draft && subRates[Number(position)]) {
        saveSubRates(draft, subRates.with(Number(position), {quantity, id, name, rate}));
    }
}

export function removeSubrate(draft: Transaction | undefined, position: string) {
    const subRates = getSubRates(draft);
    if (draft && subRates[Number(position)]) {
        saveSubRates(draft, subRates.toSpliced(Number(position), 1));
    }
}
