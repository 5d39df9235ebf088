import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDeepCompareRef} from '@src/hooks/basics/useDeepCompareRef';
import {useLodex} from '@src/hooks/useLodex';
import {archivedReportsIdSetSelector} from '@src/libs/store/selectors/reports';

const NONE: ReadonlySet<string> = new Set();

/** The keys of the name-value pairs that mark their report as archived. */
export function useArchivedReportsIdSet(): ReadonlySet<string> {
    const [keys] = useLodex(LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS, {selector: archivedReportsIdSetSelector});
    return useDeepCompareRef(keys) ?? NONE;
}
