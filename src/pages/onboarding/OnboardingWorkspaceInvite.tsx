/*
 * Invites people to the workspace made in the step before and then ends the setup. Inviting and
 * skipping share one path: a skip is an invitation with an empty record. The workspace is looked
 * up when the user acts, and its IDs go both to the invitation and to finish.
 */
import {InviteList} from '@src/components/people/InviteList';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setOnboardingErrorMessage, getOnboardingWorkspace} from '@src/libs/actions/onboarding';
import {addMembersToWorkspace} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {OnboardingStep} from './parts/OnboardingStep';
import {useOnboarding} from './parts/useOnboarding';

/** Who else is to be in the first workspace. */
export default function OnboardingWorkspaceInvite() {
    const {translate} = useLocalize();
    const {person, email, finish} = useOnboarding();
    const goBack = () => Navigation.goBack(ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.route);

    const invite = (invitees: Record<string, number>) => {
        const workspace = getOnboardingWorkspace();
        // Without a workspace there is nothing to invite to, so the error is stored for display
        // and the user returns to the form that creates one.
        if (!workspace) {
            setOnboardingErrorMessage('common.genericErrorMessage');
            goBack();
            return;
        }
        // finish is given a function here, where other steps pass a plain object. The invitation
        // is thereby part of finishing, and it is issued before the details of the setup are
        // returned.
        finish(async () => {
            addMembersToWorkspace(invitees, '', workspace.policyID, [person.accountID], CONST.POLICY.ROLE.USER);
            return {
                engagementChoice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE,
                onboardingPolicyID: workspace.policyID,
                adminsChatReportID: workspace.adminsChatReportID,
                isInvitedAccountant: Object.keys(invitees).length > 0,
            };
        });
    };

    return (
        <OnboardingStep
            isList
            progress={90}
            title={translate('onboarding.inviteMembers.title')}
            subtitle={translate('onboarding.inviteMembers.subtitle')}
            onBack={goBack}
            onSkip={() => invite({})}
        >
            <InviteList memberLogins={[email]} confirmButtonText={translate('common.invite')} onConfirm={invite} />
        </OnboardingStep>
    );
}
