import {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {buildOptimisticNextStep} from '@src/libs/expenses/NextStepBuilder';
import type {NextStepParams} from '@src/libs/expenses/NextStepBuilder';
import {getReport, isExpenseReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {LodexData} from '@src/types/lodex/Request';

const {NEXT_STEP, REPORT} = LODEXKEYS.DARUZUZION;

/**
 * The three lists for a report's new next step, in both places where it is kept. Only expense reports have one, so the lists
 * of any other are empty. Join them after the update that sets a new report.
 *
 *     getNextStepUpdates({report: {...report, managerID}, predictedNextStatus: STATUS_NUM.SUBMITTED})
 */
export function getNextStepUpdates(params: NextStepParams): LodexData {
    if (!isExpenseReport(params.report)) {
        return {};
    }
    const {reportID} = params.report;
    const nextStep = buildOptimisticNextStep(params);
    const ofReport = optimisticMerge(`${REPORT}${reportID}`, {nextStep}, {pendingFields: ['nextStep']});
    if (!getReport(reportID)) {
        // Whether a new report stays when it is refused is for the lists that make it to say.
        ofReport.failureData = [mergeUpdate(`${REPORT}${reportID}`, {nextStep: null, pendingFields: {nextStep: null}})];
    }
    return joinUpdates(optimisticMerge(`${NEXT_STEP}${reportID}`, nextStep), ofReport);
}
