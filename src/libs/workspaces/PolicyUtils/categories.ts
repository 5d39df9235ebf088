import {htmlDecode} from '@commonkit/htmlDecode';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {translateLocal} from '@src/libs/formats/Localize';
import {getLengthError} from '@src/libs/validation/getLengthError';
import type {NamedEntry, OfflineFeedback} from '@src/types/lodex/OfflineFeedback';
import type {ApprovalRule, ExpenseRule, Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTag, PolicyTagList, PolicyTagLists, PolicyTags} from '@src/types/lodex/workspaces/PolicyTag';

/** Questions about the categories and tags that expenses are coded with. */

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The service keeps names with HTML entities. */
export const getDecodedCategoryName = (name: string): string => htmlDecode(name);

export function isCategoryMissing(category: string | undefined): boolean {
    return !category || CONST.SEARCH.CATEGORY_EMPTY_VALUE.split(',').includes(category);
}

/** A colon parts the levels of an expense's tag, so one inside a name is escaped. */
export const escapeTagName = (name: string): string => name.replaceAll(':', String.raw`\:`);
export const getCleanedTagName = (name: string): string => name.replaceAll(String.raw`\:`, ':');

/** The name that a workspace gave a list of tags. That which every list begins with is a mere word, which each reads in their own language. */
export const getOwnTagListName = (name = ''): string => (Object.hasOwn(CONST.POLICY.DEFAULT_TAG_LIST, name) ? '' : getCleanedTagName(name));

/** What an expense calls its tag on a level. */
export const getTagListLabel = (name: string | undefined, translate = translateLocal): string =>
    getOwnTagListName(name) || translate('common.tag');

/**
 * The tag lists of a workspace, the first level first. What was changed offline in a list that somebody else has renamed or replaced
 * meanwhile still stands under the old name, and is no list.
 */
export function getTagLists(lists: PolicyTagLists | null | undefined): PolicyTagList[] {
    const named = Object.values(lists ?? {}).filter((list) => 'name' in list);
    return named.toSorted((one, other) => one.orderWeight - other.orderWeight);
}

/** Goes with tags that were chosen, which go by the position of their lists: that may be another by the time they arrive. */
export const getTagListNames = (policyID: string | undefined): string[] =>
    getTagLists(Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}`)).map(({name}) => name);

/** The same for a command. */
export const describeTagLists = (policyID: string | undefined): string => JSON.stringify(getTagListNames(policyID));

export const isMultiLevelTags = (lists: PolicyTagLists | undefined): boolean => getTagLists(lists).length > 1;

type Codes = Readonly<Record<string, {enabled: boolean; pendingAction?: string | null}>>;

/** Whether members would have nothing left to choose from without the given ones. */
export function isLastEnabled(codes: Codes | undefined, names: readonly string[]): boolean {
    const gone = new Set(names);
    const entries = Object.entries(codes ?? {});
    return (
        entries.some(([name, {enabled}]) => enabled && gone.has(name)) &&
        !entries.some(([name, {enabled, pendingAction}]) => enabled && pendingAction !== DELETE && !gone.has(name))
    );
}

/** Whether members have anything to choose from. */
export function hasEnabledOptions(codes: ReadonlyArray<Codes[string]> | Codes | undefined): boolean {
    return Object.values<Codes[string]>(codes ?? {}).some(({enabled, pendingAction}) => enabled && pendingAction !== DELETE);
}

/** An entry by its name or code, or by one that it had before: expenses and rules bear that until the service gives them the new one. */
export function findRenamed<Entry extends NamedEntry>(
    entries: Readonly<Record<string, Entry>> | undefined,
    key: string,
): Entry | undefined {
    return entries && Object.hasOwn(entries, key)
        ? entries[key]
        : Object.values(entries ?? {}).find(({formerKeys}) => formerKeys?.includes(key));
}

/** The rule that gives the expenses of a category or tag an approver of their own. */
export function getApproverRule(policy: Policy | undefined, field: 'category' | 'tag', value: string): ApprovalRule | undefined {
    return findRule(policy?.rules?.approvalRules, field, value);
}

export function findRule<Rule extends Pick<ApprovalRule, 'applyWhen'>>(
    rules: readonly Rule[] | undefined,
    field: 'category' | 'tag',
    value: string,
): Rule | undefined {
    return rules?.find(({applyWhen}) =>
        applyWhen.some((rule) => rule.condition === CONST.POLICY.RULE_CONDITIONS.MATCHES && rule.field === field && rule.value === value),
    );
}

/** No record can have a member of this name. */
const RESERVED_NAME = '__proto__';

/** An emoji counts as one character. */
export function getNameLengthError(name: string, limit: number): string | undefined {
    return getLengthError(Array.from(name).length, limit);
}

/** The entries of a list whose names another one can't have. A new one may have that of one that was refused, and takes its place. */
export const getTakenEntries = <Entry extends OfflineFeedback>(entries: Record<string, Entry> | undefined, currentKey?: string) =>
    Object.entries(entries ?? {}).filter(([key, entry]) => key !== currentKey && (!!currentKey || !wasNeverCreated(entry)));

/** What is wrong with the name of a new or renamed category. */
export function getCategoryNameError(text: string, categories: PolicyCategories | undefined, currentName?: string): string | undefined {
    const name = text.trim();
    if (!name) {
        return translateLocal('workspace.categories.categoryRequiredError');
    }
    if (getTakenEntries(categories, currentName).some(([other]) => getDecodedCategoryName(other) === name)) {
        return translateLocal('workspace.categories.existingCategoryError');
    }
    if (name === CONST.INVALID_CATEGORY_NAME || name === RESERVED_NAME) {
        return translateLocal('workspace.categories.invalidCategoryName');
    }
    return getNameLengthError(name, CONST.API_TRANSACTION_CATEGORY_MAX_LENGTH);
}

/** What is wrong with the name of a new or renamed tag, or of a list of tags. */
export function getTagNameError(text: string, otherNames: readonly string[]): string | undefined {
    const name = text.trim();
    if (!name) {
        return translateLocal('workspace.tags.tagRequiredError');
    }
    if (otherNames.includes(escapeTagName(name))) {
        return translateLocal('workspace.tags.existingTagError');
    }
    return name === '0' || name === RESERVED_NAME
        ? translateLocal('workspace.tags.invalidTagNameError')
        : getNameLengthError(name, CONST.API_TRANSACTION_TAG_MAX_LENGTH);
}

/** Whether what may be chosen from a list of tags depends on the levels above it. What an accounting system brings never does. */
export const isDependentTagList = ({tags}: PolicyTagList): boolean => Object.values(tags).some(({parentTags}) => !!parentTags);

export function hasDependentTags(policy: Policy | null | undefined, lists: PolicyTagLists | null | undefined): boolean {
    return !!policy?.hasMultipleTagLists && getTagLists(lists).some(isDependentTagList);
}

/** What accounting knows a category or a tag by, which can have several codes. */
export const getGLCode = ({'GL Code': glCode = '', parentCodes = [glCode]}: Pick<PolicyTag, 'GL Code' | 'parentCodes'> = {}): string =>
    [...new Set(parentCodes)].filter(Boolean).join(', ');

/** The tags of a level that go with those chosen above it. Only dependent ones are bound to any. */
export function getTagsBelow(tags: PolicyTags | undefined, chosenAbove: readonly string[]): PolicyTag[] {
    const parents = chosenAbove.join(':');
    return Object.values(tags ?? {}).filter(({parentTags}) => !parentTags || parentTags.includes(parents));
}

/** The tax code that the rules give the expenses of a category. */
export function getCategoryDefaultTaxRate(rules: readonly ExpenseRule[], category: string, defaultTaxCode?: string): string | undefined {
    return rules.find(({applyWhen}) => applyWhen.some(({value}) => value === category))?.tax.field_id_TAX.externalID || defaultTaxCode;
}
