import {LoadingBar as Bar} from '@src/components/feedback/LoadingBar';
import {useLoadingBarVisibility} from '@src/hooks/reports/useLoadingBarVisibility';

/** Moves while the app or a report is being fetched. */
export function LoadingBar() {
    return <Bar shouldShow={useLoadingBarVisibility()} />;
}
