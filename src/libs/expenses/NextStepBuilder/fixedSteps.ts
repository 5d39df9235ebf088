import CONST from '@src/constants/CONST';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';

const ALERT = {type: 'alert', icon: CONST.NEXT_STEP.ICONS.HOURGLASS} as const;

export function buildOptimisticNextStepForPreventSelfApprovalsEnabled(): ReportNextStep {
    return {
        ...ALERT,
        message: [
            {text: "Oops! Looks like you're submitting to "},
            {text: 'yourself', type: 'next-step-email'},
            {text: '. Approving your own reports is '},
            {text: 'forbidden', type: 'next-step-email'},
            {
                text: ' by your workspace. Please submit this report to someone else or contact your admin to change the person you submit to.',
            },
        ],
    };
}

export function buildOptimisticNextStepForStrictPolicyRuleViolations(): ReportNextStep {
    return {
        ...ALERT,
        message: [{text: 'Waiting for you to fix the issues. Your admins have restricted submission of expenses with violations.'}],
    };
}
