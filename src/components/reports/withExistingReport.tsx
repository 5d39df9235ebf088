import type {ComponentType} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isArchivedReport, isSelfDM} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {withReportOrNotFound} from './withReportOrNotFound';

export interface ReportPageProps {
    report: Report;
    /** The workspace that the report belongs to. */
    policy: Policy | undefined;
    isArchived: boolean;
    /** Where the pages about the report were opened from. */
    backTo?: string;
    /** Of the person whom the page is about, if it is about one. */
    accountID: number;
}

interface ReportRoute {
    params?: {reportID?: string; accountID?: string; backTo?: string};
}

/** A page about a report that is there: `export default withExistingReport(RoomNamePage)`. */
export function withExistingReport(Page: ComponentType<ReportPageProps>) {
    return withReportOrNotFound()<{route: ReportRoute}>(function ExistingReport({report, policy, route}) {
        const {reportID = '', accountID, backTo} = route.params ?? {};
        const [isArchived = false] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {selector: isArchivedReport});
        return report && <Page {...{report, policy, isArchived, backTo}} accountID={Number(accountID)} />;
    });
}

/** The same for pages that make sense only with other people, and so not for the chat with oneself. */
export function withSharedReport(Page: ComponentType<ReportPageProps>) {
    return withExistingReport((props) => (isSelfDM(props.report) ? <NotFoundPage /> : <Page {...props} />));
}
