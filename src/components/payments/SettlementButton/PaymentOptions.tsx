/*
 * Offers the ways to pay or approve a report and decides what happens when one is selected.
 * usePaymentMeans gathers from the store what the user can pay with, getPaymentOptions makes a
 * list of options from that and the offer, and bind attaches a handler to each entry. The handler
 * runs the checks in a fixed order before it approves, opens a setup or pays. KYCWall stands
 * around it all and supplies the trigger for payments that must pass it; how the entries look is
 * left to the children function.
 */
import {use} from 'react';
import type {ReactNode, RefObject} from 'react';
import {KYCWall} from '@src/components/payments/KYCWall';
import type {KYCWallProps, TriggerKYCFlow} from '@src/components/payments/KYCWall';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {approveMoneyRequest} from '@src/libs/actions/expenses/workflow';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PaymentMeans, PaymentOffer, PaymentOption} from '@src/libs/payments/getPaymentOptions';
import {hasPersonalPaymentMethod, isWalletActivated, listPayingAccounts} from '@src/libs/payments/PaymentUtils';
import {handleUnvalidatedUserNavigation} from '@src/libs/payments/SettlementButtonUtils';
import {hasRequestOf} from '@src/libs/reports/ReportActionsUtils';
import {getBankAccountRoute, isIOUReport, paysForWorkspace} from '@src/libs/reports/ReportUtils';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import {getActiveAdminWorkspaces} from '@src/libs/workspaces/PolicyUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import {ADD_BANK_ACCOUNT, getPaymentOptions, resolvePaymentSelection} from '@src/libs/payments/getPaymentOptions';

const {POLICY, REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const {APPROVE} = CONST.IOU.REPORT_ACTION_TYPE;
const {PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/**
 * The arguments after the first come with a direct payment. After the KYC wall the payment type is
 * passed alone.
 */
export type PaymentHandler = (
    paymentType: PaymentMethodType,
    payAsBusiness?: boolean,
    methodID?: number,
    paymentMethod?: typeof PERSONAL_BANK_ACCOUNT,
) => void;

export interface BoundPaymentOption extends Omit<PaymentOption, 'subMenuItems'> {
    key: string;
    /**
     * Missing on an entry with a submenu, whose items have handlers of their own.
     */
    onSelected?: () => void;
    shouldCallAfterModalHide: boolean;
    subMenuItems?: BoundPaymentOption[];
}

export interface PaymentOptionsProps
    extends PaymentOffer, Pick<KYCWallProps, 'chatReportID' | 'enablePaymentsRoute' | 'addBankAccountRoute' | 'source' | 'ref'> {
    onPress: PaymentHandler;
    /** Takes the place of approving what is not on hold. */
    confirmApproval?: () => void;
    kycWallAnchorAlignment?: KYCWallProps['anchorAlignment'];
    children: (options: BoundPaymentOption[], buttonRef: RefObject<HTMLDivElement | null>) => ReactNode;
}

/**
 * Hooks must run on every render, so the conditions sit in the keys: where a key is undefined
 * there is nothing to look up.
 */
function usePaymentMeans(iouReport: Report | undefined, chatReportID: string | undefined): PaymentMeans {
    const {accountID, login} = useCurrentUserPersonalDetails();
    const isDebt = isIOUReport(iouReport);
    const [chatReport] = useLodex(chatReportID ? `${REPORT}${chatReportID}` : undefined);
    const [policy] = useLodex(iouReport?.policyID ? `${POLICY}${iouReport.policyID}` : undefined);
    // The whole collection of workspaces is read for an IOU alone, the one case where a workspace
    // other than the report's own may be chosen to pay.
    const [policies] = useLodex(isDebt ? POLICY : undefined);
    const [bankAccountList] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [fundList] = useLodex(LODEXKEYS.FUND_LIST);
    const [wallet] = useLodex(LODEXKEYS.USER_WALLET);
    // The selector uses accountID, so that has to be among the dependencies, or the answer for a
    // previous user could stay. Without a value the user counts as having no request of their own.
    const [hasOwnRequest = false] = useLodex(
        isDebt ? `${REPORT_ACTIONS}${iouReport?.reportID}` : undefined,
        {selector: (actions) => hasRequestOf(actions, accountID)},
        [accountID],
    );
    const consult = useRule();
    return consult(() => ({
        chatReport,
        policy,
        payingPolicies: getActiveAdminWorkspaces(policies, login ?? '').filter(paysForWorkspace),
        bankItems: listPayingAccounts(bankAccountList),
        hasPersonalMethod: hasPersonalPaymentMethod(bankAccountList, fundList),
        hasActivatedWallet: isWalletActivated(wallet),
        hasOwnRequest,
    }));
}

/** The ways to pay a report as entries of a menu, each behind the checks that it needs. */
export function PaymentOptions({
    chatReportID,
    enablePaymentsRoute,
    addBankAccountRoute,
    source,
    ref,
    kycWallAnchorAlignment,
    onPress,
    confirmApproval,
    children,
    ...offer
}: PaymentOptionsProps) {
    // A currency in the offer goes first; the report's own fills in when it is left out.
    const {iouReport, shouldShowPersonalBankAccountOption, currency = iouReport?.currency} = offer;
    const chatID = chatReportID ?? iouReport?.chatReportID;
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    const [isValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    const means = usePaymentMeans(iouReport, chatID);

    // The order of the checks matters. A delegate without access is stopped for any option.
    // Approving comes next, so a locked or unvalidated account doesn't stand in its way. Marking
    // as paid elsewhere needs no validated user, but a locked account still blocks it.
    const handlePaymentSelection = ({value, payAsBusiness = false, methodID}: PaymentOption, trigger: TriggerKYCFlow) => {
        // The value may stand for a workspace or a payment method as well as for a payment type.
        // It is taken apart here, and the result is used once the checks are passed.
        const {paymentType, selectedPolicy, paymentMethod, shouldSelectPaymentMethod} = resolvePaymentSelection(
            value,
            means.payingPolicies,
        );
        if (isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
        } else if (value === APPROVE) {
            // Without a confirmation from the caller the report is approved at once.
            (confirmApproval ?? (() => approveMoneyRequest(iouReport, false)))();
        } else if (isAccountLocked) {
            showLockedAccountModal();
        } else if (!isValidated && value !== ELSEWHERE) {
            handleUnvalidatedUserNavigation(chatID ?? '', iouReport?.reportID);
        } else if (value === ADD_BANK_ACCOUNT) {
            // The route tells which account is needed. The personal one has a setup view of its
            // own, which gets the current route as the place to return to; for the others
            // navigating is enough.
            const route = getBankAccountRoute(means.chatReport);
            if (route === ROUTES.SETTINGS_ADD_BANK_ACCOUNT) {
                void openPersonalBankAccountSetupView({
                    shouldSetUpUSBankAccount: true,
                    onSuccessFallbackRoute: Navigation.getActiveRoute(),
                });
            } else {
                Navigation.navigate(route);
            }
        } else if (selectedPolicy || shouldSelectPaymentMethod) {
            // A chosen workspace or a method still to be selected leads through the KYC wall,
            // which calls onPress later by way of onSuccessfulKYC.
            trigger({iouPaymentType: paymentType, paymentMethod, policy: selectedPolicy});
        } else {
            // With methodID 7 the personal bank account goes along as the method; without an ID
            // the method stays undefined.
            onPress(paymentType, payAsBusiness, methodID, methodID ? PERSONAL_BANK_ACCOUNT : undefined);
        }
    };
    // Calls itself for submenus. The key is the place within one level, so it is unique among
    // siblings but not across levels: the second entry of the menu and of a submenu both have '1'.
    // Offline an entry with a submenu stays enabled, so that what is still possible inside can be
    // reached, while a direct payment by account is disabled.
    const bind = (options: PaymentOption[], trigger: TriggerKYCFlow): BoundPaymentOption[] =>
        options.map(({subMenuItems, ...option}, place) => ({
            ...option,
            key: String(place),
            shouldCallAfterModalHide: true,
            // Money leaves only while the service can say whether it may.
            disabled: option.disabled || (isOffline && !subMenuItems && option.value !== ELSEWHERE && option.value !== APPROVE),
            ...(subMenuItems ? {subMenuItems: bind(subMenuItems, trigger)} : {onSelected: () => handlePaymentSelection(option, trigger)}),
        }));
    // The offer was spread from the props and may lack a currency, so the one worked out above is
    // put over it.
    const options = getPaymentOptions({...offer, currency}, means, translate);

    // A pass through the wall without a payment type pays nothing.
    return (
        <KYCWall
            {...{iouReport, enablePaymentsRoute, addBankAccountRoute, source, ref, shouldShowPersonalBankAccountOption}}
            chatReportID={chatID}
            anchorAlignment={kycWallAnchorAlignment}
            isDisabled={isOffline}
            onSuccessfulKYC={(paymentType) => paymentType && onPress(paymentType)}
        >
            {(trigger, buttonRef) => children(bind(options, trigger), buttonRef)}
        </KYCWall>
    );
}
