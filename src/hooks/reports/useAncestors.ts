import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getAncestors} from '@src/libs/reports/ReportUtils';
import type {Ancestor} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT} = LODEXKEYS.DARUZUZION;

/** The messages that a thread grew out of, the outermost first. */
export function useAncestors(
    report: Report | undefined,
    shouldStop?: (parentAction: ReportAction, isFirst: boolean) => boolean,
): Ancestor[] {
    // Most reports have no parent, and need not wake for every change elsewhere.
    const isThread = !!report?.parentReportActionID;
    const [reports] = useLodex(isThread ? REPORT : undefined);
    const [drafts] = useLodex(isThread ? REPORT_DRAFT : undefined);
    const [actions] = useLodex(isThread ? REPORT_ACTIONS : undefined);
    return getAncestors(report, reports, drafts, actions, shouldStop);
}
