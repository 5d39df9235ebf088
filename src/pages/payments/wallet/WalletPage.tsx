/*
 * Lays out the wallet's sections and refreshes the payment methods whenever there is a connection.
 * The sections take no props from here, so the page hands them no result of the request.
 */
import {useEffect} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getPaymentMethods} from '@src/libs/actions/payments/PaymentMethodActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {AssignedCardsSection} from './AssignedCardsSection';
import {BalanceSection} from './BalanceSection';
import {BankAccountsSection} from './BankAccountsSection';

/** The user's balance, bank accounts and cards. */
export default function WalletPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The back button appears in the narrow layout only, where it pops to the sidebar.
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isOffline} = useNetwork();
    // Runs on opening and again when the connection changes. Opened offline, the page asks for
    // nothing; once isOffline turns false, the effect runs again and makes the request that was
    // skipped.
    useEffect(() => {
        if (!isOffline) {
            getPaymentMethods();
        }
    }, [isOffline]);
    return (
        <ScreenWrapper testID="WalletPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('common.wallet')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <BalanceSection />
                <BankAccountsSection />
                <AssignedCardsSection />
            </ScrollView>
        </ScreenWrapper>
    );
}
