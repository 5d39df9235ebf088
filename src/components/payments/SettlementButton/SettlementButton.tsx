/*
 * Draws the entries of PaymentOptions as one button with a menu. In the split form, picking an
 * entry in the menu usually just changes what the main part stands for, and a press on the main
 * part carries it out. What is chosen at first comes from the last payment method, except for
 * expense reports, which start with the first entry. Invoices with several entries get a plain
 * menu that acts at once.
 */
import {useState} from 'react';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import type {ButtonWithDropdownMenuProps} from '@src/components/controls/ButtonWithDropdownMenu';
import type {AnchorAlignment} from '@src/components/layers/Popover';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {isExpenseReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {PaymentOptions} from './PaymentOptions';
import type {BoundPaymentOption, PaymentOptionsProps} from './PaymentOptions';

const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const {APPROVE} = CONST.IOU.REPORT_ACTION_TYPE;
const MENU_WIDTH = 336;

type Look = Pick<
    ButtonWithDropdownMenuProps<string>,
    'small' | 'large' | 'isDisabled' | 'isLoading' | 'pressOnEnter' | 'style' | 'success'
>;

export interface SettlementButtonProps extends Omit<PaymentOptionsProps, 'children'>, Look {
    paymentMethodDropdownAnchorAlignment?: AnchorAlignment;
}

/** Pays or approves. The caption always says what a press does, and the menu has the other ways. */
export function SettlementButton({
    small,
    large,
    isDisabled,
    isLoading,
    pressOnEnter,
    style,
    success = true,
    paymentMethodDropdownAnchorAlignment,
    ...payment
}: SettlementButtonProps) {
    const {iouReport, formattedAmount, shouldUseShortForm} = payment;
    const {translate} = useLocalize();
    // Lasts as long as the component and goes before the remembered method, also for expense
    // reports.
    const [picked, setPicked] = useState<string>();
    // Reports without a workspace share this ID as their key among the remembered methods.
    const policyID = iouReport?.policyID ?? CONST.POLICY.ID_FAKE;
    const [last] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {selector: (methods) => methods?.[policyID]}, [policyID]);
    // The store holds either a plain name or an object: 'Elsewhere' and {lastUsed: {name:
    // 'Elsewhere'}} both give 'Elsewhere'.
    const lastUsed = typeof last === 'string' ? last : last?.lastUsed?.name;
    // A workspace says itself how it pays, whatever was marked as paid the last time
    const preferred = picked ?? (isExpenseReport(iouReport) ? undefined : lastUsed);
    const payText = formattedAmount ? translate('iou.settlePayment', {formattedAmount}) : translate('iou.pay');
    // An approval brings its own text. The other ways to pay share one caption, which also serves
    // when there is no option.
    const getCaption = (option: BoundPaymentOption | undefined) => {
        if (option?.value === APPROVE) {
            return option.text;
        }
        // The short form drops the amount from this caption alone.
        return option?.value === ELSEWHERE
            ? translate('iou.payElsewhere', {formattedAmount: shouldUseShortForm ? undefined : formattedAmount})
            : payText;
    };

    return (
        <PaymentOptions {...payment}>
            {(options, buttonRef) => {
                const shared = {
                    small,
                    large,
                    isDisabled,
                    isLoading,
                    pressOnEnter,
                    style,
                    success,
                    isDecisive: true,
                    buttonRef,
                    menuWidth: MENU_WIDTH,
                    anchorAlignment: paymentMethodDropdownAnchorAlignment,
                };
                // Who pays an invoice, and from which account, is asked each time.
                if (isInvoiceReport(iouReport) && options.length > 1) {
                    // The entries keep their own handlers here, so a choice in the menu goes
                    // straight to the checks. An invoice with a single entry has nothing to ask
                    // and takes the split button below.
                    return <ButtonWithDropdownMenu {...shared} customText={payText} options={options} />;
                }
                // One that is disabled without a connection stays the chosen one: no other may slip under the finger
                const chosen = options.find(({value}) => value === preferred) ?? options[0];
                // With ACH and Elsewhere on offer and no preference, ACH comes first and is
                // chosen. The menu gets copies whose handler just calls setPicked, which need not
                // wait for the menu to close; entries with shouldUpdateSelectedIndex set to false
                // keep acting directly. The main press uses chosen from the unchanged list, as the
                // copy's handler would merely pick the entry again. With an empty list the press
                // does nothing.
                return (
                    <ButtonWithDropdownMenu
                        {...shared}
                        isSplitButton
                        customText={getCaption(chosen)}
                        selectedValue={chosen?.value}
                        options={options.map((option) =>
                            option.shouldUpdateSelectedIndex === false
                                ? option
                                : {...option, shouldCallAfterModalHide: false, onSelected: () => setPicked(option.value)},
                        )}
                        onPress={() => chosen?.onSelected?.()}
                    />
                );
            }}
        </PaymentOptions>
    );
}
