import type {FullReportContext} from '@src/libs/reports/PrimaryReportActionUtils';
import {
    isAllowedToSubmitDraftExpenseReport,
    isOpenExpenseReport,
    isReportOwner,
    isStoppedByStrictRules,
} from '@src/libs/reports/ReportUtils';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';
import {buildOptimisticNextStepForPreventSelfApprovalsEnabled, buildOptimisticNextStepForStrictPolicyRuleViolations} from './fixedSteps';

/** Tells the owner of a draft why it has no submit button, in place of the step that asks them to submit. */
export function getSubmitObstacle(
    {report, policy, transactions, violations}: FullReportContext,
    areRulesStrict: boolean,
): ReportNextStep | undefined {
    if (!isOpenExpenseReport(report) || !isReportOwner(report) || transactions.length === 0) {
        return undefined;
    }
    if (!isAllowedToSubmitDraftExpenseReport(report, policy)) {
        return buildOptimisticNextStepForPreventSelfApprovalsEnabled();
    }
    return isStoppedByStrictRules(report, policy, transactions, violations, areRulesStrict)
        ? buildOptimisticNextStepForStrictPolicyRuleViolations()
        : undefined;
}
