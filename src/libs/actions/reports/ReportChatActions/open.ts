import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import type {ChangeOf} from '@lodex/records';
import type {LodexUpdate} from '@lodex/types';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getKeptFileKey, keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {buildOptimisticPersonalDetails, findNewAccounts, getAccountIDsOfLogins} from '@src/libs/people/PersonalDetailsUtils';
import {
    buildOptimisticCreatedReportAction,
    getCurrentUserEmail,
    getParentReportAction,
    getReport,
    isGroupChat,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, paginate} from '@src/libs/server/API';
import {resolveOpenReportDuplicationConflictAction} from '@src/libs/server/API/conflicts';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getContinuation} from './messages/continuedChats';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

export interface OpenReportOptions {
    /** The message on which a new thread is opened. */
    parentReportActionID?: string;
    /** The picture of a new group. */
    avatar?: File;
    /** What the set-up guide of a new account wrote into the chat, as JSON text. */
    guidedSetupData?: string;
}

/** Shows a chat that the service does not know yet, and what becomes of it. */
function createReport(newReport: Report, logins: readonly string[], parentReportActionID: string | undefined) {
    const {reportID, parentReportID} = newReport;
    const createdAction = buildOptimisticCreatedReportAction(getCurrentUserEmail(), newReport.lastVisibleActionCreated);
    const {reportActionID} = createdAction;
    const {newAccountIDs, newLogins} = findNewAccounts(logins, getAccountIDsOfLogins(logins));
    const childOfParent = (child: Pick<ChangeOf<ReportAction>, 'childReportID' | 'childType'>): LodexUpdate[] =>
        parentReportID && parentReportActionID ? [mergeUpdate(`${REPORT_ACTIONS}${parentReportID}`, {[parentReportActionID]: child})] : [];
    const updates: LodexData = {
        optimisticData: [
            setUpdate(`${REPORT}${reportID}`, {...newReport, pendingFields: {createChat: 'add', ...newReport.pendingFields}}),
            setUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: createdAction}),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: true}),
            ...childOfParent({childReportID: reportID, childType: newReport.type}),
        ],
        successData: [
            mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {createChat: null}, errorFields: {createChat: null}}),
            mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {pendingAction: null}}),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false}),
            ...(newReport.avatarUrl ? [setUpdate(getKeptFileKey(newReport.avatarUrl), null)] : []),
        ],
        failureData: [
            mergeUpdate(`${REPORT}${reportID}`, {
                pendingFields: {createChat: null},
                errorFields: {createChat: errorWithTranslationKey('report.genericCreateReportFailureMessage')},
            }),
            mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {pendingAction: null}}),
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false}),
            ...childOfParent({childReportID: null, childType: null}),
        ],
    };
    const people = newLogins.length > 0 ? buildOptimisticPersonalDetails(newLogins, newAccountIDs) : {};
    const group = isGroupChat(newReport) ? {chatType: newReport.chatType, reportName: newReport.reportName} : {};
    return {parameters: {createdReportActionID: reportActionID, ...group}, updates: joinUpdates(updates, people)};
}

/** Whether a chat or room exists here only, because its creation is still under way or was refused. */
export const isUnknownToService = (report: Report | undefined) =>
    [report?.pendingFields, report?.errorFields].some((fields) => !!fields?.createChat || !!fields?.addWorkspaceRoom);

/**
 * Loads a report with its newest entries, or those around `reportActionID`. With logins and a new record it also creates the report:
 *
 *     openReport(reportID)
 *     openReport(chat.reportID, '', [login], chat)
 *     openReport(thread.reportID, '', logins, thread, {parentReportActionID})
 */
export function openReport(
    reportID: string | undefined,
    reportActionID = '',
    participantLogins: readonly string[] = [],
    newReport?: Report,
    {parentReportActionID, avatar, guidedSetupData}: OpenReportOptions = {},
) {
    // From a chat that goes on in another one the screen is on its way there
    if (!reportID || getContinuation(reportID)) {
        return;
    }
    // The service never got what grew out of a refused entry. Its "not found" would take the page away on which to try again.
    const origin = getParentReportAction(getReport(reportID));
    if (!newReport && origin?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(origin.errors)) {
        return;
    }
    if (!newReport && isUnknownToService(getReport(reportID))) {
        return;
    }
    const metadataKey = `${REPORT_METADATA}${reportID}` as const;
    // As stored: a waiting write that has taken it away makes room for this one.
    const stored = Lodex.getStored(`${REPORT}${reportID}`);
    // Of what a dead link named only the ID is known, and that alone would show an empty chat until the answer comes
    const unnamed = stored?.type ? {} : {reportID: null};
    const loading: LodexData = {
        optimisticData: [
            mergeUpdate(metadataKey, {isLoadingInitialReportActions: true}),
            ...(stored?.errorFields?.notFound ? [mergeUpdate(`${REPORT}${reportID}`, {...unnamed, errorFields: {notFound: null}})] : []),
        ],
        successData: [mergeUpdate(metadataKey, {hasOnceLoadedReportActions: true, isLoadingInitialReportActions: false})],
        failureData: [mergeUpdate(metadataKey, {isLoadingInitialReportActions: false})],
    };
    const creation = newReport && createReport(newReport, participantLogins, parentReportActionID);
    if (avatar && newReport?.avatarUrl) {
        keepFile(newReport.avatarUrl, avatar);
    }
    const parameters = {
        reportID,
        reportActionID,
        emailList: participantLogins.join(','),
        parentReportActionID,
        avatar,
        guidedSetupData,
        ...creation?.parameters,
    };
    void paginate(
        CONST.API_REQUEST_TYPE.WRITE,
        WRITE_COMMANDS.OPEN_REPORT,
        parameters,
        joinUpdates(loading, creation?.updates ?? {}),
        {resourceID: reportID, cursorID: reportActionID || undefined},
        {checkAndFixConflictingRequest: (requests) => resolveOpenReportDuplicationConflictAction(requests, parameters)},
    );
}
