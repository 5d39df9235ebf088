/*
 * Shows the wallet balance with the fee for moving it out, and starts the transfer. Balance and
 * transfer state come from the store, while the target account comes from useTransferAccount,
 * which reads the picked account from the same WALLET_TRANSFER entry. The fee follows from balance
 * and target, and the button offers the balance less the fee. Submitting hands the target to
 * transferWalletBalance; from then on the page follows the loading, error and success fields of
 * the stored transfer, and swaps the form for a confirmation once the transfer has succeeded and
 * the balance is used up.
 */
import {LottieAnimations} from '@src/assets/animations';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {LeaderLine} from '@src/components/payments/LeaderLine';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {transferWalletBalance} from '@src/libs/actions/payments/PaymentMethodActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {calculateWalletTransferBalanceFee, isWalletActivated} from '@src/libs/payments/PaymentUtils';
import {useTransferAccount} from './useTransferAccount';

/**
 * Compared with two fields below: the stored transfer's paymentMethodType, which words the
 * confirmation, and the current choice's accountType, which words the form.
 */
const {DEBIT_CARD} = CONST.PAYMENT_METHODS;
/**
 * Shared by the header, the not-found link and the confirmation's button, so each way out leads to
 * the wallet.
 */
const toWallet = () => Navigation.goBack(ROUTES.SETTINGS_WALLET);

/** Moves the whole balance to an account or a debit card. */
function TransferBalancePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [wallet] = useLodex(LODEXKEYS.USER_WALLET);
    const [transfer] = useLodex(LODEXKEYS.WALLET_TRANSFER);
    // Falls back from the picked method to the default one, then to the first in the list. It is
    // undefined only when there are no methods, hence the optional reads below.
    const {chosen} = useTransferAccount();
    // A wallet that is not in the store yet counts as 0, so the fee and the comparisons below have
    // a number to work with.
    const balance = wallet?.currentBalance ?? 0;
    // Depends on the type of account, so picking another one can change both the fee and the
    // amount on the button.
    const fee = calculateWalletTransferBalanceFee(balance, chosen?.accountType);
    const error = getLatestErrorMessage(transfer?.errors);

    // An empty balance alone is not enough to turn the user away. A transfer under way or just
    // finished may have brought it to 0, and without the two extra conditions the not-found view
    // would take the place of the progress or the confirmation.
    if (!isWalletActivated(wallet) || (balance <= 0 && !transfer?.shouldShowSuccess && !transfer?.loading)) {
        return (
            <FullPageNotFoundView
                shouldShow
                subtitleKey="transferAmountPage.notHereSubTitle"
                linkTranslationKey="transferAmountPage.goToWallet"
                onLinkPress={toWallet}
            />
        );
    }
    // The confirmation needs both the success flag and an empty balance; with money left, the form
    // stays. The button works only if the balance exceeds the fee: with a balance of 1000 and a
    // fee of 25 it offers 975, but with 25 and 25 it is disabled and its text gets no amount. An
    // error is shown beside the button without disabling it, so the user can submit again.
    return (
        <ScreenWrapper testID="TransferBalancePage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('walletPage.transferBalance')} onBackButtonPress={toWallet} />
            {transfer?.shouldShowSuccess && balance <= 0 ? (
                <ConfirmationPage
                    animation={LottieAnimations.Fireworks}
                    heading={translate('transferAmountPage.transferSuccess')}
                    description={translate(
                        transfer.paymentMethodType === DEBIT_CARD
                            ? 'transferAmountPage.transferDetailDebitCard'
                            : 'transferAmountPage.transferDetailBankAccount',
                    )}
                    buttonText={translate('common.done')}
                    onButtonPress={toWallet}
                />
            ) : (
                <>
                    <ScrollView style={styles.flex1}>
                        <Text style={[styles.amountHero, styles.textAlignCenter, styles.mv6]}>
                            {consult(() => convertToDisplayString(balance))}
                        </Text>
                        <MenuItemWithTopDescription
                            shouldShowRightIcon
                            description={translate('transferAmountPage.whichAccount')}
                            title={chosen?.title}
                            furtherDetails={chosen?.description}
                            onPress={() => Navigation.navigate(ROUTES.SETTINGS_WALLET_CHOOSE_TRANSFER_ACCOUNT)}
                        />
                        <View style={[styles.ph5, styles.mt4, styles.gap3]}>
                            <Text style={styles.textSupporting}>
                                {translate(chosen?.accountType === DEBIT_CARD ? 'transferAmountPage.instant' : 'transferAmountPage.ach')}
                            </Text>
                            <LeaderLine label={translate('transferAmountPage.fee')} amount={consult(() => convertToDisplayString(fee))} />
                        </View>
                    </ScrollView>
                    <FixedFooter>
                        <FormSubmitWithAlert
                            isDecisive
                            buttonText={translate('transferAmountPage.transfer', {
                                amount: balance > fee ? consult(() => convertToDisplayString(balance - fee)) : undefined,
                            })}
                            isDisabled={!chosen || balance <= fee}
                            isLoading={transfer?.loading}
                            isAlertVisible={!!error}
                            message={error}
                            onSubmit={() => chosen && transferWalletBalance(chosen)}
                        />
                    </FixedFooter>
                </>
            )}
        </ScreenWrapper>
    );
}

/**
 * The guarded component is what gets exported, so routes reach the page only through the guard.
 */
export default withAccountGuard(TransferBalancePage);
