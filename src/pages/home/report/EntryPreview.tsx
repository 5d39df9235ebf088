import type {EntryPreviewProps} from '@src/components/reports/EntryPreviewContext';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {ReportActionItem} from './item';

/** One entry as its chat would show it, to look at only: its buttons would act on something that may not exist. */
export default function EntryPreview({reportID, action}: EntryPreviewProps) {
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    return (
        <div inert>
            <ReportActionItem action={action} report={report} displayAsGroup={false} shouldDisplayContextMenu={false} />
        </div>
    );
}
