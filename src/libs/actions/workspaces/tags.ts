/*
 * Changes a workspace's tags and tag lists in the local cache while sending the matching command
 * through write. Most actions read the cached lists first, build a partial record keyed by list
 * name and then by tag name, and hand it over as optimistic updates together with the command.
 * Since names are the keys, a rename moves a record from one key to another and spells out its own
 * success and failure updates. Approvers and the workspace-wide switches live in the policy
 * record, so some actions touch that key instead or as well.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {escapeTagName, getPolicy, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {PolicyTagList} from '@src/types/lodex/PolicyTag';
import {chooseApprover, renameInRules} from './approverRules';

/** The tags of a workspace's expenses, in one list or several. A list's index is its place among them. */

const {POLICY, POLICY_TAGS} = LODEXKEYS.DARUZUZION;
const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const FAILURE = 'workspace.tags.genericFailureMessage';

/**
 * Reads the cache anew at each call, so the result shows the lists as they were before the
 * caller's own update. A tagListIndex is a position in this array.
 */
const getLists = (policyID: string) => getTagLists(Lodex.getCached(`${POLICY_TAGS}${policyID}`));

/** The same change for several tags of a list. */
const changeTags = ({name}: PolicyTagList, names: readonly string[], change: object) => ({
    [name]: {tags: Object.fromEntries(names.map((tag) => [tag, change]))},
});

export function createPolicyTag(policyID: string, tagName: string): void {
    // A workspace without lists falls back to the default one. That is why the merge below also
    // carries the list's name, orderWeight and required: they complete a list that isn't in the
    // cache yet.
    const list = getLists(policyID)[0] ?? CONST.POLICY.DEFAULT_TAG_LIST.Tag;
    // Escaped before use, because the same string becomes the key in the cache, the tag's name and
    // the name sent to the service.
    const name = escapeTagName(tagName);
    // The ADD mark matters later: clearPolicyTagErrors removes a tag that still carries it instead
    // of just clearing its error.
    const tag = {name, enabled: true, errors: null, pendingAction: ADD};
    void write(
        WRITE_COMMANDS.CREATE_POLICY_TAG,
        {policyID, tags: JSON.stringify([{name}])},
        optimisticMerge(
            `${POLICY_TAGS}${policyID}`,
            {[list.name]: {name: list.name, orderWeight: list.orderWeight, required: list.required, tags: {[name]: tag}}},
            {error: FAILURE},
        ),
    );
}

/** Turns tags on or off for members. */
export function setWorkspaceTagEnabled(policyID: string, names: readonly string[], enabled: boolean, tagListIndex = 0): void {
    // An index beyond the last list gives undefined, and then nothing is changed or sent.
    const list = getLists(policyID)[tagListIndex];
    if (!list) {
        return;
    }
    // For the names A and B in a list called Tag this gives {Tag: {tags: {A: change, B: change}}}.
    // Being merged, it leaves the list's other tags alone.
    const change = changeTags(list, names, {enabled, errors: null, pendingAction: UPDATE, pendingFields: {enabled: UPDATE}});
    void write(
        WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED,
        {policyID, tags: JSON.stringify(names.map((name) => ({name, enabled}))), tagListIndex},
        optimisticMerge(`${POLICY_TAGS}${policyID}`, change, {error: FAILURE}),
    );
}

/** Deletes tags of the first list. */
export function deletePolicyTags(policyID: string, names: readonly string[]): void {
    const [list] = getLists(policyID);
    if (!list) {
        return;
    }
    // The tags are marked and switched off here, not taken out of the cache. The service gets
    // plain names, not objects as when tags are enabled.
    void write(
        WRITE_COMMANDS.DELETE_POLICY_TAGS,
        {policyID, tags: JSON.stringify(names)},
        optimisticMerge(`${POLICY_TAGS}${policyID}`, changeTags(list, names, {pendingAction: DELETE, enabled: false}), {
            error: 'workspace.tags.deleteFailureMessage',
        }),
    );
}

/** Gives a tag another name, also where rules mention it. */
export function renamePolicyTag(policyID: string, oldName: string, name: string, tagListIndex = 0): void {
    const key = `${POLICY_TAGS}${policyID}` as const;
    const list = getLists(policyID)[tagListIndex];
    const tag = list?.tags[oldName];
    const newName = escapeTagName(name);
    // Compared after escaping, since oldName is a key as stored: a typed name that escapes to the
    // current key counts as no change.
    if (!list || !tag || oldName === newName) {
        return;
    }
    // Spreading the old tag carries its other fields, such as its GL code, over to the new key.
    const renamed = {...tag, name: newName, errors: null, pendingAction: UPDATE, pendingFields: {name: UPDATE}, previousTagName: oldName};
    const approvalRules = getPolicy(policyID)?.rules?.approvalRules;
    // Renaming Lab to Office first sets Lab to null and adds Office. Success only clears the
    // pending marks on Office; failure sets Office to null and puts back Lab as it was read above,
    // now with an error. The rules sit under the policy's key, so they need an update of their
    // own, which is left out when there are none.
    const updates = joinUpdates(
        {
            optimisticData: [mergeUpdate(key, {[list.name]: {tags: {[oldName]: null, [newName]: renamed}}})],
            successData: [mergeUpdate(key, {[list.name]: {tags: {[newName]: {pendingAction: null, pendingFields: {name: null}}}}})],
            failureData: [
                mergeUpdate(key, {
                    [list.name]: {tags: {[newName]: null, [oldName]: {...tag, errors: errorWithTranslationKey(FAILURE)}}},
                }),
            ],
        },
        approvalRules
            ? optimisticMerge(`${POLICY}${policyID}`, {
                  rules: {approvalRules: renameInRules(approvalRules, 'tag', oldName, newName)},
              })
            : {},
    );
    void write(WRITE_COMMANDS.RENAME_POLICY_TAG, {policyID, oldName, newName, tagListIndex}, updates);
}

export function setPolicyTagGLCode(policyID: string, tagName: string, tagListIndex: number, glCode: string): void {
    const list = getLists(policyID)[tagListIndex];
    if (!list) {
        return;
    }
    // 'GL Code', with its space, is the tag's actual field name, and the pending mark must use the
    // same spelling.
    const change = changeTags(list, [tagName], {'GL Code': glCode, pendingAction: UPDATE, pendingFields: {'GL Code': UPDATE}});
    void write(
        WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE,
        {policyID, tagName, tagListName: list.name, tagListIndex, glCode},
        optimisticMerge(`${POLICY_TAGS}${policyID}`, change, {error: 'workspace.tags.updateGLCodeFailureMessage'}),
    );
}

export function setPolicyTagApprover(policyID: string, tagName: string, login: string): void {
    // The approver is kept in the workspace's approval rules, not on the tag, so the tag lists
    // stay untouched.
    const {approver, approvalRules} = chooseApprover(getPolicy(policyID), 'tag', tagName, login);
    const updates = optimisticMerge(`${POLICY}${policyID}`, {rules: {approvalRules}});
    // An empty approver is sent as null.
    void write(WRITE_COMMANDS.SET_POLICY_TAG_APPROVER, {policyID, tagName, approver: approver || null}, updates);
}

/** Gives a list of tags another name, which is what members see beside their choice. */
export function renamePolicyTagList(policyID: string, oldName: string, newName: string): void {
    const key = `${POLICY_TAGS}${policyID}` as const;
    const lists = getLists(policyID);
    // Taken from the same array that indexOf searches below. That search compares by identity, so
    // an object from a second getLists call might not be found.
    const list = lists.find(({name}) => name === oldName);
    if (!list || oldName === newName) {
        return;
    }
    // The whole list moves to the new key with its tags, and the untouched original serves to
    // restore it on failure.
    const renamed = {...list, name: newName, errors: null, pendingAction: ADD};
    void write(
        WRITE_COMMANDS.RENAME_POLICY_TAG_LIST,
        {policyID, oldName, newName, tagListIndex: lists.indexOf(list)},
        {
            optimisticData: [mergeUpdate(key, {[oldName]: null, [newName]: renamed})],
            successData: [mergeUpdate(key, {[newName]: {pendingAction: null}})],
            failureData: [mergeUpdate(key, {[newName]: null, [oldName]: {...list, errors: errorWithTranslationKey(FAILURE)}})],
        },
    );
}

/** Whether every expense needs a tag of each list. */
export function setPolicyRequiresTag(policyID: string, requiresTag: boolean): void {
    // Copies the workspace-wide setting onto each list, so that both records agree. Without lists
    // this is an empty object and only the policy changes.
    const lists = Object.fromEntries(getLists(policyID).map(({name}) => [name, {required: requiresTag}]));
    const updates = joinUpdates(
        optimisticMerge(`${POLICY}${policyID}`, {requiresTag}, {pendingFields: ['requiresTag'], error: FAILURE}),
        optimisticMerge(`${POLICY_TAGS}${policyID}`, lists),
    );
    void write(WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG, {policyID, requiresTag}, updates);
}

/** Whether every expense needs a tag of one list, or of several. */
export function setWorkspaceTagRequired(policyID: string, orderWeights: readonly number[], isRequired: boolean): void {
    // Lists are picked by their orderWeight, not by their place in the array. The same numbers go
    // to the service joined by commas, so [0, 2] becomes "0,2".
    const lists = getLists(policyID).filter(({orderWeight}) => orderWeights.includes(orderWeight));
    const change = {required: isRequired, pendingAction: UPDATE, pendingFields: {required: UPDATE}};
    void write(
        WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED,
        {policyID, tagListIndexes: orderWeights.join(), isRequired},
        optimisticMerge(`${POLICY_TAGS}${policyID}`, Object.fromEntries(lists.map(({name}) => [name, change])), {error: FAILURE}),
    );
}

/** A workspace that turns tags on gets a first list for them. */
export function enablePolicyTags(policyID: string, enabled: boolean): void {
    // Must be worked out before the write, whose optimistic update may already add the list.
    // Turning tags on again keeps the lists that exist.
    const isFirstTime = enabled && getLists(policyID).length === 0;
    // Turning tags off also drops the requirement to have one; turning them on leaves requiresTag
    // as it is.
    const updates = joinUpdates(
        optimisticMerge(
            `${POLICY}${policyID}`,
            {areTagsEnabled: enabled, ...(!enabled && {requiresTag: false})},
            {pendingFields: ['areTagsEnabled']},
        ),
        isFirstTime ? optimisticMerge(`${POLICY_TAGS}${policyID}`, CONST.POLICY.DEFAULT_TAG_LIST) : {},
    );
    void write(WRITE_COMMANDS.ENABLE_POLICY_TAGS, {policyID, enabled}, updates);
}

/** Puts away the error of a tag. One that was never created goes with it. */
export function clearPolicyTagErrors(policyID: string, tagName: string, tagListIndex = 0): void {
    const list = getLists(policyID)[tagListIndex];
    const tag = list?.tags[tagName];
    if (list && tag) {
        // Merging null removes the tag's key altogether, while any other tag stays and loses only
        // its error and pending action. This changes the cache alone and sends no command.
        const change = tag.pendingAction === ADD ? null : {errors: null, pendingAction: null};
        void Lodex.merge(`${POLICY_TAGS}${policyID}`, {[list.name]: {tags: {[tagName]: change}}});
    }
}
