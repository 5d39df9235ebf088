/*
 * Loads the report named in the route and passes it to the shared record pane, with the status
 * rows and the list of entries beside it.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {setDebugData} from '@src/libs/actions/diagnostics/Debug';
import {DebugRecordPane} from './DebugRecordPane';
import {DebugReportActions} from './DebugReportActions';
import {DebugReportStatus} from './DebugReportStatus';
import {MissingRecord} from './MissingRecord';
import {useParam} from './useParam';

/** The record of a report, why the inbox shows it as it does, and its entries. */
export default function DebugReportPage() {
    const reportID = useParam('reportID');
    const key = `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` as const;
    // An empty ID subscribes to nothing, and MissingRecord then gets the status to go by.
    const [report, {status}] = useLodex(reportID ? key : undefined);
    if (!report) {
        return <MissingRecord status={status} />;
    }
    // A report has a key of its own, so saving can replace the value outright, which also drops
    // fields that were removed. Deleting writes null under the same key, after which the check
    // above finds no report.
    return (
        <DebugRecordPane
            testID="DebugReportPage"
            formType={CONST.DEBUG.FORMS.REPORT}
            recordID={reportID}
            data={report}
            onSave={(changed) => setDebugData(key, changed)}
            onDelete={() => setDebugData(key, null)}
            thirdTab={{name: CONST.DEBUG.REPORT_ACTIONS, title: 'debug.reportActions', content: <DebugReportActions reportID={reportID} />}}
        >
            <DebugReportStatus report={report} />
        </DebugRecordPane>
    );
}
