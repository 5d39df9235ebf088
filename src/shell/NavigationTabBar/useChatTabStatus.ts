import {useLodex} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportAttributesDerivedValue} from '@src/types/lodex/Derived';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/** The report that gives the inbox its dot: one in error before one that waits for the user. */
export function getChatTabReport(attributes: ReportAttributesDerivedValue | undefined) {
    const reports = Object.entries(attributes?.reports ?? {});
    const found =
        reports.find(([, report]) => report.brickRoadStatus === ERROR) ?? reports.findLast(([, report]) => report.brickRoadStatus === INFO);
    return found && {reportID: found[0], status: found[1].brickRoadStatus};
}

export function useChatTabStatus() {
    const [status] = useLodex(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES, {selector: (attributes) => getChatTabReport(attributes)?.status});
    return status;
}
