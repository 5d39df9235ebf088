import {findTopmostReportRoute, getParam} from '@src/libs/Navigation/helpers/state';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';

/** The ID of the report that is open, also while settings lie over it; empty when there is none. */
export function useCurrentReportID(): string {
    return useRootNavigationState((state) => getParam(findTopmostReportRoute(state), 'reportID') ?? '');
}
