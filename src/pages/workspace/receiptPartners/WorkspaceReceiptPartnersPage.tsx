/*
 * Connects a workspace to the ride service and manages the connection afterwards. Connecting
 * raises a flag in a ref and opens a page through openTrialPage; when the policy later reports the
 * connection, the effect finds the flag and goes on to the invite page if somebody can be invited.
 * Until then the row has a connect button, disabled offline. Once connected, the row has a menu
 * instead, and the switches, the billing account and the way to the invitations appear below it.
 */
import {useEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import {TRIAL_PAGES} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {openTrialPage} from '@src/libs/actions/platform/Link';
import {
    clearReceiptPartnerError,
    removePolicyReceiptPartnersConnection,
    togglePolicyUberAutoInvite,
    togglePolicyUberAutoRemove,
} from '@src/libs/actions/workspaces';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import {anyHasErrors} from '@src/libs/basics/hasErrors';
import Navigation from '@src/libs/Navigation/Navigation';
import {MenuRow} from '@src/components/lists/MenuRow';
import {useReceiptPartner} from './useReceiptPartner';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.RECEIPT_PARTNERS;

/** The services whose receipts come in by themselves. */
export default function WorkspaceReceiptPartnersPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {ask} = useConfirmModal();
    const {isOffline} = useNetwork();
    const {policyID, partner, isConnected, members} = useReceiptPartner();
    // A ref suffices because only the effect reads it and no output depends on it. It starts as
    // false, so visiting a workspace that is already connected doesn't lead on to the invite page.
    const isConnecting = useRef(false);
    const title = NAME_USER_FRIENDLY.uber;

    // Whoever comes back from connecting goes on to invite the team
    const hasNobodyToInvite = !members.some(({canBeInvited}) => canBeInvited);
    // The dependency is the yes-or-no answer drawn from the members, not the list itself. A change
    // to one member that leaves the answer the same therefore doesn't run the effect again.
    useEffect(() => {
        if (isConnected && isConnecting.current) {
            // Lowered before the members are checked, so one attempt to connect is followed up at
            // most once. If nobody can be invited at that moment, a later change in the members
            // doesn't suddenly open the invite page.
            isConnecting.current = false;
            if (!hasNobodyToInvite) {
                Navigation.navigate(ROUTES.WORKSPACE_RECEIPT_PARTNERS_INVITE.getRoute(policyID, NAME.UBER));
            }
        }
    }, [isConnected, hasNobodyToInvite, policyID]);

    // Serves both the connect button and the menu item for entering credentials, so either one
    // raises the flag that the effect looks for.
    const connect = () => {
        isConnecting.current = true;
        openTrialPage(TRIAL_PAGES.RECEIPT_PARTNER, {policyID});
    };

    // Waits for the answer to the question and removes the connection only if it's truthy;
    // otherwise nothing changes.
    const disconnect = async () => {
        const question = {
            title: translate('workspace.moreFeatures.receiptPartnersWarningModal.featureEnabledTitle'),
            prompt: translate('workspace.receiptPartners.uber.disconnectPrompt'),
            confirmText: translate('workspace.accounting.disconnect'),
            danger: true,
        };
        if (await ask(question)) {
            removePolicyReceiptPartnersConnection(policyID, NAME.UBER);
        }
    };

    // The item for credentials is there only while the partner has an error, so without one the
    // menu offers disconnecting alone. Like the connect button it's disabled offline, whereas
    // disconnecting isn't. The items are built on each render, but the row receives them only when
    // connected.
    const menuItems = [
        ...(partner?.error
            ? [{text: translate('workspace.accounting.enterCredentials'), icon: icons.key, disabled: isOffline, onSelected: connect}]
            : []),
        {
            text: translate('workspace.accounting.disconnect'),
            icon: icons.trashcan,
            shouldCallAfterModalHide: true,
            // The async function returns a promise, which `void` discards so that the handler
            // itself returns nothing.
            onSelected: () => void disconnect(),
        },
    ];

    // The key given to getSettingMarks names the same partner field that the setting shows, and
    // the two must stay in step, or a setting would carry the marks of another. Through `!!` a
    // switch counts as off when the field or the whole partner is missing.
    const settings: Settings = [
        {
            label: translate('workspace.receiptPartners.uber.autoInvite'),
            isOn: !!partner?.autoInvite,
            onToggle: (isOn) => togglePolicyUberAutoInvite(policyID, isOn),
            ...getSettingMarks(partner, 'autoInvite'),
        },
        {
            label: translate('workspace.receiptPartners.uber.autoRemove'),
            isOn: !!partner?.autoRemove,
            onToggle: (isOn) => togglePolicyUberAutoRemove(policyID, isOn),
            ...getSettingMarks(partner, 'autoRemove'),
        },
        {
            label: translate('workspace.receiptPartners.uber.centralBillingAccount'),
            value: formatPhoneNumber(partner?.centralBillingAccountEmail),
            route: ROUTES.WORKSPACE_RECEIPT_PARTNERS_CHANGE_BILLING_ACCOUNT.getRoute(policyID, NAME.UBER),
            ...getSettingMarks(partner, 'centralBillingAccountEmail'),
        },
    ];

    return (
        <WorkspacePage
            testID="WorkspaceReceiptPartnersPage"
            title={translate('workspace.moreFeatures.receiptPartners.title')}
            featureName="receiptPartners"
            shouldUseScrollView
        >
            <Section
                title={translate('workspace.accounting.title')}
                subtitle={translate('workspace.moreFeatures.receiptPartners.subtitle')}
            >
                <OfflineWithFeedback
                    errors={partner?.errorFields?.name}
                    errorRowStyles={[styles.ph5, styles.pb2]}
                    onClose={() => clearReceiptPartnerError(policyID)}
                >
                    <MenuRow
                        name={title}
                        title={title}
                        description={translate('workspace.receiptPartners.uber.subtitle', {
                            organizationName: isConnected ? partner?.organizationName : '',
                        })}
                        menuItems={isConnected ? menuItems : undefined}
                    >
                        {!isConnected && (
                            <Button
                                success
                                text={translate('workspace.receiptPartners.connect')}
                                isDisabled={isOffline}
                                onPress={connect}
                            />
                        )}
                    </MenuRow>
                </OfflineWithFeedback>
                <FormHelpMessage isAnswer message={partner?.error} style={styles.ph5} />
                {isConnected && (
                    <>
                        <SettingsList settings={settings} />
                        <MenuItem
                            icon={icons.mail}
                            title={translate('workspace.receiptPartners.uber.manageInvites')}
                            brickRoadIndicator={anyHasErrors(partner?.employees) ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(ROUTES.WORKSPACE_RECEIPT_PARTNERS_INVITE_EDIT.getRoute(policyID, NAME.UBER))}
                        />
                    </>
                )}
            </Section>
        </WorkspacePage>
    );
}
