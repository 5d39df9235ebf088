/** The sentence that says how an expense was changed or moved, as plain text. */
import CONST from '@src/constants/CONST';
import {getReportName} from '@src/libs/reports/ReportUtils';
import {buildSentence, getStoredTags} from './sentence';
import type {SentenceParams} from './sentence';

export {getMovedReports} from './sentence';

export function getForReportActionTemp(params: SentenceParams): string {
    return buildSentence(params, (report) => getReportName(report));
}

interface Params extends Omit<SentenceParams, 'policyTags'> {
    policyID: string | undefined;
    /** Names the tag levels of an expense that is in no workspace yet. */
    policyForMovingExpensesID?: string;
}

export function getForReportAction({policyID, policyForMovingExpensesID, ...params}: Params): string {
    const policyTags = getStoredTags(policyID === CONST.POLICY.ID_FAKE ? (policyForMovingExpensesID ?? policyID) : policyID);
    return getForReportActionTemp({...params, policyTags});
}
