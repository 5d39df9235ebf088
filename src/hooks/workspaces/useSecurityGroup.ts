/*
 * Finds the group in two steps: the domain of the user's email gives a group ID, and that gives
 * the record.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {getEmailDomain} from '@src/libs/people/LoginUtils';

/** What the user's company has laid down for its people. */
export function useSecurityGroup() {
    const {email} = useCurrentUserPersonalDetails();
    const [groups] = useLodex(LODEXKEYS.MY_DOMAIN_SECURITY_GROUPS);
    const groupID = email ? groups?.[getEmailDomain(email)] : undefined;
    // The key changes once the group ID is known; until then it ends in the default ID.
    const [group] = useLodex(`${LODEXKEYS.DARUZUZION.SECURITY_GROUP}${groupID ?? CONST.DEFAULT_NUMBER_ID}`, {allowDynamicKey: true});
    return group;
}
