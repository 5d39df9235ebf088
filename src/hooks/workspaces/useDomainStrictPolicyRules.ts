import {useSecurityGroup} from './useSecurityGroup';

/** Whether the user's company forbids submitting reports that break a rule. */
export function useDomainStrictPolicyRules() {
    return {areStrictPolicyRulesEnabled: useSecurityGroup()?.enableStrictPolicyRules === true};
}
