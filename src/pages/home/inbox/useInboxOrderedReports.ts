import {useDeferredValue, useEffect, useState} from 'react';
import {ignoreReads} from '@commonkit/Sources';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCentralReportID} from '@src/hooks/reports/useCurrentReportID';
import {useLocalize} from '@src/hooks/useLocalize';
import {InboxOrder} from './InboxOrder';

/** The chats of the inbox in the order in which they are listed, and the one that is open. */
export function useInboxOrderedReports() {
    const {localeCompare} = useLocalize();
    const currentReportID = useCentralReportID();
    const [priorityMode = CONST.PRIORITY_MODE.DEFAULT] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    const [betas] = useLodex(LODEXKEYS.BETAS);

    const [order] = useState(() => new InboxOrder());
    const [changes, setChanges] = useState(0);
    useEffect(() => order.follow(() => setChanges((count) => count + 1)), [order]);
    // A chat and its messages show first; the inbox of thousands of chats follows a moment later.
    const view = {
        currentReportID: useDeferredValue(currentReportID),
        priorityMode,
        betas,
        localeCompare,
        changes: useDeferredValue(changes),
    };
    return {orderedReportIDs: ignoreReads(() => order.update(view)), currentReportID};
}
