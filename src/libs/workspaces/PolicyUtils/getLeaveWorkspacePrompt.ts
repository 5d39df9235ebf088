/*
 * Picks the one translated text for somebody who is about to leave a workspace. The checks from
 * the members and roles modules run in turn, and the first that holds returns. Somebody with
 * several roles is therefore told about one of them only, so moving a check changes what they
 * read.
 */
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {isApprover, isPreferredExporter, isUserReimburserForPolicy} from './members';
import {isPolicyAdmin, isPolicyAuditor} from './roles';

/** What somebody loses by leaving a workspace, or who takes over; the most serious first. */
export function getLeaveWorkspacePrompt(policy: Policy | undefined, email: string, workspaceOwner: string): string {
    if (isUserReimburserForPolicy(policy, email)) {
        return translateLocal('common.leaveWorkspaceReimburser');
    }
    if (policy?.technicalContact === email) {
        return translateLocal('common.leaveWorkspaceConfirmationTechContact', {workspaceOwner});
    }
    if (isPreferredExporter(policy, email)) {
        return translateLocal('common.leaveWorkspaceConfirmationExporter', {workspaceOwner});
    }
    if (isApprover(policy, email)) {
        return translateLocal('common.leaveWorkspaceConfirmationApprover', {workspaceOwner});
    }
    // With an empty email the reimburser, exporter and approver checks answer false, but this one
    // and the auditor's fall back to the signed-in user's role.
    if (isPolicyAdmin(policy, email)) {
        return translateLocal('common.leaveWorkspaceConfirmationAdmin');
    }
    return translateLocal(
        isPolicyAuditor(policy, email) ? 'common.leaveWorkspaceConfirmationAuditor' : 'common.leaveWorkspaceConfirmation',
    );
}
