import {WRITE_COMMANDS} from '@src/constants/commands';
import type {ConflictActionData, Request} from '@src/types/lodex/Request';
import type {ParametersOf} from '@src/types/commands';

/**
 * What becomes of a new write when writes on the same thing are still waiting. A waiting write marked `isRollback` may have reached the
 * service although no answer came, so it counts as done when a later one would undo or change it.
 */

type Requests = readonly Request[];

const PUSH: ConflictActionData = {conflictAction: {type: 'push'}};

const addCommands = new Set<string>([WRITE_COMMANDS.ADD_COMMENT, WRITE_COMMANDS.ADD_ATTACHMENT, WRITE_COMMANDS.ADD_TEXT_AND_ATTACHMENT]);
const commentCommands = new Set<string>([
    ...addCommands,
    WRITE_COMMANDS.UPDATE_COMMENT,
    WRITE_COMMANDS.ADD_EMOJI_REACTION,
    WRITE_COMMANDS.REMOVE_EMOJI_REACTION,
]);

/** The new write takes the place of the last waiting one that matches: what it says is newer than all of them. */
export function resolveDuplicationConflictAction(requests: Requests, matches: (request: Request) => boolean): ConflictActionData {
    const index = requests.findLastIndex(matches);
    return index === -1 ? PUSH : {conflictAction: {type: 'replace', index}};
}

/** Whether a write adds this comment. */
export function isAddCommentRequest({command, data}: Request, reportActionID: string): boolean {
    return addCommands.has(command) && data?.reportActionID === reportActionID;
}

export function createUpdateCommentMatcher(reportActionID: string) {
    return ({command, data}: Request) => command === WRITE_COMMANDS.UPDATE_COMMENT && data?.reportActionID === reportActionID;
}

/** Opening a report twice is one write. One that carries a guided set-up stays as it is. */
export function resolveOpenReportDuplicationConflictAction(
    requests: Requests,
    parameters: Pick<ParametersOf<'OpenReport'>, 'reportID' | 'emailList'>,
): ConflictActionData {
    const index = requests.findIndex(
        ({command, data}) =>
            command === WRITE_COMMANDS.OPEN_REPORT && data?.reportID === parameters.reportID && data?.emailList === parameters.emailList,
    );
    if (index === -1) {
        return PUSH;
    }
    return {conflictAction: requests[index]?.data?.guidedSetupData ? {type: 'noAction'} : {type: 'replace', index}};
}

/**
 * Deletes a comment. One that was never sent goes without the service hearing of it, with its edits and reactions, unless a thread was
 * opened on it.
 */
export function resolveCommentDeletionConflicts(requests: Requests, reportActionID: string): ConflictActionData {
    const isOfComment = ({command, data}: Request) => commentCommands.has(command) && data?.reportActionID === reportActionID;
    const addIndex = requests.findIndex((request) => isAddCommentRequest(request, reportActionID));
    const hasThread = requests.some(
        ({command, data}, index) =>
            addIndex !== -1 && index > addIndex && command === WRITE_COMMANDS.OPEN_REPORT && data?.parentReportActionID === reportActionID,
    );
    const indices = requests.flatMap((request, index) => (isOfComment(request) && !(hasThread && index === addIndex) ? index : []));
    const isUnsent = addIndex !== -1 && !requests[addIndex]?.isRollback && !hasThread;
    return indices.length === 0 ? PUSH : {conflictAction: {type: 'delete', indices, pushNewRequest: !isUnsent}};
}

/** Edits a comment whose add still waits at `addCommentIndex`: the add then carries the latest text. */
export function resolveEditCommentWithNewAddCommentRequest(
    requests: Requests,
    parameters: ParametersOf<'UpdateComment'>,
    reportActionID: string,
    addCommentIndex: number,
): ConflictActionData {
    const isEdit = createUpdateCommentMatcher(reportActionID);
    const add = requests[addCommentIndex];
    if (!add || !isAddCommentRequest(add, reportActionID) || add.isRollback) {
        return resolveDuplicationConflictAction(requests, isEdit);
    }
    const request = {...add, data: {...add.data, ...parameters}};
    const replacement = {type: 'replace', index: addCommentIndex, request} as const;
    const edits = requests.flatMap((other, index) => (isEdit(other) ? index : []));
    return {
        conflictAction: edits.length === 0 ? replacement : {type: 'delete', indices: edits, pushNewRequest: false, nextAction: replacement},
    };
}

/** Two opposite switches that wait together cancel out. */
export function resolveEnableFeatureConflicts(
    command: string,
    requests: Requests,
    parameters: {policyID: string; enabled: boolean},
): ConflictActionData {
    const index = requests.findIndex(
        (request) =>
            request.command === command &&
            !request.isRollback &&
            request.data?.policyID === parameters.policyID &&
            request.data?.enabled !== parameters.enabled,
    );
    return index === -1 ? PUSH : {conflictAction: {type: 'delete', indices: [index], pushNewRequest: false}};
}
