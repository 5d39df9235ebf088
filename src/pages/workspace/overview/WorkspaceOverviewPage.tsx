/*
 * Builds the profile screen of a workspace: its picture, a list of rows, an area for bank account
 * errors and a menu of actions. One read-only flag, worked out from the user's role and a pending
 * deletion, decides which rows show, whether they open an edit page and which admin actions the
 * menu has. The rows are plain data, and a single loop wraps each one with the pending state and
 * errors of its own field. Until the workspace is loaded there are no rows, no menu and no
 * content.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MenuButton} from '@src/components/controls/MenuButton';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {Avatar} from '@src/components/media/Avatar';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {useWorkspaceBankAccount} from '@src/hooks/workspaces/useWorkspaceBankAccount';
import {
    clearBankAccountErrors,
    clearPolicyErrorField,
    deleteWorkspaceAvatar,
    dismissWorkspaceError,
    updateWorkspaceAvatar,
} from '@src/libs/actions/workspaces';
import {getCurrencySymbol} from '@src/libs/formats/CurrencyUtils';
import {describeAddress} from '@src/libs/formats/describeAddress';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPendingDeletePolicy, isPolicyAdmin, isPolicyOwner} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {openInvitation} from '../common/openInvitation';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {useWorkspaceExit} from '../common/useWorkspaceExit';
import {canTakeOver, startOwnerChange} from '../ownerChange/ownerChange';
import {ReceiptPartnerBanner} from './ReceiptPartnerBanner';
import {ShareWorkspace} from './ShareWorkspace';

/**
 * The workspace stores addressStreet and zipCode where the formatter wants street and zip, so both
 * are copied under the other name. Without an address the result is empty, and the row is then
 * hidden from read-only viewers.
 */
const getAddressLine = ({address}: Policy) => address && describeAddress({...address, street: address.addressStreet, zip: address.zipCode});

/**
 * The picture with its buttons for changing and removing it. Pending state and errors are read
 * from the avatarURL field, so a refused change shows here and closing the message clears that
 * field alone. Errors from picking a file are a separate kind: they come from the picker as
 * errorText and appear below the buttons. A read-only viewer gets the picture without buttons, and
 * the remove button needs a picture to remove.
 */
function WorkspacePicture({policy, isReadOnly}: {policy: Policy; isReadOnly: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, name, avatarURL} = policy;
    return (
        <OfflineWithFeedback
            pendingAction={policy.pendingFields?.avatarURL}
            errors={policy.errorFields?.avatarURL}
            errorRowStyles={styles.ph5}
            onClose={() => clearPolicyErrorField(id, 'avatarURL')}
        >
            <AvatarFilePicker
                isWorkspace
                accessibilityLabel={translate('workspace.common.workspaceAvatar')}
                onPicked={(file) => updateWorkspaceAvatar(id, {uri: file.uri, name: file.name, file})}
            >
                {({openPicker, errorText, clearError}) => (
                    <View style={[styles.ph5, styles.pb3]}>
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                            <Avatar
                                source={avatarURL}
                                avatarID={id}
                                name={name}
                                type={CONST.ICON_TYPE_WORKSPACE}
                                size={CONST.AVATAR_SIZE.LARGE}
                            />
                            {!isReadOnly && (
                                <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
                                    <Button small icon={icons.camera} text={translate('profilePage.changePicture')} onPress={openPicker} />
                                    {!!avatarURL && (
                                        <Button
                                            small
                                            text={translate('avatarWithImagePicker.removePhoto')}
                                            onPress={() => {
                                                // This message belongs to the picker and not to the
                                                // workspace's stored errors, so removing the picture
                                                // has to drop it separately.
                                                clearError();
                                                deleteWorkspaceAvatar(id);
                                            }}
                                        />
                                    )}
                                </View>
                            )}
                        </View>
                        <FormHelpMessage isAnswer message={errorText} />
                    </View>
                )}
            </AvatarFilePicker>
        </OfflineWithFeedback>
    );
}

/** What a workspace is: its name, picture, address and currency. Members read here what its admins change. */
export default function WorkspaceOverviewPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    // The email falls back to an empty string because the role checks below look the user up by it
    // and need a text.
    const {accountID, email = ''} = useCurrentUserPersonalDetails();
    // Set by the share item of the menu and unset by ShareWorkspace when it closes. That component
    // is rendered whenever the workspace is loaded and gets its visibility as a prop.
    const [isSharing, setIsSharing] = useState(false);
    // The delete and leave items only call ask. The dialog has to be rendered at the end of the
    // page, or the question would have no place to appear. The callback leads to the list of
    // workspaces, since this page is about the one being left or deleted.
    const {ask, dialog} = useWorkspaceExit(() => Navigation.goBack(ROUTES.WORKSPACES_LIST));
    const isOwner = isPolicyOwner(policy, accountID);
    // A workspace that is being deleted is read-only even for its admins: for an admin the first
    // part is false, but the pending deletion makes the whole true.
    const isReadOnly = !consult(() => isPolicyAdmin(policy, email)) || isPendingDeletePolicy(policy);

    const unlessLocked = useUnlessLocked();
    const {preferredPolicyID, isRestrictedToPreferredPolicy} = useRestrictedPrimaryPolicy();
    // An owner can't leave, and neither can a user who is restricted to a preferred workspace when
    // this is the one. Somebody restricted to workspace A may therefore still leave workspace B,
    // but not A.
    const mayLeave = !isOwner && !(isRestrictedToPreferredPolicy && preferredPolicyID === policyID);

    // Each entry is either a falsy value or an item, and the flatMap at the end drops the falsy
    // ones. An admin who owns the workspace gets invite, share and delete, in that order, while a
    // member without admin rights gets leave at most. The flag added to each item makes its action
    // wait until the menu has closed, which matters because several of them open another layer.
    const getMenuItems = (workspace: Policy): PopoverMenuItem[] =>
        [
            !isReadOnly && {text: translate('common.invite'), icon: icons.users, onSelected: unlessLocked(() => openInvitation(policyID))},
            !isReadOnly && {text: translate('common.share'), icon: icons['qr-code'], onSelected: unlessLocked(() => setIsSharing(true))},
            !isReadOnly && isOwner && {text: translate('common.delete'), icon: icons.trashcan, onSelected: () => ask('delete', workspace)},
            canTakeOver(workspace, email) && {
                text: translate('workspace.people.transferOwner'),
                icon: icons.transfer,
                // The route is read at the moment of the press and travels through the steps as
                // backTo, so that closing the flow returns here.
                onSelected: () => startOwnerChange(workspace, Navigation.getActiveRoute()),
            },
            mayLeave && {text: translate('common.leave'), icon: icons.exit, onSelected: () => ask('leave', workspace)},
        ].flatMap((item) => (item ? [{...item, shouldCallAfterModalHide: true}] : []));
    // For a workspace that isn't loaded or is being deleted the list is empty, and the header then
    // leaves the menu button out. This also removes the leave item, which the read-only flag alone
    // would not do.
    const menuItems = policy && !isPendingDeletePolicy(policy) ? getMenuItems(policy) : [];

    // Closes the error that concerns the workspace as a whole. Errors of single fields are cleared
    // by their own rows instead.
    const dismissRefusal = () => {
        // A workspace that was never created goes with its error
        if (policy?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
            Navigation.goBack(ROUTES.WORKSPACES_LIST);
        }
        // Runs whatever the pending action is. For a workspace still being added the page has
        // already been told to go to the list, so it isn't left showing something that goes away.
        dismissWorkspaceError(policyID, policy?.pendingAction);
    };

    // The currency row joins this code with its symbol: "USD" and "$" give "USD - $". An empty
    // part is filtered out first, so a code without a symbol stands alone, with no dash after it.
    const currency = policy?.outputCurrency ?? '';
    const {hasOpenBankAccount, bankAccountErrors} = useWorkspaceBankAccount(policy);
    // The hint follows the same condition as the route of the currency row: with an open account
    // the row can't be opened, and the text says why. Read-only viewers get no hint.
    const currencyHint = hasOpenBankAccount
        ? translate('workspace.editor.currencyInputDisabledText', {currency})
        : translate('workspace.editor.currencyInputHelpText');
    // The order here is the order on screen. The field value does three jobs: it is the React key,
    // the name looked up in pendingFields and errorFields, and the name whose error gets cleared.
    // It must therefore match the workspace's own field name, and "as const" keeps it a literal
    // type that can index those records. A row whose route is undefined is shown but can't be
    // opened.
    const rows = policy
        ? ([
              {
                  field: 'name',
                  description: translate('workspace.common.workspaceName'),
                  title: policy.name,
                  route: ROUTES.WORKSPACE_OVERVIEW_NAME,
              },
              {
                  field: 'description',
                  description: translate('workspace.editor.descriptionInputLabel'),
                  title: policy.description ?? '',
                  shouldRenderAsHTML: true,
                  numberOfLinesTitle: 0,
                  route: ROUTES.WORKSPACE_OVERVIEW_DESCRIPTION,
              },
              {
                  field: 'outputCurrency',
                  description: translate('workspace.editor.currencyInputLabel'),
                  title: [currency, consult(() => getCurrencySymbol(currency))].filter(Boolean).join(' - '),
                  hintText: isReadOnly ? undefined : currencyHint,
                  route: hasOpenBankAccount ? undefined : ROUTES.WORKSPACE_OVERVIEW_CURRENCY,
              },
              {
                  field: 'address',
                  description: translate('common.companyAddress'),
                  title: getAddressLine(policy),
                  route: ROUTES.WORKSPACE_OVERVIEW_ADDRESS,
              },
              // Admins have it among the rules
              ...(isReadOnly && policy.areRulesEnabled
                  ? [
                        {
                            field: 'customRules',
                            description: translate('workspace.rules.customRules.title'),
                            title: policy.customRules,
                            shouldRenderAsHTML: true,
                            numberOfLinesTitle: 0,
                            route: undefined,
                        },
                    ]
                  : []),
          ] as const)
        : [];
    // The access list is empty because members who aren't admins read this page too. A read-only
    // viewer doesn't see rows with an empty title, while an admin sees them in order to fill them
    // in: a workspace without a description shows that row to admins alone. Pressing works only
    // when the viewer may edit and the row has a route, so the currency row stays visible but
    // inert while a bank account is open.
    return (
        <WorkspacePage
            testID="WorkspaceOverviewPage"
            accessVariants={[]}
            title={translate('workspace.common.profile')}
            headerContent={menuItems.length > 0 && <MenuButton text={translate('common.more')} menuItems={menuItems} />}
        >
            {policy && (
                <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                    <OfflineWithFeedback errors={policy.errors} errorRowStyles={[styles.ph5, styles.pt3]} onClose={dismissRefusal} />
                    <ReceiptPartnerBanner policy={policy} readOnly={isReadOnly} />
                    <Section title={translate('workspace.common.workspace')} subtitle={translate('workspace.common.defaultDescription')}>
                        <WorkspacePicture policy={policy} isReadOnly={isReadOnly} />
                        {rows
                            .filter(({title}) => !isReadOnly || !!title)
                            .map(({field, route, ...row}) => (
                                <OfflineWithFeedback
                                    key={field}
                                    pendingAction={policy.pendingFields?.[field]}
                                    errors={policy.errorFields?.[field]}
                                    errorRowStyles={[styles.ph5, styles.pb2]}
                                    onClose={() => clearPolicyErrorField(policyID, field)}
                                >
                                    <MenuItemWithTopDescription
                                        {...row}
                                        interactive={!isReadOnly && !!route}
                                        shouldShowRightIcon={!isReadOnly && !!route}
                                        onPress={() => route && Navigation.navigate(route.getRoute(policyID))}
                                    />
                                </OfflineWithFeedback>
                            ))}
                        <OfflineWithFeedback
                            errors={bankAccountErrors}
                            errorRowStyles={[styles.ph5, styles.pv2]}
                            onClose={clearBankAccountErrors}
                        />
                    </Section>
                </ScrollView>
            )}
            {policy && <ShareWorkspace policy={policy} isVisible={isSharing} onClose={() => setIsSharing(false)} />}
            {dialog}
        </WorkspacePage>
    );
}
