import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {parseReportRouteParams} from '@src/libs/reports/ReportUtils/links';
import {findTopmostReportRoute, getParam} from '@src/libs/Navigation/helpers/state';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';

/** The ID of the report that is open, also while settings lie over it; empty when there is none. */
export function useCurrentReportID(): string {
    return useRootNavigationState((state) => getParam(findTopmostReportRoute(state), 'reportID') ?? '');
}

/** The report that the last visited address names, which is known before the navigation has opened it. */
export function useCurrentReportIDFromPath(): string | undefined {
    const [reportID] = useLodex(LODEXKEYS.LAST_VISITED_PATH, {selector: (path) => parseReportRouteParams(path ?? '').reportID});
    return reportID || undefined;
}
