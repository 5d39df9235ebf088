/*
 * Lets the user pick the account that a wallet transfer goes to, or start adding a new one. The
 * methods and the present choice come from useTransferAccount; picking a row stores its ID and
 * returns to the transfer page.
 */
import {icons} from '@src/assets/icons';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import {MenuItem} from '@src/components/lists/MenuItem';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {chooseTransferAccount} from '@src/libs/actions/payments/PaymentMethodActions';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import {useTransferAccount} from './useTransferAccount';

/**
 * Used by the header and after a choice, so both ways out lead to the same place.
 */
const goBack = () => Navigation.goBack(ROUTES.SETTINGS_WALLET_TRANSFER_BALANCE);

function ChooseTransferAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {methods, chosen} = useTransferAccount();
    // The list works with string values, so IDs are converted on the way in. With nothing chosen
    // the value becomes the text 'undefined', which equals no numeric ID, and no row is marked.
    return (
        <ScreenWrapper testID="ChooseTransferAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('chooseTransferAccountPage.chooseAccount')} onBackButtonPress={goBack} />
            <ChoiceList
                choices={methods.map(({methodID, title, description}) => ({
                    value: String(methodID),
                    text: title,
                    alternateText: description,
                }))}
                value={String(chosen?.methodID)}
                onSelect={(methodID) => {
                    // Turns the text back into a number, '42' into 42, and stores the choice
                    // before leaving the page.
                    chooseTransferAccount(Number(methodID));
                    goBack();
                }}
            />
            <MenuItem
                icon={icons.plus}
                title={translate('paymentMethodList.addNewBankAccount')}
                outerWrapperStyle={styles.pb5}
                onPress={() =>
                    void openPersonalBankAccountSetupView({
                        shouldSetUpUSBankAccount: true,
                        onSuccessFallbackRoute: ROUTES.SETTINGS_WALLET_CHOOSE_TRANSFER_ACCOUNT,
                    })
                }
            />
        </ScreenWrapper>
    );
}

/**
 * The guarded component is the one exported, so the page is reached through the account guard.
 */
export default withAccountGuard(ChooseTransferAccountPage);
