/*
 * Builds the report actions that record a step taken on a report, such as creating, renaming,
 * holding, rerouting or exporting it. Each builder prepares its wording and its originalMessage
 * payload, then hands both to build() in parts.ts, which fills in the author, ID and pending
 * state. Steps that consist of one sentence share the buildSentence factory, and reasons typed by
 * the user share buildReason. Nothing is stored here; the caller receives the finished action.
 */
import {escapeContent} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {rand64} from '@src/libs/basics/NumberUtils';
import {Parser} from '@src/libs/text/Parser';
import type {OriginalMessages} from '@src/types/lodex/reports/OriginalMessage';
import type {PolicyReportField} from '@src/types/lodex/workspaces/PolicyReportField';
import type {ReportAction, ReportActionName} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getDismissedViolationText} from '../wording/getDismissedViolationText';
import {getDisplayNameForParticipant} from '../wording/participants';
import {build, comment, currentPerson, mention, muted, normal, strong} from './parts';
import type {Fields} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;

/**
 * The defaults are evaluated on each call, so a caller that leaves them out gets a fresh time and
 * ID, and one that must know them beforehand can pass its own.
 */
export function buildOptimisticCreatedReportAction(
    creatorName: string,
    created: string = DateUtils.getDBTime(),
    reportActionID: string = rand64(),
): ReportAction<'CREATED'> {
    return build(TYPE.CREATED, [strong(creatorName), normal(' created this report')], {created, reportActionID});
}

export function buildOptimisticRenamedRoomReportAction(newName: string, oldName: string): ReportAction<'RENAMED'> {
    // Read once, so that created and lastModified are identical.
    const created = DateUtils.getDBTime();
    // The names go into this fragment as plain text. The payload below has an html field as well,
    // and there the new name must be escaped.
    const text = ` renamed this report. New title is '${newName}' (previously '${oldName}').`;
    return build(TYPE.RENAMED, [strong('You'), normal(text)], {
        created,
        originalMessage: {oldName, newName, html: `Room renamed to ${escapeContent(newName)}`, lastModified: created},
    });
}

/** The new description is comment HTML already. */
export function buildOptimisticRoomDescriptionUpdatedReportAction(description: string): ReportAction<'UPDATEROOMDESCRIPTION'> {
    const lastModified = DateUtils.getDBTime();
    // The plain text has the markup taken out, while the html version keeps it and is only wrapped
    // as muted. Escaping the description again would show its tags to the reader. An empty
    // description gives both versions the "cleared" wording.
    const text = description ? `set the room description to: ${Parser.htmlToText(description)}` : 'cleared the room description';
    const html = description ? `set the room description to: ${description}` : text;
    // The undefined values are not leftovers: they take away the avatar and flags that build()
    // sets by default.
    return build(TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION, [comment(text, muted(html))], {
        created: lastModified,
        originalMessage: {description, lastModified},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

export function buildOptimisticRoomAvatarUpdatedReportAction(avatarURL: string): ReportAction<'UPDATEROOMAVATAR'> {
    const lastModified = DateUtils.getDBTime();
    // An empty URL means the avatar was removed. Both wordings are fixed strings, so the same text
    // can serve as html without escaping.
    const text = avatarURL ? 'changed the room avatar' : 'removed the room avatar';
    return build(TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR, [comment(text, muted(text))], {
        created: lastModified,
        originalMessage: {avatarURL, lastModified},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

/** @public */
export function buildOptimisticClosedReportAction(
    closerName: string,
    policyName: string,
    reason: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON> = CONST.REPORT.ARCHIVE_REASON.DEFAULT,
): ReportAction<'CLOSED'> {
    return build(TYPE.CLOSED, [strong(closerName), normal(' closed this report')], {originalMessage: {policyName, reason}});
}

/** Steps that say one translated sentence, or one fixed word. */
const buildSentence =
    <Name extends ReportActionName>(actionName: Name, getMessage: () => ReportActionMessage, fields?: () => Fields<Name>) =>
    (created: string = DateUtils.getDBTime()): ReportAction<Name> =>
        build(actionName, [getMessage()], {created, ...fields?.()});

/**
 * The message is given as a function, so translateLocal runs when an action is built and not once
 * when this module loads. Passing a ready fragment would freeze the wording at load time.
 */
export const buildOptimisticHoldReportAction = buildSentence(TYPE.HOLD, () => normal(translateLocal('iou.heldExpense')));
/**
 * The author's name normally comes out strong; here each part is copied with the normal style.
 * This too is a function, because the signed-in user must be read when the action is built.
 */
export const buildOptimisticUnHoldReportAction = buildSentence(
    TYPE.UNHOLD,
    () => normal(translateLocal('iou.unheldExpense')),
    () => ({person: currentPerson().map((part) => ({...part, style: 'normal'}))}),
);
/**
 * The word is a fixed string, so it can go into the muted markup without being escaped.
 */
export const buildOptimisticRetractedReportAction = buildSentence(TYPE.RETRACTED, () => comment('retracted', muted('retracted')));
export const buildOptimisticReopenedReportAction = buildSentence(TYPE.REOPENED, () => comment('reopened', muted('reopened')));
export const buildOptimisticRejectReportAction = buildSentence(TYPE.REJECTEDTRANSACTION_THREAD, () =>
    normal(translateLocal('iou.reject.reportActions.rejectedExpense')),
);
export const buildOptimisticMarkedAsResolvedReportAction = buildSentence(TYPE.REJECTED_TRANSACTION_MARKASRESOLVED, () =>
    normal(translateLocal('iou.reject.reportActions.markedAsResolved')),
);

/** A reason given with a step. It is shown as it was typed, without markdown. */
const buildReason = (text: string, created: string = DateUtils.getDBTime()): ReportAction<'ADDCOMMENT'> =>
    build(TYPE.ADD_COMMENT, [comment(text)], {created});

/**
 * Both names refer to the same function, so a change made for holds also changes rejections. The
 * text is escaped by comment(), which is why markdown stays visible as typed.
 */
export const buildOptimisticHoldReportActionComment = buildReason;
export const buildOptimisticRejectReportActionComment = buildReason;

export function buildOptimisticResolvedDuplicatesReportAction(): ReportAction<'RESOLVEDDUPLICATES'> {
    return build(TYPE.RESOLVED_DUPLICATES, [normal(translateLocal('violations.resolvedDuplicates'))], {automatic: undefined});
}

export function buildOptimisticDismissedViolationReportAction(
    originalMessage: OriginalMessages['DISMISSEDVIOLATION'],
): ReportAction<'DISMISSEDVIOLATION'> {
    // One payload provides both the sentence and the stored data, so the two cannot disagree.
    return build(TYPE.DISMISSED_VIOLATION, [normal(getDismissedViolationText(originalMessage))], {originalMessage, automatic: undefined});
}

export function buildOptimisticCardAssignedReportAction(assigneeAccountID: number): ReportAction<'CARDASSIGNED'> {
    // The visible text is empty; the assignee is carried in originalMessage.
    return build(TYPE.CARD_ASSIGNED, [comment('')], {originalMessage: {assigneeAccountID, cardID: -1}, automatic: undefined});
}

export function buildOptimisticChangeApproverReportAction(
    newApproverAccountID: number,
    actorAccountID: number,
): ReportAction<'TAKECONTROL' | 'REROUTE'> {
    const lastModified = DateUtils.getDBTime();
    // The text names the new approver for places that show plain text, while the html holds a
    // mention tag with the account ID.
    const text = `changed the approver to ${getDisplayNameForParticipant({accountID: newApproverAccountID})}`;
    const html = `changed the approver to ${mention(newApproverAccountID)}`;
    // The action name depends on who is chosen. Actor 7 choosing account 7 gives TAKE_CONTROL, and
    // actor 7 choosing account 9 gives REROUTE. The actor is passed on explicitly, so build()
    // looks for a delegate when that account is the signed-in one and the name qualifies.
    return build(newApproverAccountID === actorAccountID ? TYPE.TAKE_CONTROL : TYPE.REROUTE, [comment(text, html)], {
        actorAccountID,
        created: lastModified,
        originalMessage: {lastModified, mentionedAccountIDs: [newApproverAccountID]},
        isOptimisticAction: true,
        shouldShow: false,
        automatic: undefined,
    });
}

/**
 * Taken from the keys of the name table, so a well-typed connection has a label to look up below.
 */
type ConnectionID = keyof typeof CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export function buildOptimisticExportIntegrationAction(
    connectionName: ConnectionID,
    markedManually = false,
): ReportAction<'EXPORTINTEGRATION'> {
    const lastModified = DateUtils.getDBTime();
    const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName];
    // The message list is empty, so whatever displays this entry has to work from originalMessage.
    // It starts out as in progress, also when it was marked manually.
    return build(TYPE.EXPORTED_TO_INTEGRATION, [], {
        created: lastModified,
        originalMessage: {label, lastModified, markedManually, inProgress: true},
    });
}

export function buildOptimisticChangeFieldAction(
    newField: PolicyReportField,
    oldField: PolicyReportField | undefined,
): ReportAction<'CHANGEFIELD'> {
    const newValue = newField.value ?? '';
    // A field that was not filled in reports its default as the previous value: no value and the
    // default "Berlin" give "previously 'Berlin'". An empty string is a value of its own and does
    // not fall through to the default.
    const oldValue = oldField?.value ?? oldField?.defaultValue ?? '';
    // The pieces after the first begin with a space, so that they read as one text when joined.
    const message = [
        strong('You'),
        normal(` modified field '${newField.name}'.`),
        normal(` New value is '${newValue}'`),
        normal(` (previously '${oldValue}').`),
    ];
    return build(TYPE.CHANGE_FIELD, message, {
        originalMessage: {fieldName: newField.name, newType: newField.type, newValue, oldType: oldField?.type, oldValue},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}
