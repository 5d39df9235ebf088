/*
 * Shows one participant of a chat, with their name, login and role, and offers the steps that the
 * viewer is allowed to take. The account comes from the route and is looked up among the report's
 * participants. Permission checks decide whether the role can be opened and whether the remove row
 * appears, and neither is offered for the viewer's own account. Removing the person leads back to
 * the member list.
 */
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearChatMemberError, removeFromRoom} from '@src/libs/actions/reports/ReportChatActions';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canChangeRoles,
    canRemoveFromChat,
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getDisplayNameForParticipant,
    isGroupChat,
} from '@src/libs/reports/ReportUtils';
import {getMemberRoutes} from './memberRoutes';

/** One member of a chat: the role, the profile and the way out. */
function MemberPage({report, policy, isArchived, backTo, accountID}: ReportPageProps) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Undefined when the account is not, or no longer, in the chat, and the not-found view then
    // shows. The JSX below is still evaluated in that case, which is why each read of member has
    // to tolerate undefined.
    const member = report.participants?.[accountID];
    const person = consult(() => getDetailsOfAccount(accountID));
    const name = consult(() => getDisplayNameForParticipant({accountID}));
    // Formatted before it is compared with the name. Someone known just by a phone number may have
    // that same formatted number as their name, and the second line is then left out instead of
    // repeating it.
    const login = consult(() => formatPhoneNumber(person?.login));
    const goBack = () => Navigation.goBack(getMemberRoutes(report).list.getRoute(reportID, backTo));
    // Guards both the role change and the removal, so nobody can alter their own role or remove
    // themselves from this page.
    const isOther = accountID !== consult(getCurrentUserAccountID);
    // When this is false the role row gets no onPress and merely displays the value. The row
    // exists for group chats alone, and any role other than admin, a missing one included, reads
    // as member.
    const canChangeRole = consult(() => canChangeRoles(report)) && isOther;
    return (
        <ScreenWrapper testID="MemberPage">
            <FullPageNotFoundView shouldShow={!member} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={translate('common.member')} onBackButtonPress={goBack} />
                <View style={[styles.alignItemsCenter, styles.ph5, styles.pt2, styles.pb5]}>
                    <Avatar source={person?.avatar} avatarID={accountID} name={name} size={CONST.AVATAR_SIZE.X_LARGE} />
                    <Text role="heading" aria-level={2} style={[styles.textHeadline, styles.textAlignCenter, styles.breakWord, styles.mt4]}>
                        {name}
                    </Text>
                    {login !== name && <Text style={[styles.textLabelSupporting, styles.mt1]}>{login}</Text>}
                </View>
                {isGroupChat(report) && (
                    <SettingRow
                        label={translate('common.role')}
                        value={translate(member?.role === CONST.REPORT.ROLE.ADMIN ? 'common.admin' : 'common.member')}
                        pendingAction={member?.pendingFields?.role}
                        // Somebody whose invitation was refused has no role, and goes with the error from the list
                        errors={member?.role ? member.errors : undefined}
                        onClose={() => clearChatMemberError(reportID, accountID)}
                        onPress={
                            canChangeRole
                                ? () => Navigation.goOn(ROUTES.REPORT_PARTICIPANTS_ROLE.getRoute(reportID, accountID, backTo))
                                : undefined
                        }
                    />
                )}
                <MenuItem
                    icon={icons.profile}
                    title={translate('common.profile')}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                />
                {isOther && consult(() => canRemoveFromChat(report, policy, isArchived)) && (
                    <MenuItem
                        icon={icons['user-minus']}
                        title={translate('common.remove')}
                        onPress={() => {
                            // removeFromRoom takes a list of accounts, hence the array of one. The
                            // page closes right after, because the person it describes is on the
                            // way out of the chat.
                            removeFromRoom(reportID, [accountID]);
                            goBack();
                        }}
                    />
                )}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(MemberPage);
