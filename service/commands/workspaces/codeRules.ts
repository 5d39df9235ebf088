/*
 * Keeps the rules that are about one category or one tag in step with it: they follow a new name,
 * go with a removed one, and get or lose an approver. A rule is found by the field and value in
 * its conditions, since it has no other link to the category or tag. Renaming and dropping go
 * through changeRules, which rewrites every kind of rule, while setApprover writes approval rules
 * alone and then logs what has become of them.
 */
import type {ApprovalRule} from '@src/types/lodex/workspaces/Policy';
import {nameOf} from '../../books';
import {newID} from '../../chats/chats';
import {memberLogin} from './values';
import {checkFullAccess, type Workspace} from './workspace';

/** The rules that give a category or a tag its own approver or tax. */

type Field = 'category' | 'tag';
type Rule = Pick<ApprovalRule, 'applyWhen'>;

/**
 * One fitting condition is enough, whatever others the rule has. The field counts too, so a tag
 * and a category of the same name stay apart.
 */
export const isAbout = ({applyWhen}: Rule, field: Field, value: string) =>
    applyWhen.some((when) => when.field === field && when.value === value);

export const newRule = (field: Field, value: string) => ({id: newID(), applyWhen: [{condition: 'matches', field, value}]});

/**
 * A workspace without rules gets no update at all.
 */
function changeRules({policy, update}: Workspace, change: (rules: Rule[]) => Rule[]) {
    if (policy.rules) {
        update({rules: Object.fromEntries(Object.entries(policy.rules).map(([kind, rules]) => [kind, change(rules)]))});
    }
}

export function renameInRules(workspace: Workspace, field: Field, oldName: string, newName: string) {
    changeRules(workspace, (rules) =>
        rules.map((rule) => ({
            ...rule,
            applyWhen: rule.applyWhen.map((when) => (when.field === field && when.value === oldName ? {...when, value: newName} : when)),
        })),
    );
}

/** No approver goes with the name that a rule is about, unless the sender could choose another too. */
export function checkApproversOf(workspace: Workspace, field: Field, names: readonly string[]) {
    if (workspace.policy.rules?.approvalRules?.some((rule) => names.some((name) => isAbout(rule, field, name)))) {
        checkFullAccess(workspace);
    }
}

export function dropRules(workspace: Workspace, field: Field, names: readonly string[]) {
    // Checked before anything is dropped, while the rules can still tell whether an approver is
    // concerned.
    checkApproversOf(workspace, field, names);
    changeRules(workspace, (rules) => rules.filter((rule) => !names.some((name) => isAbout(rule, field, name))));
}

/** Without an approver the rule ends. */
export function setApprover(workspace: Workspace<'approver'>, field: Field, name: string) {
    checkFullAccess(workspace);
    const {service, policy, text, update, log} = workspace;
    const approver = ['', 'null'].includes(text('approver')) ? undefined : memberLogin(policy, text('approver'));
    const rules = policy.rules?.approvalRules ?? [];
    const old = rules.find((rule) => isAbout(rule, field, name));
    const others = rules.filter((rule) => rule !== old);
    // A changed rule keeps its ID and conditions but moves to the end of the list.
    update({rules: {approvalRules: approver ? [...others, {...(old ?? newRule(field, name)), approver}] : others}});

    // Without an old rule and without an approver there is nothing to tell, so none of the
    // branches below logs.
    const called = (login: string) => nameOf(service.world, service.accounts.find(login));
    if (old && approver) {
        const people = {
            oldApproverEmail: old.approver,
            oldApproverName: called(old.approver),
            newApproverEmail: approver,
            newApproverName: called(approver),
        };
        log('UPDATE_APPROVER_RULE', `changed the approver for the ${field} "${name}" to ${approver}`, {field, name, ...people});
    } else if (approver) {
        log('ADD_APPROVER_RULE', `added ${approver} as an approver for the ${field} "${name}"`);
    } else if (old) {
        log('DELETE_APPROVER_RULE', `removed ${old.approver} as an approver for the ${field} "${name}"`);
    }
}
