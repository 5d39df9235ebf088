/*
 * Wraps the settlement button with fixed settings for a payment started by the user and reports
 * the chosen method to onPay.
 */
import {SettlementButton} from '@src/components/payments/SettlementButton';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import {useRule} from '@src/hooks/useRule';

interface PayButtonProps {
    chatReportID: string;
    currency: string;
    /**
     * Left out where the sum isn't known yet, as in AmountStep; the label then gets no amount. A 0
     * is formatted like any other.
     */
    amount?: number;
    isLoading?: boolean;
    /**
     * The method may be undefined, so callers must cope with a press that names none.
     */
    onPay: (method: PaymentMethodType | undefined) => void;
}

/** Pays somebody who has not asked for it, at the foot of a step. */
export function PayButton({amount, onPay, ...button}: PayButtonProps) {
    const consult = useRule();
    const formattedAmount = amount === undefined ? '' : consult(() => convertToDisplayString(amount, button.currency));
    return (
        <SettlementButton
            {...button}
            formattedAmount={formattedAmount}
            large
            pressOnEnter
            shouldShowPersonalBankAccountOption
            onPress={(method) => onPay(method)}
        />
    );
}
