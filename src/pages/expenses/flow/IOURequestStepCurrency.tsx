/*
 * Lets the user pick a currency for an expense and delivers the choice in one of two ways. Coming
 * from the confirmation, the code travels back as a query parameter in the backTo address and no
 * draft is touched. Otherwise it is written to the draft, and the step closes.
 */
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {changeDraftCurrency, setDraftCurrency} from '@src/libs/actions/expenses/draft';
import {getCurrency} from '@src/libs/expenses/TransactionUtils';
import {isValidCurrencyCode} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {defineStep} from './defineStep';
import type {StepBodyProps} from './useStep';

function CurrencyStep({step: {expense, params, policy, isEditing, goBack}}: StepBodyProps) {
    const {transactionID, pageIndex, backTo, currency: named} = params;
    const {translate} = useLocalize();
    const consult = useRule();
    const [recentCurrencies] = useLodex(LODEXKEYS.RECENTLY_USED_CURRENCIES);
    // A code in the address goes before the expense's own, but only if it is valid.
    const current = named && consult(() => isValidCurrencyCode(named)) ? named : getCurrency(expense);

    const choose = (currency: string) => {
        if (pageIndex === CONST.IOU.PAGE_INDEX.CONFIRM) {
            // Splits at the first question mark only: "a?b=1&c=2" gives "a" and "b=1&c=2". Without
            // a query the parameters start out blank, and without backTo the path is undefined and
            // goBack gets no address.
            const [path, query] = backTo?.split(/\?(.*)/) ?? [];
            const search = new URLSearchParams(query);
            // Replaces a currency already in the query, so repeated choices don't pile up.
            search.set('currency', currency);
            Navigation.goBack(path && `${path}?${search.toString()}`, {compareParams: false});
            return;
        }
        setDraftCurrency(transactionID, currency, isEditing);
        // An edit stops at the draft's currency, which AmountStep reads from there. A new expense
        // needs the further change only if the currency really differs.
        if (!isEditing && currency !== expense.currency) {
            changeDraftCurrency(expense, currency, policy);
        }
        goBack();
    };
    return (
        <CurrencySelectionList
            searchInputLabel={translate('common.search')}
            recentlyUsedCurrencies={recentCurrencies}
            initiallySelectedCurrencyCode={current.toUpperCase()}
            onSelect={({currencyCode}) => choose(currencyCode)}
            shouldSingleExecuteRowSelect
        />
    );
}

export default defineStep('common.selectCurrency', CurrencyStep);
