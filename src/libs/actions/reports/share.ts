import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addActions, addAttachmentWithComment, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {base64ToFile, readFileFromUri, splitExtensionFromFileName, withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject, FileValidationError} from '@src/libs/files/FileUtils';
import {keepFile} from '@src/libs/files/FileUtils/keptFiles';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {buildOptimisticChatReport, getChatByParticipants, getCurrentUserAccountID, getReport} from '@src/libs/reports/ReportUtils';
import type {SharedFile} from '@src/types/lodex/SharedFile';
import type {Timezone} from '@src/types/lodex/people/PersonalDetails';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';

/** A file or a text that was handed to the client from outside, on its way into a chat. */
import {isPlainObject} from 'es-toolkit';

const {SHARE_TEMP_FILE, SHARE_UNKNOWN_USER_DETAILS, VALIDATED_FILE_OBJECT} = LODEXKEYS;
const {REPORT_DRAFT} = LODEXKEYS.DARUZUZION;
const TYPES = CONST.SHARE_FILE_MIMETYPE;
const TYPES_BY_EXTENSION: Partial<Record<string, string>> = {...TYPES, JPG: TYPES.JPEG, TIF: TYPES.TIFF, HEIF: TYPES.HEIC};

/** The file can still be had when the page is loaded anew. */
function keep(file: FileObject): SharedFile {
    const {name, uri, type, size} = withObjectURL(file);
    keepFile(uri, file);
    return {name, uri, mimeType: type, size};
}

export function clearShareData(): Promise<void> {
    return Lodex.multiSet({[SHARE_TEMP_FILE]: null, [VALIDATED_FILE_OBJECT]: null, [SHARE_UNKNOWN_USER_DETAILS]: null});
}

export function addValidatedShareFile([file]: readonly FileObject[]) {
    void Lodex.set(VALIDATED_FILE_OBJECT, file ? keep(file) : null);
}

function saveUnknownUserDetails({accountID, login, text}: TransactionParticipant): Promise<void> {
    return Lodex.set(SHARE_UNKNOWN_USER_DETAILS, {accountID, login, text, selected: true});
}

/** Nothing when the file has died with the window that it was given to. */
export function readShareFile({uri, name = '', mimeType}: SharedFile): Promise<FileObject | undefined> {
    return new Promise((resolve) => (uri ? readFileFromUri(uri, name, resolve, () => resolve(undefined), mimeType) : resolve(undefined)));
}

/** Stores the text of a link, or the file that the desktop holds. Gives why there is nothing to share, if so. */
export async function receiveSharedItem(text: string | undefined): Promise<FileValidationError> {
    const errors = CONST.FILE_VALIDATION_ERRORS;
    const answer = text
        ? undefined
        : await getDesktopBridge()
              ?.invoke(DESKTOP_EVENTS.REQUEST_SHARED_FILE)
              .catch(() => undefined);
    if (!text && !isPlainObject(answer)) {
        const earlier = await Lodex.get(SHARE_TEMP_FILE);
        return earlier && (earlier.content || (await readShareFile(earlier))) ? '' : errors.FILE_CORRUPTED;
    }
    await clearShareData();
    const {name, base64, error} = isPlainObject(answer) ? answer : {};
    if (text) {
        await Lodex.set(SHARE_TEMP_FILE, {content: text, mimeType: TYPES.TEXT});
    } else if (typeof name === 'string' && typeof base64 === 'string') {
        const type = TYPES_BY_EXTENSION[splitExtensionFromFileName(name).fileExtension.toUpperCase()] ?? 'application/octet-stream';
        await Lodex.set(SHARE_TEMP_FILE, keep(base64ToFile(`data:${type};base64,${base64}`, name)));
    } else {
        return Object.values(errors).find((known) => known === error) ?? errors.FILE_CORRUPTED;
    }
    return '';
}

/** The chat with whom the user has picked. One that does not exist yet is a draft until something is sent. */
export async function pickShareChat(option: TransactionParticipant): Promise<string> {
    const {reportID, accountID = CONST.DEFAULT_NUMBER_ID} = option;
    const participantList = [accountID, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID];
    const existing = getReport(reportID) ?? getChatByParticipants(participantList);
    if (existing) {
        await Lodex.set(SHARE_UNKNOWN_USER_DETAILS, null);
        return existing.reportID;
    }
    const chat = buildOptimisticChatReport({participantList});
    await Promise.all([saveUnknownUserDetails(option), Lodex.set(`${REPORT_DRAFT}${chat.reportID}`, chat)]);
    return chat.reportID;
}

/** Posts the shared item with the user's words. False when its file can't be read. */
export async function sendSharedItem(
    reportID: string,
    item: SharedFile,
    message: string,
    timezone: Timezone = CONST.DEFAULT_TIME_ZONE,
): Promise<boolean> {
    const file = item.uri ? await readShareFile(item) : undefined;
    if (item.uri && !file) {
        return false;
    }
    if (!getReport(reportID)) {
        openReport(reportID, '', [Lodex.getCached(SHARE_UNKNOWN_USER_DETAILS)?.login ?? ''], Lodex.getCached(`${REPORT_DRAFT}${reportID}`));
        await Lodex.set(`${REPORT_DRAFT}${reportID}`, null);
    }
    await (file
        ? addAttachmentWithComment(reportID, reportID, withObjectURL(file), message, timezone)
        : addActions(reportID, reportID, timezone, message));
    return true;
}
