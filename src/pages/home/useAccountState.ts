import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';

/** Whether the account is on its way, has been loaded at some time, or was refused: then nobody knows what it holds. */
export function useAccountState(): 'loading' | 'loaded' | 'refused' {
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const [lastLoadTime] = useLodex(LODEXKEYS.LAST_FULL_RECONNECT_TIME);
    if (isLoadingApp || (isLoadingReportData && !lastLoadTime)) {
        return 'loading';
    }
    return lastLoadTime ? 'loaded' : 'refused';
}
