import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportAttributesDerivedValue} from '@src/types/lodex/Derived';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/** The report that gives the inbox its dot: one in error before one that waits for the user. */
export function getChatTabReport(attributes: ReportAttributesDerivedValue | undefined) {
    const reports = attributes?.reports ?? {};
    let waiting: string | undefined;
    // Runs after each change of any report
    for (const reportID of Object.keys(reports)) {
        const status = reports[reportID]?.brickRoadStatus;
        if (status === ERROR) {
            return {reportID, status};
        }
        if (status === INFO) {
            waiting = reportID;
        }
    }
    return waiting === undefined ? undefined : {reportID: waiting, status: INFO};
}

export function useChatTabStatus() {
    const [status] = useLodex(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES, {selector: (attributes) => getChatTabReport(attributes)?.status});
    return status;
}
