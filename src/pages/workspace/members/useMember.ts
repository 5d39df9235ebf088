/*
 * Turns the account ID in the route into a person, a login and a policy entry, added to everything
 * that useWorkspace returns.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

/** The member whom the address names. */
export function useMember() {
    const workspace = useWorkspace();
    const accountID = Number(workspace.params.accountID);
    // The selector narrows the list to one person; it depends on accountID, which is therefore
    // passed as a dependency.
    const [person] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (people) => people?.[accountID]}, [accountID]);
    // The employee list is keyed by login, not by account ID, so the person has to be found before
    // the member can be.
    const login = person?.login ?? '';
    return {...workspace, accountID, person, login, member: workspace.policy?.employeeList?.[login]};
}
