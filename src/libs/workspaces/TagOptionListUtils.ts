import {dropRightWhile, isEqual} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getTagArrayFromName, insertTagIntoTransactionTagsString} from '@src/libs/expenses/TransactionUtils/fields';
import type {translateLocal} from '@src/libs/formats/Localize';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyTag, PolicyTagList, PolicyTagLists, PolicyTags} from '@src/types/lodex/workspaces/PolicyTag';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {
    getCleanedTagName,
    getTagListNames,
    getTagLists,
    getTagsBelow,
    hasDependentTags,
    hasEnabledOptions,
    isDependentTagList,
    isMultiLevelTags,
} from './PolicyUtils';

/** The tags that a member is offered for an expense, and which levels an expense shows. */

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

interface TagListOptions {
    /** The tags of one list. */
    tags: PolicyTags | readonly PolicyTag[];
    localeCompare: (a: string, b: string) => number;
    translate: typeof translateLocal;
    recentlyUsedTags?: readonly string[];
    selectedOptions?: ReadonlyArray<Pick<PolicyTag, 'name' | 'pendingAction'>>;
    searchValue?: string;
    maxRecentReportsToShow?: number;
}

export function getTagListSections({
    tags,
    localeCompare,
    translate,
    recentlyUsedTags = [],
    selectedOptions = [],
    searchValue = '',
    maxRecentReportsToShow = CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
}: TagListOptions) {
    const enabled = Object.values<PolicyTag>(tags)
        .filter((tag) => tag.enabled)
        .sort((one, other) => localeCompare(one.name, other.name));
    const enabledByName = new Map(enabled.map((tag) => [tag.name, tag]));
    const selectedNames = new Set(selectedOptions.map(({name}) => name));
    const selected = selectedOptions.map((option) => ({...option, enabled: enabledByName.has(option.name)}));
    const rest = enabled.filter(({name}) => !selectedNames.has(name));

    const toSection = (title: string, shouldShow: boolean, shown: readonly PolicyTag[]) => ({
        title,
        shouldShow,
        data: shown.map((tag) => ({
            text: getCleanedTagName(tag.name),
            tooltipText: getCleanedTagName(tag.name),
            keyForList: tag.name,
            searchText: tag.name,
            isDisabled: !tag.enabled || tag.pendingAction === DELETE,
            isSelected: selectedNames.has(tag.name),
            pendingAction: tag.pendingAction,
        })),
    });

    if (enabled.length === 0 && selected.length > 0) {
        return [toSection('', false, selected)];
    }
    if (searchValue) {
        return [
            toSection(
                '',
                true,
                tokenizedSearch([...selected, ...rest], searchValue, ({name}) => [getCleanedTagName(name)]),
            ),
        ];
    }
    if (enabled.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        return [toSection('', false, [...selected, ...rest])];
    }
    const recent = recentlyUsedTags
        .flatMap((name) => enabledByName.get(name) ?? [])
        .filter(({name, pendingAction}) => !selectedNames.has(name) && pendingAction !== DELETE)
        .slice(0, maxRecentReportsToShow);
    return [
        ...(selected.length > 0 ? [toSection('', true, selected)] : []),
        ...(recent.length > 0 ? [toSection(translate('common.recent'), true, recent)] : []),
        toSection(translate('common.all'), true, rest),
    ];
}

export function hasEnabledTags(lists: readonly PolicyTagList[]): boolean {
    return lists.some(({tags}) => hasEnabledOptions(tags));
}

interface TagVisibilityOptions {
    shouldShowTags: boolean;
    policy: Policy | null | undefined;
    policyTags: PolicyTagLists | undefined;
    transaction: Pick<Transaction, 'tag'> | null | undefined;
}

/** For each level, whether an expense shows it and needs it. Among dependent ones a level shows as soon as it leaves a choice. */
export function getTagVisibility({shouldShowTags, policy, policyTags, transaction}: TagVisibilityOptions) {
    const isDependent = hasDependentTags(policy, policyTags);
    const chosen = getTagArrayFromName(transaction?.tag ?? '');
    return getTagLists(policyTags).map(({required, tags}, level) => {
        const hasChoice = !!chosen[level] || hasEnabledOptions(getTagsBelow(tags, chosen.slice(0, level)));
        const isOffered = isDependent ? level === 0 || hasChoice : !isMultiLevelTags(policyTags) || hasEnabledOptions(tags);
        return {isTagRequired: !!required, shouldShow: shouldShowTags && isOffered};
    });
}

/** The tags of an expense with another choice on one level. Those that depend on it may not fit that one, and go. */
export function replaceTagLevel(tag: string, value: string, level: number, lists: readonly PolicyTagList[]): string {
    const kept = getTagArrayFromName(tag).map((name, index) => {
        const list = lists[index];
        return index > level && list && isDependentTagList(list) ? '' : name;
    });
    return insertTagIntoTransactionTagsString(kept.join(':'), value, level);
}

/** A workspace may begin with a single list that has none, which counts for nothing. */
const hasNoTags = (lists: readonly PolicyTagList[]) => lists.length < 2 && lists.every(({tags}) => isEmptyObject(tags));

/**
 * Tags that were chosen when the lists were `known`, by the workspace's present ones. One whose list has gone goes, unless another in its
 * place has it too, as after a new name. What the expense has from lists that were not known then is in `before`.
 */
export function placeTag(tag = '', known: readonly string[] = [], policyID: string | undefined, before = ''): string {
    const lists = getTagLists(Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}`));
    const names = lists.map(({name}) => name);
    if (known.length === 0 || isEqual(known, names) || hasNoTags(lists)) {
        return tag;
    }
    const [levels, present] = [getTagArrayFromName(tag), getTagArrayFromName(before)];
    const chosen = Object.fromEntries(
        known.map((name, level) => {
            const [value = '', inPlace] = [levels[level], lists[level]];
            const isSame = !!inPlace && !names.includes(name) && !known.includes(inPlace.name) && Object.hasOwn(inPlace.tags, value);
            return [isSame ? inPlace.name : name, value];
        }),
    );
    return dropRightWhile(
        names.map((name, level) => chosen[name] ?? present[level] ?? ''),
        (value) => !value,
    ).join(':');
}

/** The tags of an expense that moves to another workspace. Where each has one list, a tag stays, also when it isn't offered there. */
export function getMovedTag(tag: string | undefined, fromPolicyID: string | undefined, toPolicyID: string | undefined): string {
    const lists = getTagLists(Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${fromPolicyID}`));
    const hasOneEach = lists.length === 1 && getTagListNames(toPolicyID).length === 1;
    return placeTag(tag, hasOneEach || hasNoTags(lists) ? [] : lists.map(({name}) => name), toPolicyID);
}

/** A draft with its tags where their lists are by now. */
export function withPlacedTag(draft: Transaction, policyID: string | undefined, before?: string): Transaction {
    const tagLists = getTagListNames(policyID);
    return draft.tagLists && tagLists.length > 0 ? {...draft, tag: placeTag(draft.tag, draft.tagLists, policyID, before), tagLists} : draft;
}

/** Whether any level of an expense's tag can be chosen in the workspace. */
export function hasMatchingTag(lists: PolicyTagLists | undefined, tag: string | undefined): boolean {
    const levels = new Set(tag ? getTagArrayFromName(tag).map((level) => level.trim()) : []);
    return getTagLists(lists).some(({tags}) => Object.values(tags).some(({name, enabled}) => enabled && levels.has(name)));
}
