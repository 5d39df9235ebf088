/*
 * Builds two alert steps that carry ready-worded text pieces in `message` and no `messageKey`, so
 * getNextStepHtml hands them to parseMessage.
 */
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';

const ALERT = {type: 'alert', icon: CONST.NEXT_STEP.ICONS.HOURGLASS} as const;

export function buildOptimisticNextStepForPreventSelfApprovalsEnabled(): ReportNextStep {
    // Every second piece stood between the tags.
    const pieces = translateLocal('nextStep.selfApproval').split(/<\/?next-step-email>/);
    // A text that opens with the tag still yields an empty first piece, so tagged pieces keep odd
    // indexes.
    return {...ALERT, message: pieces.map((text, index) => (index % 2 ? {text, type: 'next-step-email'} : {text}))};
}

export function buildOptimisticNextStepForStrictPolicyRuleViolations(): ReportNextStep {
    return {...ALERT, message: [{text: translateLocal('nextStep.strictRules')}]};
}
