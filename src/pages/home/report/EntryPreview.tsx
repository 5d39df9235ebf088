import {use} from 'react';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {PreviewedEntryContext} from '@src/components/reports/PreviewedEntryContext';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {ReportActionItem} from './item';

/** One entry as its chat would show it, to look at only: its buttons would act on something that may not exist. */
export default function EntryPreview() {
    const entry = use(PreviewedEntryContext);
    const [report] = useLodex(entry && `${LODEXKEYS.DARUZUZION.REPORT}${entry.reportID}`);
    return (
        !!entry && (
            <FaultBoundary subject={entry.action}>
                <div inert>
                    <ReportActionItem action={entry.action} report={report} displayAsGroup={false} shouldDisplayContextMenu={false} />
                </div>
            </FaultBoundary>
        )
    );
}
