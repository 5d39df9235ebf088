/*
 * Shows a member's role, custom fields, profile link and cards, with the actions that suit the
 * viewer. The data comes from useMember, and the rules and texts for removal come from
 * useMemberRemoval. Two flags steer the page: whether the member is the owner, and whether the
 * viewer may change the member. Removal runs in a fixed order: refusal, confirmation, the removal
 * itself, then the way back to the members list.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {SettingRow} from '@src/components/lists/SettingRow';
import {Avatar} from '@src/components/media/Avatar';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearMemberError} from '@src/libs/actions/workspaces';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getCurrentUserEmail, getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import {canTakeOver, startOwnerChange} from '../ownerChange/ownerChange';
import {MemberCards} from './MemberCards';
import {useMember} from './useMember';
import {useMemberRemoval} from './useMemberRemoval';

/**
 * The names serve as keys of the member, of its pending fields and of the translations, and as the
 * route parameter. The const assertion keeps them literal types, so a misspelt name fails type
 * checking.
 */
const CUSTOM_FIELDS = ['customField1', 'customField2'] as const;

/** One member of a workspace: the role, what accounting needs to know, the profile and the way out. */
export default function WorkspaceMemberDetailsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, accountID, person, login, member} = useMember();
    const {ask, tell} = useConfirmModal();
    // Remembers that the removal was started here. The member can vanish from the policy while the
    // page is still closing, and without this flag the pane would be blocked at that moment.
    const [isRemoved, setIsRemoved] = useState(false);
    const removal = useMemberRemoval(policy);
    // Calls to the formatting and reading helpers go through consult during rendering, here and
    // below.
    const shownLogin = consult(() => formatPhoneNumber(login));
    // The operator is ||, so an empty display name falls back to the formatted login just as a
    // missing one does. In that case name equals shownLogin, and the separate login line under the
    // heading is left out.
    const name = consult(() => readDisplayName(person?.displayName)) || shownLogin;
    // Ownership is compared by login, since the policy stores its owner that way. The role row
    // then says "owner" whatever role the member's entry holds.
    const isOwner = login === policy?.owner;
    // Neither the owner nor the viewer can be changed here. If the viewer's account is 7, the page
    // of account 7 has no remove item and its role row can't be pressed; the page of account 9 has
    // both, unless 9 is the owner.
    const canChange = !isOwner && accountID !== consult(getCurrentUserAccountID);
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID));
    // Takes a single login but wraps it in an array, because the removal helpers are shared with
    // the bulk action of the members list.
    const remove = async () => {
        // The refusal comes before the question, so nobody is asked to confirm a removal that
        // would then be turned down.
        const refusal = removal.getRefusal([login]);
        if (refusal) {
            // A refusal is only shown. The method ends here, and the page stays open with nothing
            // changed.
            tell(refusal);
        } else if (await ask(removal.getConfirmation([login]))) {
            // Set before the removal, so the flag is already raised when the member's entry
            // changes. If the question is answered with no, none of these three steps runs.
            setIsRemoved(true);
            removal.remove(policyID, [login]);
            goBack();
        }
    };
    return (
        <WorkspacePane
            testID="WorkspaceMemberDetailsPage"
            title={translate('common.member')}
            shouldBeBlocked={!member && !isRemoved}
            onBackButtonPress={goBack}
        >
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <View style={[styles.alignItemsCenter, styles.ph5, styles.pt2, styles.pb5]}>
                    <Avatar source={person?.avatar} avatarID={accountID} name={name} size={CONST.AVATAR_SIZE.X_LARGE} />
                    <Text role="heading" aria-level={2} style={[styles.textHeadline, styles.textAlignCenter, styles.breakWord, styles.mt4]}>
                        {name}
                    </Text>
                    {shownLogin !== name && <Text style={[styles.textLabelSupporting, styles.mt1]}>{shownLogin}</Text>}
                </View>
                <SettingRow
                    label={translate('common.role')}
                    value={isOwner ? translate('common.owner') : translate('workspace.common.roleName', {role: member?.role})}
                    pendingAction={member?.pendingAction}
                    errors={member?.errors}
                    onClose={() => clearMemberError(policyID, login)}
                    onPress={canChange ? () => Navigation.goOn(ROUTES.WORKSPACE_MEMBER_ROLE.getRoute(policyID, accountID)) : undefined}
                />
                {CUSTOM_FIELDS.map((field) => (
                    <MenuItemWithTopDescription
                        key={field}
                        description={translate(`workspace.common.${field}`)}
                        title={member?.[field]}
                        pendingAction={member?.pendingFields?.[field]}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.WORKSPACE_MEMBER_CUSTOM_FIELD.getRoute(policyID, accountID, field))}
                    />
                ))}
                <MenuItem
                    icon={icons.profile}
                    title={translate('common.profile')}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                />
                {isOwner && policy && canTakeOver(policy, consult(getCurrentUserEmail)) && (
                    <MenuItem
                        icon={icons.transfer}
                        title={translate('workspace.people.transferOwner')}
                        onPress={() => startOwnerChange(policy)}
                    />
                )}
                {canChange && (
                    <MenuItem
                        icon={icons['user-minus']}
                        title={translate('workspace.people.removeWorkspaceMemberButtonTitle')}
                        onPress={() => void remove()}
                    />
                )}
                {!!person && !person.isClosed && <MemberCards policyID={policyID} accountID={accountID} login={login} />}
            </ScrollView>
        </WorkspacePane>
    );
}
