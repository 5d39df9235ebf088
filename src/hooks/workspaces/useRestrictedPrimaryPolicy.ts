import {useSecurityGroup} from './useSecurityGroup';

/** What the user's company allows with workspaces: whether new ones may be made, and whether one is prescribed. */
export function useRestrictedPrimaryPolicy() {
    const group = useSecurityGroup();
    const preferredPolicyID = group?.restrictedPrimaryPolicyID;
    return {
        preferredPolicyID,
        isRestrictedToPreferredPolicy: group?.enableRestrictedPrimaryPolicy === true && !!preferredPolicyID?.trim(),
        isRestrictedPolicyCreation: group?.enableRestrictedPolicyCreation === true,
    };
}
