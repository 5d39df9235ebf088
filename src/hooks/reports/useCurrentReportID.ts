import SCREENS from '@src/constants/SCREENS';
import {findTopmostReportRoute, getParam, listScreens} from '@src/libs/Navigation/helpers/state';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';

/** The ID of the report that is open, also while settings lie over it; empty when there is none. */
export function useCurrentReportID(): string {
    return useRootNavigationState((state) => getParam(findTopmostReportRoute(state), 'reportID') ?? '');
}

/** The report beside the inbox, whatever the pane on the right shows over it. */
export function useCentralReportID(): string {
    return useRootNavigationState(
        (state) =>
            getParam(
                listScreens(state).find(({name}) => name === SCREENS.REPORT),
                'reportID',
            ) ?? '',
    );
}
