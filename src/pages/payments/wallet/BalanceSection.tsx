/*
 * Shows the wallet balance and offers actions that depend on the wallet's state. An activated
 * wallet gets statement and transfer buttons, a wallet held up by its identity check gets a
 * banner, and any other gets the button to enable it. Wallet errors and terms errors come from two
 * stored records but are shown, and dismissed, together.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Banner} from '@src/components/feedback/Banner';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearWalletError, resetWalletTransfer} from '@src/libs/actions/payments/PaymentMethodActions';
import {clearWalletTermsError, setKYCWallSource} from '@src/libs/actions/payments/WalletActions';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isWalletActivated} from '@src/libs/payments/PaymentUtils';
import {clearPersonalBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import {getCurrentPeriod} from './periods';
import {useUnlessRefused} from '@src/components/people/useUnlessRefused';

/** The balance and what can be done with it; before that, the way to enable the wallet. */
export function BalanceSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const unlessRefused = useUnlessRefused();
    const [wallet] = useLodex(LODEXKEYS.USER_WALLET);
    const [termsErrors] = useLodex(LODEXKEYS.WALLET_TERMS, {selector: (terms) => terms?.errors});
    const [isValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    // A wallet that hasn't loaded, or has no balance yet, counts as 0, which also keeps the
    // transfer button disabled.
    const {currentBalance = 0, isPendingOnfidoResult, hasFailedOnfido} = wallet ?? {};
    const isEnabled = isWalletActivated(wallet);
    // Activation outweighs the identity check: an enabled wallet is never held up, even if one of
    // the flags is still set. Together with isEnabled this gives three exclusive states, so the
    // enable button and the banner can't appear at once.
    const isHeldUp = !isEnabled && (!!isPendingOnfidoResult || !!hasFailedOnfido);

    // Clears the personal bank account data and records where the flow was started before it
    // navigates, so the next page doesn't open on what an earlier attempt left behind.
    const enable = () => {
        clearPersonalBankAccount();
        setKYCWallSource(CONST.KYC_WALL_SOURCE.ENABLE_WALLET);
        // A user who isn't validated, or whose account hasn't loaded, is sent to verification
        // first.
        Navigation.navigate(isValidated ? ROUTES.SETTINGS_ENABLE_PAYMENTS : ROUTES.SETTINGS_WALLET_VERIFY_ACCOUNT);
    };
    // The previous transfer's state is reset before the page opens; in the other order the page
    // could first render with the old state.
    const transfer = () => {
        resetWalletTransfer();
        Navigation.navigate(ROUTES.SETTINGS_WALLET_TRANSFER_BALANCE);
    };
    // Both sources must be cleared, because the message area shows their errors merged and would
    // stay open if one kept its own.
    const dismissErrors = () => {
        clearWalletError();
        clearWalletTermsError();
    };
    // In the merged errors a terms error replaces a wallet error with the same key. The transfer
    // button needs a balance above 0, so it is disabled at 0 and below. If an identity check is
    // flagged as both pending and failed, the banner shows the failure text.
    return (
        <Section title={translate('walletPage.tallivoWallet')} subtitle={translate('walletPage.sendAndReceiveMoney')}>
            <OfflineWithFeedback
                errors={{...wallet?.errors, ...termsErrors}}
                errorRowStyles={[styles.ph5, styles.pt2]}
                onClose={dismissErrors}
            >
                <View
                    style={[
                        styles.flexRow,
                        styles.flexWrap,
                        styles.alignItemsCenter,
                        styles.justifyContentBetween,
                        styles.gap4,
                        styles.ph5,
                    ]}
                >
                    <View>
                        <Text style={styles.textLabelSupporting}>{translate('walletPage.balance')}</Text>
                        <Text style={styles.amountHero}>{consult(() => convertToDisplayString(currentBalance))}</Text>
                    </View>
                    {isEnabled && (
                        <View style={[styles.flexRow, styles.flexWrap, styles.mw100, styles.gap2]}>
                            <Button
                                text={translate('statementPage.title')}
                                onPress={() => Navigation.navigate(ROUTES.WALLET_STATEMENT_WITH_DATE.getRoute(getCurrentPeriod()))}
                            />
                            <Button
                                icon={icons.transfer}
                                text={translate('walletPage.transferBalance')}
                                isDisabled={currentBalance <= 0}
                                onPress={unlessRefused(transfer)}
                            />
                        </View>
                    )}
                    {!isEnabled && !isHeldUp && (
                        <Button success text={translate('walletPage.enableWallet')} onPress={unlessRefused(enable)} />
                    )}
                </View>
            </OfflineWithFeedback>
            {isHeldUp && (
                <Banner
                    shouldShowIcon
                    icon={icons.info}
                    text={translate(hasFailedOnfido ? 'walletPage.walletActivationFailed' : 'walletPage.walletActivationPending')}
                    containerStyles={[styles.mh5, styles.mt3]}
                />
            )}
        </Section>
    );
}
