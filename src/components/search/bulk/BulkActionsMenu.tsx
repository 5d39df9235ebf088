/*
 * Joins the ways to pay with the other steps for the selection in one dropdown button.
 * PaymentOptions works out the ways for the first report and passes them to its render function,
 * which filters them and hands them to getEntries. A chosen way comes back through confirmPayment,
 * while the other entries carry their own handlers.
 */
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import {PaymentOptions} from '@src/components/payments/SettlementButton';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {isIOUReport} from '@src/libs/reports/ReportUtils';
import type {StyleProp} from '@src/styles';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {useSearchContext} from '../SearchContext';
import {useBulkEntries} from './useBulkEntries';

/**
 * The only ways to pay that stay on offer when several debts are selected.
 */
const OWN_WAYS: readonly string[] = [CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT, CONST.IOU.PAYMENT_TYPE.ELSEWHERE];
const BELOW_LEFT = {horizontal: 'left', vertical: 'top'} as const;

/** The green button that counts the selected expenses, with all that can be done with them. Payments pass the identity wall. */
export function BulkActionsMenu({queryJSON, small, style}: {queryJSON: SearchQueryJSON; small?: boolean; style?: StyleProp}) {
    const {translate} = useLocalize();
    const {selectedTransactions, areAllMatchingItemsSelected} = useSearchContext();
    const {getEntries, confirmPayment, reports} = useBulkEntries(queryJSON);
    const count = Object.keys(selectedTransactions).length;
    // Is undefined when useBulkEntries yields no reports.
    const [report] = reports;
    // Paying a debt through a workspace leads to that one debt's page.
    const hasSeveralDebts = isIOUReport(report) && reports.length > 1;
    // With one debt all ways pass the filter; with two, only those in OWN_WAYS do. Each entry's
    // text also becomes its value, so the texts should differ from one another.
    return (
        <PaymentOptions iouReport={report} onPress={confirmPayment}>
            {(ways, buttonRef) => (
                <ButtonWithDropdownMenu
                    {...{small, style, buttonRef}}
                    success
                    shouldAlwaysShowDropdownMenu
                    isDisabled={count === 0}
                    anchorAlignment={BELOW_LEFT}
                    customText={
                        areAllMatchingItemsSelected
                            ? translate('search.allMatchingSelected')
                            : translate('workspace.common.selected', {count})
                    }
                    options={getEntries(ways.filter(({value}) => !hasSeveralDebts || OWN_WAYS.includes(value))).map((entry) => ({
                        ...entry,
                        value: entry.text,
                    }))}
                />
            )}
        </PaymentOptions>
    );
}
