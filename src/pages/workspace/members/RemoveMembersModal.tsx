/*
 * Asks for confirmation before members are removed from a workspace, with a text that depends on
 * their roles. The first member found in each role is looked up, and the most pressing role
 * decides the prompt. A reimburser among them turns the question into a mere notice, whose only
 * button closes it without removing anybody.
 */
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import {resolveDisplayNameOrFallback, personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {isApprover, isPreferredExporter, isUserReimburserForPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/Policy';

interface RemoveMembersModalProps {
    policy: Policy | undefined;
    logins: readonly string[];
    isVisible: boolean;
    onConfirm: () => void;
    onCancel: () => void;
}

/**
 * Falls back to the login when no display name is found. The default covers a missing policy and
 * the first entry of an empty list.
 */
const nameOf = (login = '') => resolveDisplayNameOrFallback(personalDetailsForLogin(login)) || login;

/** Asks before members go, and says who takes over from them. */
export function RemoveMembersModal({policy, logins, isVisible, onConfirm, onCancel}: RemoveMembersModalProps) {
    const {translate} = useLocalize();
    const workspaceOwner = nameOf(policy?.owner);
    const reimburser = logins.find((login) => isUserReimburserForPolicy(policy, login));
    const approver = logins.find((login) => isApprover(policy, login));
    const exporter = logins.find((login) => isPreferredExporter(policy, login));

    // The order matters: if one member is the reimburser and another an approver, only the
    // reimburser is mentioned, since that role blocks the removal.
    const getPrompt = () => {
        if (reimburser) {
            return translate('workspace.people.removeMemberPromptReimburser', {memberName: nameOf(reimburser)});
        }
        if (approver) {
            return translate('workspace.people.removeMembersWarningPrompt', {memberName: nameOf(approver), ownerName: workspaceOwner});
        }
        if (exporter) {
            return translate('workspace.people.removeMemberPromptExporter', {memberName: nameOf(exporter), workspaceOwner});
        }
        return translate('workspace.people.removeMembersPrompt', {count: logins.length, memberName: nameOf(logins[0])});
    };
    // With a reimburser selected, confirming calls onCancel, so the whole selection stays,
    // including members without any role.
    return (
        <ConfirmModal
            danger={!reimburser}
            isVisible={isVisible}
            title={translate('workspace.people.removeMembersTitle', {count: logins.length})}
            prompt={getPrompt()}
            confirmText={translate(reimburser ? 'common.buttonConfirm' : 'common.remove')}
            cancelText={translate('common.cancel')}
            shouldShowCancelButton={!reimburser}
            onConfirm={reimburser ? onCancel : onConfirm}
            onCancel={onCancel}
        />
    );
}
