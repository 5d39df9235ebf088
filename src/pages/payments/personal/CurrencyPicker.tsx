/*
 * Shows the currency as a row that opens a pane with a list to choose from. The component holds no
 * choice of its own: the value comes from the caller, and a selection goes straight back to it.
 */
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {RowWithPane} from '@src/components/forms/RowWithPane';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getCurrencySymbol} from '@src/libs/formats/CurrencyUtils';

/** The currency of an account abroad. Another one brings other questions, so it can't be changed offline. */
export function CurrencyPicker({value, onInputChange}: {value: string; onInputChange: (currency: string) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The symbol is looked up inside consult, here and not in a plain call, and only if there is a
    // value: '' stays an empty title, while 'EUR' becomes 'EUR - ' followed by its symbol.
    const consult = useRule();
    return (
        <View style={styles.mhn5}>
            <RowWithPane
                title={value && `${value} - ${consult(() => getCurrencySymbol(value))}`}
                description={translate('common.currency')}
            >
                {(close) => (
                    <FullPageOfflineBlockingView>
                        <View style={styles.ph5}>
                            <StepHeading>{translate('addPersonalBankAccount.currencyHeader')}</StepHeading>
                        </View>
                        <CurrencySelectionList
                            searchInputLabel={translate('common.search')}
                            initiallySelectedCurrencyCode={value}
                            excludedCurrencies={CONST.CORPAY_FIELDS.EXCLUDED_CURRENCIES}
                            onSelect={({currencyCode}) => {
                                // The pane closes before the caller hears of the choice. The
                                // caller may react by replacing the whole step, this row included,
                                // so closing comes first. Choosing the current currency is
                                // reported too; the caller has to compare if that matters.
                                close();
                                onInputChange(currencyCode);
                            }}
                        />
                    </FullPageOfflineBlockingView>
                )}
            </RowWithPane>
        </View>
    );
}
