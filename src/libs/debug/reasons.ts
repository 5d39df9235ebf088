/*
 * Turns the reason that ReportUtils finds for listing a report into the key of a text. Without a
 * report it asks for none and returns undefined.
 */
import CONST from '@src/constants/CONST';
import {reasonForReportToBeInOptionList} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

const {HAS_ADD_WORKSPACE_ROOM_ERRORS, HAS_IOU_VIOLATIONS, DEFAULT} = CONST.REPORT_IN_LHN_REASONS;

interface RowOptions {
    report: Report | undefined;
    chatReport: Report | undefined;
    doesReportHaveViolations: boolean;
    hasRBR?: boolean;
    isReportArchived: boolean;
    isInFocusMode?: boolean;
    betas: readonly string[] | undefined;
    draftComment: string | undefined;
}

/** The key of the text that says why the inbox lists a report. */
export function getReasonForShowingRowInLHN({hasRBR = false, isInFocusMode = false, ...options}: RowOptions) {
    if (!options.report) {
        return undefined;
    }
    const reason = reasonForReportToBeInOptionList({
        ...options,
        isInFocusMode,
        currentReportId: '-1',
        excludeEmptyChats: true,
        includeSelfDM: true,
    });
    // hasRBR outranks the reason found, so a pinned report is then explained by 'hasRBR'. The two
    // excepted reasons are kept because they are more specific.
    if (hasRBR && reason !== HAS_ADD_WORKSPACE_ROOM_ERRORS && reason !== HAS_IOU_VIOLATIONS) {
        return 'debug.reasonVisibleInLHN.hasRBR';
    }
    // No reason at all and the default one share the key 'isFocused'.
    return `debug.reasonVisibleInLHN.${!reason || reason === DEFAULT ? 'isFocused' : reason}` as const;
}
