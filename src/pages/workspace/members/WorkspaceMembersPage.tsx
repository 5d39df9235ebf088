import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MenuButton} from '@src/components/controls/MenuButton';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import {TableListItem} from '@src/components/lists/SelectionListWithSections';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFilteredSelection} from '@src/hooks/lists/useFilteredSelection';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearMemberError, removeMembers, updateWorkspaceMembersRole} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import type {PolicyEmployee} from '@src/types/lodex/PolicyEmployee';
import {useWorkspace} from '../common/useWorkspace';
import {TableBar} from '../common/TableBar';
import {WorkspacePage} from '../common/WorkspacePage';
import {getMemberRows} from './getMemberRows';
import type {MemberRow} from './getMemberRows';
import {MemberRightIcon} from './MemberRightIcon';
import {RemoveMembersModal} from './RemoveMembersModal';

const ADMIN_ONLY = ['admin'] as const;
const {USER, ADMIN, AUDITOR} = CONST.POLICY.ROLE;
const ROLE_CHANGES = [
    {role: USER, label: 'workspace.people.makeMember', icon: icons.user},
    {role: ADMIN, label: 'workspace.people.makeAdmin', icon: icons['user-lock']},
    {role: AUDITOR, label: 'workspace.people.makeAuditor', icon: icons.eye},
] as const;

const isStaying = (employee: PolicyEmployee | undefined) =>
    !!employee && employee.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

/** Everybody in a workspace. Its admins let people in and out here, and say who may do what. */
export default function WorkspaceMembersPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [searchText, setSearchText] = useState('');
    const [selectedLogins, setSelectedLogins] = useFilteredSelection(policy?.employeeList, isStaying);
    const [isRemoving, setIsRemoving] = useState(false);

    const options = {policy, people, selectedLogins, localeCompare};
    const members = getMemberRows({...options, searchText: ''});
    const hasSearch = members.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    const rows = hasSearch && searchText ? getMemberRows({...options, searchText}) : members;
    const selectable = rows.filter(({isDisabled, isDisabledCheckbox}) => !isDisabled && !isDisabledCheckbox);
    const selected = members.filter(({isSelected}) => isSelected);

    const toggle = ({login}: MemberRow) =>
        setSelectedLogins(selectedLogins.includes(login) ? selectedLogins.filter((other) => other !== login) : [...selectedLogins, login]);
    const toggleAll = () => setSelectedLogins(selectable.every(({isSelected}) => isSelected) ? [] : selectable.map(({login}) => login));

    const menuItems: PopoverMenuItem[] = [
        {
            text: translate('workspace.people.removeMembersTitle', {count: selected.length}),
            icon: icons['user-minus'],
            shouldCallAfterModalHide: true,
            onSelected: () => setIsRemoving(true),
        },
        ...ROLE_CHANGES.flatMap(({role, label, icon}) => {
            const changed = selected.filter((member) => (member.role ?? USER) !== role);
            return isPaidGroupPolicy(policy) && changed.length > 0
                ? [
                      {
                          text: translate(label),
                          icon,
                          onSelected: () => {
                              updateWorkspaceMembersRole(
                                  policyID,
                                  changed.map(({login}) => login),
                                  changed.map(({accountID}) => accountID),
                                  role,
                              );
                              setSelectedLogins([]);
                          },
                      },
                  ]
                : [];
        }),
    ];
    return (
        <WorkspacePage
            testID="WorkspaceMembersPage"
            title={translate('workspace.common.members')}
            accessVariants={ADMIN_ONLY}
            headerContent={
                selected.length > 0 ? (
                    <MenuButton success text={translate('workspace.common.selected', {count: selected.length})} menuItems={menuItems} />
                ) : (
                    <Button
                        success
                        icon={icons.plus}
                        text={translate('workspace.invite.member')}
                        onPress={() =>
                            Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policyID, Navigation.getActiveRouteWithoutParams()))
                        }
                    />
                )
            }
        >
            <TableBar
                subtitle={translate('workspace.people.workspaceMembersCount', {
                    count: Object.values(policy?.employeeList ?? {}).filter(isStaying).length,
                })}
                findLabel={translate('workspace.people.findMember')}
                searchText={searchText}
                onSearch={setSearchText}
                hasSearch={hasSearch}
            />
            <SelectionList<MemberRow>
                data={rows}
                ListItem={selectable.length > 0 || selected.length > 0 ? TableListItem : ChoiceListItem}
                wrapperStyle={{minHeight: variables.optionRowHeight}}
                canSelectMultiple={selectable.length > 0}
                onSelectAll={selectable.length > 0 ? toggleAll : undefined}
                onCheckboxPress={toggle}
                onSelectRow={({accountID}) => Navigation.navigate(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID))}
                onDismissError={({login}) => clearMemberError(policyID, login)}
                listEmptyContent={<Text style={[styles.textSupporting, styles.ph5, styles.pv4]}>{translate('common.noResultsFound')}</Text>}
                rightHandSideComponent={({role, login}) => <MemberRightIcon role={role} owner={policy?.owner} login={login} />}
                addBottomSafeAreaPadding
            />
            <RemoveMembersModal
                policy={policy}
                logins={selectedLogins}
                isVisible={isRemoving}
                onCancel={() => setIsRemoving(false)}
                onConfirm={() => {
                    setIsRemoving(false);
                    setSelectedLogins([]);
                    removeMembers(policyID, selectedLogins);
                }}
            />
        </WorkspacePage>
    );
}
