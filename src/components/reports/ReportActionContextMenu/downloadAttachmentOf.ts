/*
 * Finds the stored file of a report action and saves it, flagging the action as downloading
 * meanwhile. The download entry uses the same lookup to decide whether to appear, so what is
 * offered and what is saved follow one rule.
 */
import {setDownload} from '@src/libs/actions/interface/Download';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentSourceInfo} from '@src/libs/files/getAttachmentSourceInfo';
import {getAttachmentAddress, isLocalFileSource} from '@src/libs/files/FileUtils';
import {getReportActionHtml, isHiddenByModeration} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** The file that was sent with a message, once the service has it. */
export function findStoredAttachment(action: ReportAction | undefined) {
    if (!action || action.isOptimisticAction || isHiddenByModeration(action)) {
        return undefined;
    }
    const {sourceURL, originalFileName} = getAttachmentSourceInfo(getReportActionHtml(action));
    // A local source means there is no stored copy to fetch yet, so it counts as no attachment.
    return sourceURL && !isLocalFileSource(sourceURL) ? {source: sourceURL, name: originalFileName ?? ''} : undefined;
}

/** Saves the file of a message on this computer. */
export async function downloadAttachmentOf(action: ReportAction | undefined) {
    const file = findStoredAttachment(action);
    const address = getAttachmentAddress(file?.source, true);
    if (!action || !file || !address) {
        return;
    }
    // Set before the transfer and cleared in the finally block, so a failed download frees the
    // entry too, while the error still reaches the caller.
    void setDownload(action.reportActionID, true);
    try {
        await fileDownload(address, file.name);
    } finally {
        void setDownload(action.reportActionID, false);
    }
}
