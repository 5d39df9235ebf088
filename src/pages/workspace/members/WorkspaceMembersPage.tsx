/*
 * Builds the table of a workspace's members and supplies what can be done with them. Rows are made
 * from the policy and the personal details, filtered for deleted members and given a note where a
 * secondary login was invited. The removal helpers and the role updates are wrapped as bulk
 * actions that receive the chosen rows. Opening a row leads to the member's details, and the main
 * button starts an invitation.
 */
import {icons} from '@src/assets/icons';
import {Badge} from '@src/components/controls/Badge';
import {Text} from '@src/components/controls/Text';
import {getMemberRows} from '@src/components/workspaces/getMemberRows';
import type {MemberRow} from '@src/components/workspaces/getMemberRows';
import {getMemberBadge} from '@src/components/workspaces/getMemberBadge';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import type {BulkAction} from '@src/components/workspaces/WorkspaceTable';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearMemberError, downloadMembersCSV, updateWorkspaceMembersRole} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getMemberLogins, isDeletedPolicyEmployee, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {openInvitation} from '../common/openInvitation';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {useListMenu} from '../entries/useListMenu';
import {useMemberRemoval} from './useMemberRemoval';

const {USER, ADMIN, AUDITOR} = CONST.POLICY.ROLE;
/**
 * Each entry becomes one bulk action. The const assertion keeps the labels as literal translation
 * keys and the roles as exact values.
 */
const ROLE_CHANGES = [
    {role: USER, label: 'workspace.people.makeMember', icon: icons.user},
    {role: ADMIN, label: 'workspace.people.makeAdmin', icon: icons['user-lock']},
    {role: AUDITOR, label: 'workspace.people.makeAuditor', icon: icons.eye},
] as const;
const ROLE_WIDTH = 80;

/**
 * The removal helpers and the role update work on logins, while the table hands over rows. The
 * order of the rows is kept, which the role update relies on.
 */
const loginsOf = (members: readonly MemberRow[]) => members.map(({login}) => login);

/** Everybody in a workspace. Its admins let people in and out here, and say who may do what. */
export default function WorkspaceMembersPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const removal = useMemberRemoval(policy);
    const {isOffline} = useNetwork();
    // Import is given as a route and download as an action; the hook turns both into the further
    // items of the table's menu.
    const moreItems = useListMenu({importRoute: ROUTES.WORKSPACE_MEMBERS_IMPORT.getRoute(policyID), download: downloadMembersCSV});
    // Both hooks return wrappers: they take an action and give back a function to call in its
    // place. The lock guards invitations, and the restriction guards changes of role.
    const unlessLocked = useUnlessLocked();
    const unlessRestricted = useUnlessRestricted();
    // The search text and the selection are left empty because the table does its own searching
    // and choosing. Deleted members are filtered with the network state in hand, since that
    // decides together with the entry whether a row still shows. A row without an entry in the
    // employee list is tested as an empty object.
    const members = consult(() => getMemberRows({policy, people, searchText: '', selectedLogins: [], localeCompare}))
        .filter(({login}) => !isDeletedPolicyEmployee(policy?.employeeList?.[login] ?? {}, isOffline))
        .map((row) => {
            const secondaryLogin = row.invitedSecondaryLogin;
            // Only rows with a secondary login are copied and given a new second line: the
            // formatted login, a dot and the invitation note. The table also searches this text,
            // so such a member can be found by the secondary login as it is formatted here.
            return secondaryLogin
                ? {
                      ...row,
                      alternateText: [
                          formatPhoneNumber(row.login),
                          translate('workspace.people.invitedBySecondaryLogin', {secondaryLogin: formatPhoneNumber(secondaryLogin)}),
                      ].join(' · '),
                  }
                : row;
        });
    // A set, so that each row below is checked without going through the whole list of logins
    // again.
    const memberLogins = new Set(getMemberLogins(policy));
    // Counts the rows that are also member logins, so it can be lower than the number of rows:
    // with five rows of which four are in the set, the description says four.
    const count = members.filter(({login}) => memberLogins.has(login)).length;

    // The callbacks receive the rows chosen at that moment. Removal comes first, followed by the
    // three role changes in the order of ROLE_CHANGES.
    const bulkActions: Array<BulkAction<MemberRow>> = [
        {
            icon: icons['user-minus'],
            // The title contains the number of chosen members, so the label changes with the
            // selection.
            getLabel: (chosen) => removal.getTitle(loginsOf(chosen)),
            getRefusal: (chosen) => removal.getRefusal(loginsOf(chosen)),
            getConfirmation: (chosen) => removal.getConfirmation(loginsOf(chosen)),
            run: (chosen) => removal.remove(policyID, loginsOf(chosen)),
        },
        ...ROLE_CHANGES.map(({role, label, icon}): BulkAction<MemberRow> => ({
            icon,
            // A missing role counts as USER. For such a member "make member" doesn't apply, while
            // "make admin" and "make auditor" do.
            appliesTo: (member) => (member.role ?? USER) !== role,
            // Depends on the policy and not on the chosen rows: role changes are offered in paid
            // group workspaces only.
            isOffered: () => isPaidGroupPolicy(policy),
            getLabel: () => translate(label),
            // The wrapper returns a function, so the call at the end is what runs it; without that
            // call nothing would happen. Logins and account IDs are both mapped from the same
            // chosen rows, so their positions match.
            run: (chosen) =>
                unlessRestricted(() =>
                    updateWorkspaceMembersRole(
                        policyID,
                        loginsOf(chosen),
                        chosen.map(({accountID}) => accountID),
                        role,
                    ),
                )(),
        })),
    ];
    return (
        <WorkspaceTable<MemberRow>
            testID="WorkspaceMembersPage"
            title={translate('workspace.common.members')}
            description={translate('workspace.people.workspaceMembersCount', {count})}
            rows={members}
            firstColumnTitle={translate('common.member')}
            columns={[
                {
                    title: translate('common.role'),
                    render: (member) => {
                        // The badge is worked out from the member and the owner's login. When
                        // there is none, the cell shows the name of the USER role as plain text.
                        const badge = getMemberBadge(member, policy?.owner);
                        return badge ? (
                            <Badge text={translate(badge)} />
                        ) : (
                            <Text style={styles.textSupporting}>{translate('workspace.common.roleName', {role: USER})}</Text>
                        );
                    },
                    width: ROLE_WIDTH,
                    isAtEnd: true,
                },
            ]}
            findLabel={translate('workspace.people.findMember')}
            getSearchTexts={({text, alternateText, login}) => [text, alternateText, login]}
            bulkActions={bulkActions}
            moreItems={moreItems}
            mainButton={{
                text: translate('workspace.invite.member'),
                onPress: unlessLocked(() => openInvitation(policyID)),
            }}
            onOpen={({accountID, isInteractive}) =>
                isInteractive && Navigation.navigate(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID))
            }
            onDismissError={({login}) => clearMemberError(policyID, login)}
        />
    );
}
