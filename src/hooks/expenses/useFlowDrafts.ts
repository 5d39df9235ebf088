import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** The drafts that are confirmed together, the first one first: a new expense has one for each receipt. */
export function useFlowDrafts(first: Transaction): Transaction[] {
    const [drafts] = useLodex(LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT);
    const {transactionID} = first;
    const others = Object.values(drafts ?? {}).flatMap((draft) => (draft?.receipt && draft.transactionID !== transactionID ? [draft] : []));
    return transactionID === CONST.IOU.OPTIMISTIC_TRANSACTION_ID
        ? [drafts?.[`${LODEXKEYS.DARUZUZION.TRANSACTION_DRAFT}${transactionID}`] ?? first, ...others]
        : [first];
}
