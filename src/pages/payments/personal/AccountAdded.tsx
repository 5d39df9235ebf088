/*
 * Confirms that a personal account was added and sends the user on. The stored record of the flow
 * says where to: a report first, then a fallback route, and otherwise just out of the modal. Both
 * ways out, the button and the back arrow, end by clearing that record.
 */
import {use} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {KYCWallRefContext} from '@src/components/payments/KYCWallRefContext';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {resumeInterruptedPayment} from '@src/libs/actions/payments/PaymentMethodActions';
import {clearPersonalBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';

/** The end of adding a personal account. It leads on to whatever waited for one. */
export function AccountAdded() {
    const {translate} = useLocalize();
    const wall = use(KYCWallRefContext);
    const [origin] = useLodex(LODEXKEYS.PERSONAL_BANK_ACCOUNT);
    // With both exitReportID and onSuccessFallbackRoute set, the report wins and no payment is
    // resumed. A wall is handed on only if its route equals the fallback route; otherwise an empty
    // ref takes its place, and the route is still passed.
    const leave = () => {
        if (origin?.exitReportID) {
            Navigation.dismissModalWithReport({reportID: origin.exitReportID});
        } else if (origin?.onSuccessFallbackRoute) {
            // A wall that was left on another screen must not go on with its payment.
            resumeInterruptedPayment(
                wall.current?.route === origin.onSuccessFallbackRoute ? wall : {current: null},
                origin.onSuccessFallbackRoute,
            );
        } else {
            Navigation.dismissModal();
        }
        // Runs after each of the three branches, so the destinations of this flow are not left
        // behind for the next one.
        clearPersonalBankAccount();
    };
    return (
        <InteractiveStepWrapper
            wrapperID="AccountAdded"
            headerTitle={translate('bankAccount.addBankAccount')}
            handleBackButtonPress={() => {
                // The back arrow only closes the modal. It neither opens the report nor resumes a
                // payment, even if the record names one of them.
                Navigation.dismissModal();
                clearPersonalBankAccount();
            }}
        >
            <ConfirmationPage
                animation={LottieAnimations.Fireworks}
                heading={translate('addPersonalBankAccountPage.successTitle')}
                description={translate('addPersonalBankAccountPage.successMessage')}
                buttonText={translate('common.continue')}
                onButtonPress={leave}
            />
        </InteractiveStepWrapper>
    );
}
