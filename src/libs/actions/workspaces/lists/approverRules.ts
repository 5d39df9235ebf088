import CONST from '@src/constants/CONST';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';
import type {ApprovalRule, Policy} from '@src/types/lodex/workspaces/Policy';

type Field = 'category' | 'tag';

/** The rules after a category or tag got a new name. */
export function renameInRules<Rule extends Pick<ApprovalRule, 'applyWhen'>>(
    rules: readonly Rule[] = [],
    field: Field,
    oldName: string,
    newName: string,
): Rule[] {
    return rules.map((rule) => ({
        ...rule,
        applyWhen: rule.applyWhen.map((condition) =>
            condition.field === field && condition.value === oldName ? {...condition, value: newName} : condition,
        ),
    }));
}

/** Gives a category or tag its approver. Choosing the present one again takes it away. */
export function chooseApprover(policy: Policy | undefined, field: Field, value: string, login: string) {
    const rules = policy?.rules?.approvalRules ?? [];
    const present = getApproverRule(policy, field, value);
    const others = rules.filter((rule) => rule !== present);
    if (present?.approver === login) {
        return {approver: '', approvalRules: others};
    }
    const condition = {condition: CONST.POLICY.RULE_CONDITIONS.MATCHES, field, value};
    return {approver: login, approvalRules: [...others, {...(present ?? {applyWhen: [condition]}), approver: login}]};
}
