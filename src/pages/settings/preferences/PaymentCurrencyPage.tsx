/*
 * Lets the user pick the currency of the personal workspace that usePaymentCurrency finds. A pick
 * is saved through the general settings of that workspace, and the page closes whether or not
 * anything was saved.
 */
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {usePaymentCurrency} from './usePaymentCurrency';

/** The currency of the user's own expenses. */
export default function PaymentCurrencyPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Without a personal workspace policyID is undefined, while currency still has a value,
    // because the hook falls back to USD. So a currency on show doesn't prove that there is a
    // workspace to save it to.
    const {policyID, policyName, currency} = usePaymentCurrency();
    return (
        <ScreenWrapper testID="PaymentCurrencyPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('billingCurrency.paymentCurrency')} />
            <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{translate('billingCurrency.paymentCurrencyDescription')}</Text>
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={currency}
                shouldSingleExecuteRowSelect
                onSelect={({currencyCode}) => {
                    // Saves only a real change to an existing workspace: with EUR set, picking EUR
                    // again sends nothing, and picking USD does.
                    if (policyID && currencyCode !== currency) {
                        updateGeneralSettings(policyID, policyName, currencyCode);
                    }
                    Navigation.goBack();
                }}
            />
        </ScreenWrapper>
    );
}
