import type {Report} from '@src/types/lodex/Report';
import {ReportActionCompose} from './composer/ReportActionCompose';

/** Where something can be said, or why it can't. */
export function ReportFooter({report}: {report: Report}) {
    return <ReportActionCompose report={report} />;
}
