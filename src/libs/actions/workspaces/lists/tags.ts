/*
 * Changes to tags start from the cached lists: a caller names a list by its index, weight or name,
 * and getLists turns that into the list whose name keys the patch. changeTags then nests the same
 * change under that list's name and each tag's name. The patch goes to write as optimistic data
 * beside the command's parameters, and where a change can affect expenses it passes through
 * withViolations first. Renames use buildMove instead, because the name is also the key. Imports
 * send rows or a file and leave the new tags out of the optimistic data.
 */
import {mapValues} from 'es-toolkit';
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getLiveAddress} from '@src/libs/files/FileUtils/keptFiles';
import {dismissError, joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {goBackWhenEnableFeature} from '@src/libs/workspaces/featureNavigation';
import {describeTagLists, escapeTagName, getPolicy, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import type {PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {chooseApprover, renameInRules} from './approverRules';
import {addFormerKey, buildMove, changePolicy, dismissRefused, forAll, namesToSwitch, policyKey, withViolations} from '../changePolicy';
import {createListDownload} from './downloadList';
import {buildImportFailure, buildImportResult} from './importResult';
import type {ImportedCode} from './importResult';

/** The tags of a workspace's expenses, in one list or several. A list's index is its place among them. */

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {DEFAULT_TAG_LIST} = CONST.POLICY;
const FAILURE = 'workspace.tags.genericFailureMessage';

/**
 * One key holds all tag lists of a workspace, so patches under it start at the list's name. The
 * workspace's own fields, such as requiresTag and the approval rules, lie under policyKey and need
 * a separate merge.
 */
const tagsKey = (policyID: string) => `${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}` as const;
/**
 * Read from the cache on each call, so an index is only good for the lists as they stand at that
 * moment.
 */
const getLists = (policyID: string) => getTagLists(Lodex.getCached(tagsKey(policyID)));
/** A list's index may be that of another one by the time a command arrives. */
const place = (policyID: string) => ({policyID, tagLists: describeTagLists(policyID)});
/**
 * Both renames hand this to buildMove as the refusal, so that an error can be shown on the moved
 * entry itself.
 */
const buildRefusal = () => ({errors: errorWithTranslationKey(FAILURE)});

/** The same change for several tags of a list. */
const changeTags = <Change>({name}: PolicyTagList, names: readonly string[], change: Change) => ({[name]: {tags: forAll(names, change)}});

/**
 * The tag goes into the first list, whatever other lists there are. Its name is escaped before
 * anything else, because the same string serves as the key, the name field and the name sent to
 * the service.
 */
export function createPolicyTag(policyID: string, tagName: string): void {
    const [list] = getLists(policyID);
    const name = escapeTagName(tagName);
    // Without a list, the patch is built under the name of the default list, which the updates
    // below put in place. Setting errors to null clears what an earlier attempt under the same
    // name may have left.
    const change = changeTags(list ?? DEFAULT_TAG_LIST.Tag, [name], {name, enabled: true, errors: null, pendingAction: ADD});
    // The default list is placed ahead of the tag, so that the tag lands in a list that has its
    // other fields too. It is optimistic data only; the error message belongs to the merge of the
    // tag.
    const updates = joinUpdates(
        list ? {} : {optimisticData: [mergeUpdate(tagsKey(policyID), DEFAULT_TAG_LIST)]},
        optimisticMerge(tagsKey(policyID), change, {error: FAILURE}),
    );
    // The service gets an array even for a single tag, here one object with just the name.
    void write(
        WRITE_COMMANDS.CREATE_POLICY_TAG,
        {...place(policyID), tags: JSON.stringify([{name}])},
        withViolations(updates, policyID, {}, {}, change),
    );
}

/** Turns tags on or off for members. */
export function setWorkspaceTagEnabled(policyID: string, names: readonly string[], enabled: boolean, tagListIndex = 0): void {
    // An index past the end, or lists that are not cached yet, gives undefined, and then nothing
    // is changed or sent.
    const list = getLists(policyID)[tagListIndex];
    if (!list) {
        return;
    }
    // The mark on pendingFields tells which field is waiting, while pendingAction marks the tag as
    // a whole.
    const change = changeTags(list, names, {enabled, errors: null, pendingAction: UPDATE, pendingFields: {enabled: UPDATE}});
    // Each tag carries the new state itself: for A and B switched off, tags is
    // [{"name":"A","enabled":false},{"name":"B","enabled":false}]. The change is passed twice,
    // once inside the updates and once for withViolations to work with.
    void write(
        WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED,
        {...place(policyID), tags: JSON.stringify(names.map((name) => ({name, enabled}))), tagListIndex},
        withViolations(optimisticMerge(tagsKey(policyID), change, {error: FAILURE}), policyID, {}, {}, change),
    );
}

/** Deletes tags of the first list. */
export function deletePolicyTags(policyID: string, chosen: readonly string[]): void {
    const [list] = getLists(policyID);
    // dismissRefused gets the way to clear a tag's errors and returns the names that are still to
    // be deleted. If none are left, the call ends without a command. The callback leaves out the
    // list index, which then defaults to 0, the same first list as here.
    const names = dismissRefused(list?.tags ?? {}, chosen, (name) => clearPolicyTagErrors(policyID, name));
    if (!list || names.length === 0) {
        return;
    }
    // The tags stay in the list under a DELETE mark until the service answers. Switching them off
    // as well keeps them from counting as enabled in the meantime.
    const change = changeTags(list, names, {pendingAction: DELETE, enabled: false});
    const updates = optimisticMerge(tagsKey(policyID), change, {error: 'workspace.tags.deleteFailureMessage'});
    void write(
        WRITE_COMMANDS.DELETE_POLICY_TAGS,
        {...place(policyID), tags: JSON.stringify(names)},
        withViolations(updates, policyID, {}, {}, change),
    );
}

/** Gives a tag another name, also where rules mention it. */
export function renamePolicyTag(policyID: string, oldName: string, name: string, tagListIndex = 0): void {
    // The old name is used as it is, since it must match the key in the cache, while the new one
    // is escaped first. Comparing after the escape means that a name which comes out the same
    // counts as no change.
    const list = getLists(policyID)[tagListIndex];
    const tag = list?.tags[oldName];
    const newName = escapeTagName(name);
    if (!list || !tag || oldName === newName) {
        return;
    }
    // previousTagName has room for one name only. addFormerKey works from the tag as well as the
    // old name, so the keys of earlier renames can be carried along.
    const change = {name: newName, previousTagName: oldName, formerKeys: addFormerKey(tag, oldName)};
    // Approval rules are kept with the workspace, not with its tags, and mention a tag by name.
    // They are read before the write, and a workspace without them adds nothing to the updates.
    const approvalRules = getPolicy(policyID)?.rules?.approvalRules;
    // The tag moves from one key to another and the rules follow in the same set of updates, so
    // rules and tags don't disagree in between. The merge of the rules is given no error message;
    // a refusal is reported on the tag.
    const updates = joinUpdates(
        buildMove(tagsKey(policyID), {
            path: [list.name, 'tags'],
            from: oldName,
            to: newName,
            entry: tag,
            change,
            field: 'name',
            refusal: buildRefusal(),
        }),
        approvalRules
            ? optimisticMerge(policyKey(policyID), {rules: {approvalRules: renameInRules(approvalRules, 'tag', oldName, newName)}})
            : {},
    );
    // The last argument describes the move as a patch: the old key becomes null and the new key
    // gets the whole tag with its changes. A patch with the new key alone would leave the old tag
    // looking present.
    void write(
        WRITE_COMMANDS.RENAME_POLICY_TAG,
        {...place(policyID), oldName, newName, tagListIndex},
        withViolations(updates, policyID, {}, {}, {[list.name]: {tags: {[oldName]: null, [newName]: {...tag, ...change}}}}),
    );
}

/**
 * The code is set on one tag of the list at this index, and the list's name is sent beside the
 * index. The tag's name and enabled state stay as they are, and the update goes to write without
 * withViolations.
 */
export function setPolicyTagGLCode(policyID: string, tagName: string, tagListIndex: number, glCode: string): void {
    const list = getLists(policyID)[tagListIndex];
    if (!list) {
        return;
    }
    // parentCodes is cleared in the same patch, so that no earlier value stays beside the new
    // code.
    const change = changeTags(list, [tagName], {
        'GL Code': glCode,
        parentCodes: null,
        pendingAction: UPDATE,
        pendingFields: {'GL Code': UPDATE},
    });
    void write(
        WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE,
        {...place(policyID), tagName, tagListName: list.name, tagListIndex, glCode},
        optimisticMerge(tagsKey(policyID), change, {error: 'workspace.tags.updateGLCodeFailureMessage'}),
    );
}

/**
 * The approver of a tag isn't stored on the tag. chooseApprover works out the workspace's approval
 * rules for this login, and those rules are what changePolicy stores, while the command gets only
 * the tag and its approver. An empty approver is sent as null.
 */
export function setPolicyTagApprover(policyID: string, tagName: string, login: string): void {
    const {approver, approvalRules} = chooseApprover(getPolicy(policyID), 'tag', tagName, login);
    changePolicy(WRITE_COMMANDS.SET_POLICY_TAG_APPROVER, {policyID, tagName, approver: approver || null}, {rules: {approvalRules}});
}

/** Gives a list of tags another name, which is what members see beside their choice. */
export function renamePolicyTagList(policyID: string, oldName: string, newName: string): void {
    const lists = getLists(policyID);
    // The list is found by name here, so its index for the command has to be looked up from the
    // same array.
    const list = lists.find(({name}) => name === oldName);
    if (list && oldName !== newName) {
        // Changes of its tags that wait are answered under the old name, so their marks don't move along
        const tags = mapValues(list.tags, (tag) => ({...tag, previousTagName: null, pendingAction: null, pendingFields: null}));
        // The DELETE mark is read from list.tags, because the copies in tags have just lost
        // theirs. With A marked DELETE and B unmarked, tags holds both and staying holds only B,
        // so the change that goes with the new name doesn't include A.
        const staying = Object.fromEntries(Object.entries(tags).filter(([name]) => list.tags[name]?.pendingAction !== DELETE));
        void write(
            WRITE_COMMANDS.RENAME_POLICY_TAG_LIST,
            {...place(policyID), oldName, newName, tagListIndex: lists.indexOf(list)},
            buildMove(tagsKey(policyID), {
                from: oldName,
                to: newName,
                entry: {...list, tags},
                change: {name: newName, tags: staying},
                field: 'name',
                refusal: buildRefusal(),
            }),
        );
    }
}

/** Whether every expense needs a tag of each list. */
export function setPolicyRequiresTag(policyID: string, requiresTag: boolean): void {
    // Each list gets the same flag by name: for lists A and B and a value of true, this is {A:
    // {required: true}, B: {required: true}}.
    const lists = forAll(
        getLists(policyID).map(({name}) => name),
        {required: requiresTag},
    );
    // The workspace's field carries the pending mark and the error. The lists follow it without
    // marks of their own.
    const updates = joinUpdates(
        optimisticMerge(policyKey(policyID), {requiresTag}, {pendingFields: ['requiresTag'], error: FAILURE}),
        optimisticMerge(tagsKey(policyID), lists),
    );
    // withViolations gets the workspace's change and the lists' change separately, as it needs
    // both levels to see what is required now.
    void write(
        WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG,
        {policyID, requiresTag},
        withViolations(updates, policyID, {requiresTag}, {}, lists),
    );
}

/** A workspace asks for tags as long as one of its lists does. */
function buildRequiredLists(policyID: string, names: readonly string[], required: boolean, marks: {pendingAction?: typeof UPDATE}) {
    // The cache still holds the old flags, so the new value stands in for the named lists and the
    // others count as they are. With A and B both required, switching A off leaves true because of
    // B; switching B off after that gives false.
    const requiresTag = getLists(policyID).some((list) => (names.includes(list.name) ? required : list.required));
    // The field is marked as waiting in both uses. Only setWorkspaceTagRequired adds a
    // pendingAction for the whole list through marks.
    const change = forAll(names, {required, pendingFields: {required: UPDATE}, ...marks});
    const updates = joinUpdates(
        optimisticMerge(tagsKey(policyID), change, {error: FAILURE}),
        optimisticMerge(policyKey(policyID), {requiresTag}),
    );
    return withViolations(updates, policyID, {requiresTag}, {}, change);
}

/** Whether every expense needs a tag of the lists with these weights. */
export function setWorkspaceTagRequired(policyID: string, orderWeights: readonly number[], isRequired: boolean): void {
    // A weight is a field of the list and need not equal its place in the array, so names are
    // looked up by comparing weights. Weights that match no list drop out here.
    const names = getLists(policyID).flatMap(({name, orderWeight}) => (orderWeights.includes(orderWeight) ? name : []));
    if (names.length > 0) {
        const updates = buildRequiredLists(policyID, names, isRequired, {pendingAction: UPDATE});
        // The weights are sent as one string joined by commas, so [0, 2] becomes "0,2".
        void write(
            WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED,
            {...place(policyID), tagListIndexes: orderWeights.join(), isRequired},
            updates,
        );
    }
}

/** Whether every expense needs a tag of one list. */
export function setPolicyTagsRequired(policyID: string, requireTagList: boolean, tagListIndex: number): void {
    // Here the number is a place in the array, unlike the weights above. An index without a list
    // gives no name, and nothing is sent.
    const name = getLists(policyID)[tagListIndex]?.name;
    if (name) {
        void write(
            WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED,
            {...place(policyID), tagListIndex, requireTagList},
            buildRequiredLists(policyID, [name], requireTagList, {}),
        );
    }
}

/** A workspace without a list gets its first one. Switching off disables that list's tags, so two switches never cancel out. */
export function enablePolicyTags(policyID: string, enabled: boolean): void {
    // The same command is needed twice: namesToSwitch takes it to find the tags that this switch
    // concerns, and write sends it.
    const command = WRITE_COMMANDS.ENABLE_POLICY_TAGS;
    const all = getLists(policyID);
    const [list] = all;
    // The lists remember whether they are required
    const change = {areTagsEnabled: enabled, requiresTag: enabled && all.some(({required}) => required)};
    // Only the first list's tags are switched, and namesToSwitch decides which of them.
    const lists = list
        ? changeTags(list, namesToSwitch(enabled, {command, policyID, key: tagsKey(policyID), path: [list.name, 'tags']}), {enabled})
        : DEFAULT_TAG_LIST;
    // requiresTag is derived from the switch, so only areTagsEnabled is marked as waiting. With
    // one of two lists required, it turns false when tags go off and true again when they come
    // back, because the lists' own flags are not touched.
    const updates = joinUpdates(
        optimisticMerge(policyKey(policyID), change, {pendingFields: ['areTagsEnabled']}),
        optimisticMerge(tagsKey(policyID), lists),
    );
    void write(command, {policyID, enabled}, withViolations(updates, policyID, change, {}, lists));
    // Navigation follows only when switching on; switching off leaves the user on the page.
    if (enabled) {
        goBackWhenEnableFeature(policyID);
    }
}

/**
 * The rows go to the service as JSON, and the updates are built from the success message and the
 * number of tags alone.
 */
export function importPolicyTags(policyID: string, tags: readonly ImportedCode[]): void {
    const updates = buildImportResult('spreadsheet.importTagsSuccessfulDescription', {tags: tags.length});
    void write(WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET, {policyID, tags: JSON.stringify(tags)}, updates);
}

/**
 * Rebuilds a File from the address kept with the spreadsheet. A missing address, a refused
 * response and a thrown error all end as undefined, so the caller has one case to check.
 */
async function readSheet({fileURI, fileName = CONST.MULTI_LEVEL_TAGS_FILE_NAME, fileType = 'text/csv'}: ImportedSpreadsheet) {
    try {
        // fetch resolves even for a status such as 404, which is why ok is checked before the body
        // is read. Both awaits stay inside the try, so a body that breaks off is caught as well.
        const response = fileURI ? await fetch(getLiveAddress(fileURI)) : undefined;
        return response?.ok ? new File([await response.blob()], fileName, {type: fileType}) : undefined;
    } catch {
        return undefined;
    }
}

/** Sends the file itself; the service reads a list from each of its columns. */
export async function importMultiLevelTags(policyID: string, spreadsheet: ImportedSpreadsheet | undefined): Promise<void> {
    if (!spreadsheet) {
        return;
    }
    // The file must be read before the write, since it is one of the command's parameters.
    const file = await readSheet(spreadsheet);
    if (!file) {
        // No command has gone out at this point, so no answer will bring a result. The failure is
        // put in the store directly.
        await Lodex.update(buildImportFailure());
        return;
    }
    const {containsHeader, isImportingIndependentMultiLevelTags, isGLAdjacent} = spreadsheet;
    // hasMultipleTagLists is set only on success, because nothing shows the new lists before the
    // service has read the file. Waiting for write lets the caller's promise cover the sending
    // too.
    await write(
        WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS,
        {policyID, isFirstLineHeader: containsHeader, isIndependent: isImportingIndependentMultiLevelTags, isGLAdjacent, file},
        joinUpdates(buildImportResult('spreadsheet.importMultiLevelTagsSuccessfulDescription'), {
            successData: [mergeUpdate(policyKey(policyID), {hasMultipleTagLists: true})],
        }),
    );
}

/**
 * createListDownload returns a function that takes the workspace's ID and a callback for failure.
 */
export const downloadTagsCSV = createListDownload(WRITE_COMMANDS.EXPORT_TAGS_CSV, 'Tags.csv');

export function downloadMultiLevelTagsCSV(policyID: string, onDownloadFailed: () => void, hasDependentTags: boolean): void {
    // Lists that depend on each other have an export command of their own. The download is built
    // per call because the command is known only now.
    const command = hasDependentTags
        ? WRITE_COMMANDS.EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV
        : WRITE_COMMANDS.EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV;
    createListDownload(command, CONST.MULTI_LEVEL_TAGS_FILE_NAME)(policyID, onDownloadFailed);
}

/** Puts away the error of a tag. One that was never created goes with it. */
export function clearPolicyTagErrors(policyID: string, tagName: string, tagListIndex = 0): void {
    // Errors are stored under the list's name, so without a list at this index there is no path to
    // clear.
    const list = getLists(policyID)[tagListIndex];
    if (list) {
        dismissError(tagsKey(policyID), {path: [list.name, 'tags', tagName]});
    }
}

/** Puts away the errors of a list and of its switch. */
export function clearPolicyTagListErrors(policyID: string, tagListIndex: number): void {
    const list = getLists(policyID)[tagListIndex];
    if (list) {
        // Only the errors are cleared. Marks of changes that still wait stay on the list.
        void Lodex.merge(tagsKey(policyID), {[list.name]: {errors: null, errorFields: null}});
    }
}
