/*
 * Wraps a pay button and checks at the press whether the payment can go ahead. If nothing is
 * missing, onSuccessfulKYC is called; otherwise the wall remembers the payment, puts itself in the
 * shared ref and opens the wallet flow, an account set-up or the menu of account kinds. The flow
 * that ends calls continueAction, which raises a counter, and an effect then runs the same trigger
 * again with the remembered payment. IOU debts paid through a workspace leave this path early and
 * go to payThroughWorkspace.
 */
import {use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import type {ReactNode, Ref, RefObject} from 'react';
import Lodex from '@lodex';
import type {PopoverMenuProps} from '@src/components/layers/PopoverMenu';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import type {KYCWallHandle} from '@src/libs/actions/payments/PaymentMethodActions';
import {payThroughWorkspace} from '@src/libs/actions/payments/payThroughWorkspace';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import {setKYCWallSource} from '@src/libs/actions/payments/WalletActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getMissingForPayment} from '@src/libs/payments/getMissingForPayment';
import {addViewportResizeListener} from '@src/libs/platform/addViewportResizeListener';
import {isIOUReport} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {PaymentMethodKind, WalletTerms} from '@src/types/lodex/payments/Wallet';
import {AddPaymentMethodMenu} from './AddPaymentMethodMenu';
import {KYCWallRefContext} from './KYCWallRefContext';

const {PERSONAL_BANK_ACCOUNT, BUSINESS_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const MENU_GAP = 8;
const BELOW_LEFT = {horizontal: 'left', vertical: 'top'} as const;

export interface KYCPayment {
    iouPaymentType?: PaymentMethodType;
    /** The kind of account that the user has already chosen; without it the wall asks. */
    paymentMethod?: PaymentMethodKind;
    /** The workspace through which a debt between two people is to be paid. */
    policy?: Policy;
}

export type TriggerKYCFlow = (payment?: KYCPayment) => void;

export interface KYCWallProps extends Pick<PopoverMenuProps, 'anchorAlignment'> {
    iouReport?: Report;
    chatReportID?: string;
    enablePaymentsRoute?: string;
    /** Of a business account; without it the set-up of the report's workspace. */
    addBankAccountRoute?: string;
    source?: WalletTerms['source'];
    isDisabled?: boolean;
    shouldShowPersonalBankAccountOption?: boolean;
    /** Nothing is missing: the caller pays now. */
    onSuccessfulKYC: (paymentType?: PaymentMethodType) => void;
    ref?: Ref<KYCWallHandle>;
    children: (trigger: TriggerKYCFlow, buttonRef: RefObject<HTMLDivElement | null>) => ReactNode;
}

/** Stands before a pay button. Whoever lacks a bank account or an enabled wallet is led there, and the payment goes on afterwards. */
export function KYCWall({
    iouReport,
    chatReportID,
    enablePaymentsRoute = ROUTES.ENABLE_PAYMENTS,
    addBankAccountRoute,
    source = CONST.KYC_WALL_SOURCE.REPORT,
    isDisabled = false,
    shouldShowPersonalBankAccountOption,
    anchorAlignment = BELOW_LEFT,
    onSuccessfulKYC,
    ref,
    children,
}: KYCWallProps) {
    const sharedWallRef = use(KYCWallRefContext);
    const buttonRef = useRef<HTMLDivElement>(null);
    // A counter instead of a flag, so that each call to continueAction is a change that the effect
    // can notice.
    const [resumptions, setResumptions] = useState(0);
    // Keeps the effect from resuming twice for one call if it is run again with the same count. At
    // a count of 1 the first run sees 1 > 0 and stores 1; a repeat sees 1 > 1 and does nothing.
    const handledResumptions = useRef(0);
    // The payment as it stood when the user was sent away, with the report's total and currency
    // for comparison on return.
    const [interrupted, setInterrupted] = useState<{payment?: KYCPayment; total?: number; currency?: string}>({});
    const [isMenuOpen, setIsMenuOpen] = useState(false);
    const [anchorPosition, setAnchorPosition] = useState({horizontal: 0, vertical: 0});

    // Goes through state, since the wall's screen may still be frozen under the flow that has just ended.
    const continueAction = () => setResumptions((count) => count + 1);

    // The vertical alignment names the edge of the menu, not of the button. With 'bottom' the menu
    // ends above the button, so a button top of 500 gives 492; with 'top' it starts below, so a
    // button bottom of 540 gives 548. Without a mounted button the edges count as 0.
    const placeMenu = () => {
        const {left = 0, right = 0, top = 0, bottom = 0} = buttonRef.current?.getBoundingClientRect() ?? {};
        setAnchorPosition({
            horizontal: anchorAlignment.horizontal === 'right' ? right : left,
            vertical: anchorAlignment.vertical === 'bottom' ? top - MENU_GAP : bottom + MENU_GAP,
        });
    };
    // The button can move when the viewport changes, so the position is measured again while the
    // menu is open. The listener's return value serves as the effect's cleanup.
    useEffect(() => (isMenuOpen ? addViewportResizeListener(placeMenu) : undefined), [isMenuOpen]);

    // Also called by the menu with the chosen kind. Any kind other than a business account leads
    // to the personal set-up. A business account for an IOU report goes through a workspace, and
    // for other reports to the given route or the set-up of the report's policy.
    const addAccount = (paymentMethod: PaymentMethodKind) => {
        if (paymentMethod !== BUSINESS_BANK_ACCOUNT) {
            const isUserValidated = !!Lodex.getCached(LODEXKEYS.ACCOUNT)?.validated;
            void openPersonalBankAccountSetupView({
                // An account abroad only receives money
                shouldSetUpUSBankAccount: true,
                isUserValidated,
                onSuccessFallbackRoute: Navigation.getActiveRoute(),
            });
        } else if (iouReport && isIOUReport(iouReport)) {
            void payThroughWorkspace(iouReport);
        } else {
            Navigation.navigate(
                addBankAccountRoute ?? ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(iouReport?.policyID, '', Navigation.getActiveRoute()),
            );
        }
    };

    // The records are read at the press: a chat holds many walls, and none of them needs to follow the wallet.
    const trigger: TriggerKYCFlow = (payment = {}) => {
        const {iouPaymentType, paymentMethod, policy} = payment;
        // This holds for a resumed payment too, since resume comes through here.
        if (isDisabled) {
            return;
        }
        // Must come before the check for what is missing: this route does not use its result, and
        // onSuccessfulKYC is not called for it.
        if (iouReport && isIOUReport(iouReport) && (policy || paymentMethod === BUSINESS_BANK_ACCOUNT)) {
            void payThroughWorkspace(iouReport, policy);
            return;
        }
        const missing = getMissingForPayment({
            iouReport,
            policy: getPolicy(iouReport?.policyID),
            paymentType: iouPaymentType,
            wallet: Lodex.getCached(LODEXKEYS.USER_WALLET),
            bankAccountList: Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST),
            fundList: Lodex.getCached(LODEXKEYS.FUND_LIST),
        });
        if (!missing) {
            onSuccessfulKYC(iouPaymentType);
            return;
        }
        // All three records are made before any navigation, so the flow finds a wall to return to.
        // A later interruption overwrites the shared ref. The stored continueAction still works
        // after further renders, because it updates the count through a function.
        setInterrupted({payment, total: iouReport?.total, currency: iouReport?.currency});
        setKYCWallSource(source, chatReportID);
        sharedWallRef.current = {route: Navigation.getActiveRoute(), continueAction};
        // A missing wallet comes first. The menu opens only for an IOU report with no kind chosen
        // and no business account missing. Otherwise the missing kind decides: a business account
        // if that is what lacks, else a personal one.
        if (missing === 'wallet') {
            Navigation.navigate(enablePaymentsRoute);
        } else if (missing === BUSINESS_BANK_ACCOUNT || paymentMethod || !isIOUReport(iouReport)) {
            addAccount(missing === BUSINESS_BANK_ACCOUNT ? missing : PERSONAL_BANK_ACCOUNT);
        } else {
            placeMenu();
            setIsMenuOpen(true);
        }
    };

    // The whole check runs again, so a user who still lacks something is led on to the next step.
    // If the total went from 5000 to 5200 while they were away, nothing happens.
    const resume = useEffectEvent(() => {
        // An amount that has changed in the meantime needs a press of its own.
        if (iouReport?.total === interrupted.total && iouReport?.currency === interrupted.currency) {
            trigger(interrupted.payment);
        }
    });
    useEffect(() => {
        if (resumptions > handledResumptions.current) {
            handledResumptions.current = resumptions;
            resume();
        }
    }, [resumptions]);
    // Gives a parent that holds the ref the same way to resume as the shared context.
    useImperativeHandle(ref, () => ({continueAction}));

    return (
        <>
            {/* oxlint-disable-next-line react/refs -- The child only hands both on to its button. */}
            {children(trigger, buttonRef)}
            {isMenuOpen && (
                <AddPaymentMethodMenu
                    isVisible
                    iouReport={iouReport}
                    anchorRef={buttonRef}
                    anchorPosition={anchorPosition}
                    anchorAlignment={anchorAlignment}
                    shouldShowPersonalBankAccountOption={shouldShowPersonalBankAccountOption}
                    onItemSelected={addAccount}
                    onClose={() => setIsMenuOpen(false)}
                />
            )}
        </>
    );
}
