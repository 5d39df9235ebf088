/*
 * Draws three screens of the wallet flow: a failed identity check, the verdict on activation, and
 * the wait for the wallet's record. They share one frame and differ in where the back button leads
 * and in what stands inside. The activation screen reads the wallet to choose its verdict, and the
 * stored terms to decide whether its button merely goes back or resumes an interrupted payment.
 */
import {use} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {KYCWallRefContext} from '@src/components/payments/KYCWallRefContext';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {resumeInterruptedPayment} from '@src/libs/actions/payments/PaymentMethodActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isWalletActivated} from '@src/libs/payments/PaymentUtils';
import type {UserWallet} from '@src/types/lodex/payments/Wallet';

/**
 * Names the wallet settings as the place to go back to, while the other two screens go back
 * without naming a route.
 */
const toWallet = () => Navigation.goBack(ROUTES.SETTINGS_WALLET);

export function FailedKYC({title}: {title: string}) {
    // The translated message is HTML with an email address filled in, so it needs RenderHTML; a
    // plain text control would show the tags.
    const styles = useThemeStyles();
    const {translateHTML} = useLocalize();
    return (
        <InteractiveStepWrapper wrapperID="EnablePaymentsPage" headerTitle={title} handleBackButtonPress={toWallet}>
            <View style={styles.ph5}>
                <RenderHTML html={translateHTML('additionalDetailsStep.failedKYCMessage', {valetorEmail: CONST.EMAIL.VALETOR})} />
            </View>
        </InteractiveStepWrapper>
    );
}

/** Tells whether the wallet can pay now, and leads back to what waited for it. */
export function ActivateStep({userWallet}: {userWallet: UserWallet}) {
    const {translate} = useLocalize();
    const wall = use(KYCWallRefContext);
    // While the terms are absent, both optional reads give undefined. The button then offers to
    // continue to a transfer and resumes the payment.
    const [terms] = useLodex(LODEXKEYS.WALLET_TERMS);
    // Then a wall that was left earlier must not go on with its payment.
    const isForItsOwnSake = !terms?.chatReportID && terms?.source === CONST.KYC_WALL_SOURCE.ENABLE_WALLET;
    // A chat report outweighs the source. With one, the button says continueToPayment and resumes,
    // even if the source is ENABLE_WALLET. Without one, ENABLE_WALLET gives common.continue and
    // goes back, and any other source gives continueToTransfer and resumes.
    const goOnText = terms?.chatReportID ? 'activateStep.continueToPayment' : 'activateStep.continueToTransfer';
    // Only the activated wallet gets a button text and a handler; otherwise the frame's back
    // button is the way on.
    return (
        <InteractiveStepWrapper
            wrapperID="EnablePaymentsPage"
            headerTitle={translate('activateStep.headerTitle')}
            handleBackButtonPress={() => Navigation.goBack()}
        >
            {isWalletActivated(userWallet) ? (
                <ConfirmationPage
                    animation={LottieAnimations.Fireworks}
                    heading={translate('activateStep.activatedTitle')}
                    description={translate('activateStep.activatedMessage')}
                    buttonText={translate(isForItsOwnSake ? 'common.continue' : goOnText)}
                    onButtonPress={() => (isForItsOwnSake ? Navigation.goBack() : resumeInterruptedPayment(wall))}
                />
            ) : (
                <ConfirmationPage
                    animation={LottieAnimations.ReviewingBankInfo}
                    heading={translate('activateStep.checkBackLaterTitle')}
                    description={translate('activateStep.checkBackLaterMessage')}
                />
            )}
        </InteractiveStepWrapper>
    );
}

/** The frame while the wallet's record is awaited. */
export function WalletLoading() {
    // The indicator sits inside the offline view, since the awaited record can't arrive without a
    // connection.
    const {translate} = useLocalize();
    return (
        <InteractiveStepWrapper
            wrapperID="EnablePaymentsPage"
            headerTitle={translate('activateStep.headerTitle')}
            handleBackButtonPress={() => Navigation.goBack()}
        >
            <FullPageOfflineBlockingView>
                <FullScreenLoadingIndicator />
            </FullPageOfflineBlockingView>
        </InteractiveStepWrapper>
    );
}
