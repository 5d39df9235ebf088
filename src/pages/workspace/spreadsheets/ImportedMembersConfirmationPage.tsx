/*
 * Finishes an import of members in which some newcomers came without a role. The members wait in
 * the store, where the page before put them; this one counts those concerned, lets the user choose
 * one role for them and sends the whole list. Roles that the sheet gave to newcomers win over the
 * chosen one, and existing members are sent with none.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {useState} from 'react';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importPolicyMembers} from '@src/libs/actions/workspaces';
import {isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import type {ImportedMember} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';
import {getRoleRows} from '@src/components/workspaces/getRoleRows';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {ImportPane} from './ImportPane';

/** Asks what the people of a sheet will be who are new to the workspace and have no role in it. */
function ImportedMembersConfirmationPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // The status tells an empty list from one not yet loaded; only a loaded, empty list blocks the
    // pane.
    const [members = [], {status}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET_MEMBER_DATA);
    const [role, setRole] = useState<PolicyRole>(CONST.POLICY.ROLE.USER);
    // The sentence stays as it is when the reply makes members of them
    const [sentCount, setSentCount] = useState<number>();
    // Asks the policy as it is now, so the same person stops being new once the import has added
    // them.
    const isNew = ({email}: ImportedMember) => !isPolicyMember(policy, email);
    // Counts people and not rows. Two rows for one newcomer without a role, one newcomer with a
    // role and one existing member give 1, as the set holds each email once.
    const count = sentCount ?? new Set(members.filter((member) => isNew(member) && !member.role).map(({email}) => email)).size;
    // Drops whatever else the role rows carry and keeps the three fields a choice is given.
    const choices = getRoleRows(translate, role).map(({role: value, text, alternateText}) => ({value, text, alternateText}));
    return (
        <ImportPane
            testID="ImportedMembersConfirmationPage"
            title={translate('workspace.people.importMembers')}
            description={translate('spreadsheet.importMemberConfirmation', {count})}
            shouldBeBlocked={status === 'loaded' && members.length === 0}
            backButtonRoute={ROUTES.WORKSPACE_MEMBERS_IMPORTED.getRoute(policyID)}
            listRoute={ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)}
            importFunction={() => {
                // Must be taken before the import is sent, while the newcomers still count as new.
                setSentCount(count);
                importPolicyMembers(
                    policyID,
                    // The sentence above says that the others keep their roles
                    members.map((member) => ({...member, role: isNew(member) ? (member.role ?? role) : undefined})),
                    true,
                );
                // Always reports the import as sent, so the button spins until the answer is
                // there.
                return true;
            }}
        >
            <ChoiceInput label={translate('common.role')} choices={choices} value={role} onInputChange={setRole} />
        </ImportPane>
    );
}

export default withAccountGuard(ImportedMembersConfirmationPage);
