/*
 * Finds the one reason to show when a draft cannot be sent yet. A draft that `completeDraft` has
 * filled in is held against the rates, taxes and tags that its workspace has now, and
 * `findConfirmFault` returns the key of the first fault in a fixed order, or undefined when
 * nothing stands in the way. The other functions answer single questions for that list, and none
 * of the code here changes the draft.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {
    getRateID,
    getTaxValue,
    hasReceiptSource,
    isDistanceRequest,
    isMerchantMissing,
    isPerDiemRequest,
} from '@src/libs/expenses/TransactionUtils';
import {validateAmount} from '@src/libs/formats/AmountInputUtils';
import {getCurrencyDecimals} from '@src/libs/formats/CurrencyUtils';
import {getPerDiemCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import {hasMatchingTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {IOUType} from '@src/types/ExpenseStep';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getPerDiemDestination} from './completeDraft';

const {INVOICE, PAY, SPLIT, TRACK} = CONST.IOU.TYPE;

export type ConfirmFault = PlainTranslationPath | 'violations.tagOutOfPolicy' | 'violations.taxOutOfPolicy';

/** A workspace wants to know where the money went, unless a scan or a rate will say so. */
export function isMerchantRequired(draft: Transaction, iouType: IOUType): boolean {
    // A receipt excuses the merchant only while the amount is still 0, as a scan is then expected
    // to supply both. Once an amount is there, a missing merchant counts again.
    const isWorkedOut = isDistanceRequest(draft) || isPerDiemRequest(draft) || (hasReceiptSource(draft) && !draft.amount);
    return iouType !== TRACK && !isWorkedOut && !!draft.participants?.some((participant) => participant.isPolicyExpenseChat);
}

/** What the shares of a bill leave over; negative where they exceed it. */
export function getUnsharedAmount({amount, splitShares}: Transaction): number {
    // A share may be empty for someone taken off the bill, so such entries are dropped before
    // their amounts are read.
    const shares = Object.values(splitShares ?? {}).flatMap((share) => (share ? [share.amount] : []));
    // Without any shares the result is 0, not the whole amount. With 12000 to share, 1 and 12000
    // give 12000 - 1 - 12000 = -1.
    return shares.length > 0 ? shares.reduce((rest, share) => rest - share, amount) : 0;
}

/** An admin may have changed or deleted a rate since it was chosen. A saved per diem keeps its rates, but only in its workspace. */
function hasStaleRate(draft: Transaction, policy: Policy): boolean {
    if (isPerDiemRequest(draft)) {
        const {customUnitID, subRates = []} = draft.comment?.customUnit ?? {};
        // A per diem that was tracked first is compared by unit alone, so a changed rate does not
        // stop it, while a move to another workspace does.
        if (draft.linkedTrackedExpenseReportID) {
            return customUnitID !== getPerDiemCustomUnit(policy)?.customUnitID;
        }
        // A deleted destination leaves an empty list here, in which no chosen sub-rate can be
        // found, so the draft counts as stale.
        const rates = getPerDiemDestination(policy, draft)?.subRates ?? [];
        return subRates.some((chosen) => rates.find(({id}) => id === chosen.id)?.rate !== chosen.rate);
    }
    // A drive without a rate ID is not stale, since nothing was chosen that could have gone.
    return isDistanceRequest(draft) && !!getRateID(draft) && DistanceRequestUtils.getRate({transaction: draft, policy}).rate === undefined;
}

/** An admin may have deleted the chosen tax rate, too. That of a drive nobody chooses. */
export const hasStaleTax = (draft: Transaction, policy: Policy | undefined): boolean =>
    !!draft.taxCode && !isDistanceRequest(draft) && !isEmptyObject(policy?.taxRates?.taxes) && !getTaxValue(policy, draft, draft.taxCode);

/** The first reason why a completed draft cannot be sent, as the key of its sentence. */
export function findConfirmFault(draft: Transaction, iouType: IOUType, policy?: Policy, tags?: PolicyTagLists): ConfirmFault | undefined {
    const {amount, currency, category = '', tag = '', participants = [], splitShares = {}} = draft;
    const isDistance = isDistanceRequest(draft);
    // Only a positive bill among people has shares to check; one split in a workspace's chat,
    // which then stands first, has none.
    const isShared = iouType === SPLIT && amount > 0 && !participants[0]?.isPolicyExpenseChat;
    // The order decides which sentence shows when several faults hold at once. Every condition is
    // worked out before the first is picked, so each must cope with a draft that fails the ones
    // above it, such as one without participants or policy.
    const faults: Array<[isFound: boolean, text: ConfirmFault]> = [
        [!participants.some(({isSender}) => !isSender), 'iou.error.noParticipantSelected'],
        [iouType === INVOICE && !policy, 'common.error.fieldRequired'],
        [isMerchantRequired(draft, iouType) && isMerchantMissing(draft), 'iou.error.invalidMerchant'],
        [category.length > CONST.API_TRANSACTION_CATEGORY_MAX_LENGTH, 'iou.error.invalidCategoryLength'],
        [tag.length > CONST.API_TRANSACTION_TAG_MAX_LENGTH, 'iou.error.invalidTagLength'],
        [!!tag && !!policy?.areTagsEnabled && !hasMatchingTag(tags, tag), 'violations.tagOutOfPolicy'],
        [hasStaleTax(draft, policy), 'violations.taxOutOfPolicy'],
        [isPerDiemRequest(draft) && !draft.comment?.customUnit?.subRates?.length, 'iou.error.invalidSubrateLength'],
        [!!policy && hasStaleRate(draft, policy), 'iou.error.invalidRate'],
        [
            iouType !== PAY &&
                (isDistance || isPerDiemRequest(draft)) &&
                !validateAmount(String(amount), getCurrencyDecimals(currency), CONST.IOU.DISTANCE_REQUEST_AMOUNT_MAX_LENGTH),
            'common.error.invalidAmount',
        ],
        [!amount && !isDistance && !isPerDiemRequest(draft) && !hasReceiptSource(draft), 'iou.error.invalidAmount'],
        [isShared && getUnsharedAmount(draft) !== 0, 'iou.error.invalidSplit'],
        [isShared && !participants.some(({accountID = 0}) => splitShares[accountID]?.amount), 'iou.error.invalidSplitParticipants'],
    ];
    return faults.find(([isFound]) => isFound)?.[1];
}
