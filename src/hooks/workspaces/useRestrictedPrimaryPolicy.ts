import {useLodex} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {getEmailDomain} from '@src/libs/people/LoginUtils';

/** What the user's company allows with workspaces: whether new ones may be made, and whether one is prescribed. */
export function useRestrictedPrimaryPolicy() {
    const {email} = useCurrentUserPersonalDetails();
    const [groups] = useLodex(LODEXKEYS.MY_DOMAIN_SECURITY_GROUPS);
    const groupID = email ? groups?.[getEmailDomain(email)] : undefined;
    const [group] = useLodex(`${LODEXKEYS.DARUZUZION.SECURITY_GROUP}${groupID ?? CONST.DEFAULT_NUMBER_ID}`, {allowDynamicKey: true});
    const preferredPolicyID = group?.restrictedPrimaryPolicyID;
    return {
        preferredPolicyID,
        isRestrictedToPreferredPolicy: group?.enableRestrictedPrimaryPolicy === true && !!preferredPolicyID?.trim(),
        isRestrictedPolicyCreation: group?.enableRestrictedPolicyCreation === true,
    };
}
