/*
 * Works out which kinds of bank account can be offered for a report and either shows them in a
 * popover or, where only the personal one remains, picks it without asking. Both ways end in
 * onItemSelected. A personal choice also completes the payment onboarding first, whether it came
 * from the menu or was made at once.
 */
import {useEffect, useEffectEvent} from 'react';
import {icons} from '@src/assets/icons';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem, PopoverMenuProps} from '@src/components/layers/PopoverMenu';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {completePaymentOnboarding} from '@src/libs/actions/onboarding/completeOnboarding';
import {isExpenseReport, isIOUReport} from '@src/libs/reports/ReportUtils';
import {hasRequestOf} from '@src/libs/reports/ReportActionsUtils';
import {accountIDSelector} from '@src/libs/store/selectors/account';
import type {Report} from '@src/types/lodex/reports/Report';

const {PERSONAL_BANK_ACCOUNT, BUSINESS_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

interface AddPaymentMethodMenuProps extends Pick<PopoverMenuProps, 'isVisible' | 'anchorPosition' | 'anchorAlignment' | 'anchorRef'> {
    iouReport: Report | undefined;
    shouldShowPersonalBankAccountOption?: boolean;
    onItemSelected: (paymentMethod: typeof PERSONAL_BANK_ACCOUNT | typeof BUSINESS_BANK_ACCOUNT) => void;
    onClose: () => void;
}

/** Asks which kind of bank account to add, unless only a personal one can pay the report. */
export function AddPaymentMethodMenu({
    iouReport,
    shouldShowPersonalBankAccountOption = false,
    onItemSelected,
    ...menu
}: AddPaymentMethodMenuProps) {
    const {translate} = useLocalize();
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    const [introSelected, introSelectedReading] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const [actions] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${iouReport?.reportID}`);
    // An expense report offers a business account. An IOU report does so only if none of its
    // requests is the current user's. With such a request, offersBusiness is false and
    // offersPersonal true, which leaves the personal account alone.
    const offersBusiness = isExpenseReport(iouReport) || (isIOUReport(iouReport) && !hasRequestOf(actions, accountID));
    const offersPersonal = shouldShowPersonalBankAccountOption || isIOUReport(iouReport);
    const isOnlyPersonal = offersPersonal && !offersBusiness;

    const choosePersonal = () => {
        completePaymentOnboarding(CONST.PAYMENT_SELECTED.PBA, introSelected);
        onItemSelected(PERSONAL_BANK_ACCOUNT);
    };

    // The choice waits for introSelected to load, because choosePersonal hands that value to
    // completePaymentOnboarding. Acting earlier would pass it on while still unread.
    const isChosenAtOnce = menu.isVisible && isOnlyPersonal && introSelectedReading.status === 'loaded';
    // As an effect event it sees the latest props without being a dependency, so new callbacks
    // from the parent do not repeat the choice. The effect fires only when isChosenAtOnce turns
    // true.
    const chooseAtOnce = useEffectEvent(() => {
        menu.onClose();
        choosePersonal();
    });
    useEffect(() => {
        if (isChosenAtOnce) {
            chooseAtOnce();
        }
    }, [isChosenAtOnce]);

    // Nothing is drawn even while introSelected is still loading, so a menu with a single item
    // does not flash up.
    if (isOnlyPersonal) {
        return null;
    }
    const personal: PopoverMenuItem = {text: translate('common.personalBankAccount'), icon: icons.bank, onSelected: choosePersonal};
    const business: PopoverMenuItem = {
        text: translate('common.businessBankAccount'),
        icon: icons.building,
        onSelected: () => onItemSelected(BUSINESS_BANK_ACCOUNT),
    };
    return <PopoverMenu {...menu} menuItems={[...(offersPersonal ? [personal] : []), ...(offersBusiness ? [business] : [])]} />;
}
