/*
 * Supplies the texts and the action for removing members, for one login or many. Callers ask for a
 * refusal first, then show the confirmation, and only then call remove, which checks neither of
 * them again. The policy decides who can't go and which warning is given.
 */
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {useLocalize} from '@src/hooks/useLocalize';
import {removeMembers} from '@src/libs/actions/workspaces';
import {personalDetailsForLogin, resolveDisplayNameOrFallback} from '@src/libs/people/PersonalDetailsUtils';
import {hasSay, isApprover, isPreferredExporter, isUserReimburserForPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/**
 * Falls back to the login when no display name can be resolved, so a prompt can still name the
 * person.
 */
const nameOf = (login = '') => resolveDisplayNameOrFallback(personalDetailsForLogin(login)) || login;

/** What is said before members go: who can't, and who takes over from the others. */
export function useMemberRemoval(policy: Policy | undefined) {
    const {translate} = useLocalize();
    const unlessRestricted = useUnlessRestricted();
    const getTitle = (logins: readonly string[]) => translate('workspace.people.removeMembersTitle', {count: logins.length});
    // One prompt is shown even if several warnings fit: approver, then exporter, then technical
    // contact, then the general question. If the first login is the exporter and the second an
    // approver, the text names the second and doesn't mention exporting.
    const getPrompt = (logins: readonly string[]) => {
        const workspaceOwner = nameOf(policy?.owner);
        // Finds the first match only; further approvers in the selection aren't named.
        const approver = logins.find((login) => isApprover(policy, login));
        const exporter = logins.find((login) => isPreferredExporter(policy, login));
        if (approver) {
            return translate('workspace.people.removeMembersWarningPrompt', {memberName: nameOf(approver), ownerName: workspaceOwner});
        }
        if (exporter) {
            return translate('workspace.people.removeMemberPromptExporter', {memberName: nameOf(exporter), workspaceOwner});
        }
        if (policy?.technicalContact && logins.includes(policy.technicalContact)) {
            return translate('workspace.people.removeMemberPromptTechContact', {
                memberName: nameOf(policy.technicalContact),
                workspaceOwner,
            });
        }
        // The first login supplies the name, and the count lets the translation choose between one
        // member and several.
        return translate('workspace.people.removeMembersPrompt', {count: logins.length, memberName: nameOf(logins[0])});
    };
    return {
        getTitle,
        remove: (policyID: string, logins: readonly string[]) => {
            const remove = () => removeMembers(policyID, logins);
            // Removing somebody who has a say in the policy goes through the restriction check;
            // other removals run directly. Both branches yield a function, and the final call runs
            // whichever was chosen.
            (logins.some((login) => hasSay(policy, login)) ? unlessRestricted(remove) : remove)();
        },
        // A single reimburser refuses the whole selection, not just that login. Undefined means
        // that the removal may go on to the confirmation.
        getRefusal: (logins: readonly string[]) => {
            const reimburser = logins.find((login) => isUserReimburserForPolicy(policy, login));
            return reimburser
                ? {
                      title: getTitle(logins),
                      prompt: translate('workspace.people.removeMemberPromptReimburser', {memberName: nameOf(reimburser)}),
                  }
                : undefined;
        },
        getConfirmation: (logins: readonly string[]) => ({
            title: getTitle(logins),
            prompt: getPrompt(logins),
            confirmText: translate('common.remove'),
            danger: true,
        }),
    };
}
