/*
 * Shows two checkboxes and a submit button, and sends the acceptance only when both are ticked.
 * The ticks live in local state, while the loading flag, the service's errors and the report ID
 * come from the stored wallet terms. The labels are small components of their own because they
 * render HTML with links. A parent that wants to act after sending passes onSent.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {acceptWalletTerms, resetWalletAdditionalDetailsDraft} from '@src/libs/actions/payments/WalletActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';

/**
 * Kept at module level, like the label below, because the checkbox receives it as a component
 * type; an inline function would be a new type on each render and remount the label.
 */
function HaveReadAndAgreeLabel() {
    const {translateHTML} = useLocalize();
    return <RenderHTML html={translateHTML('termsStep.haveReadAndAgree')} />;
}

function AgreeToTheLabel() {
    const {translateHTML} = useLocalize();
    const [programID] = useLodex(LODEXKEYS.USER_WALLET, {selector: (wallet) => wallet?.walletProgramID});
    const {BANCORP_WALLET_AGREEMENT_URL, WALLET_AGREEMENT_URL} = CONST.OLD_DECK_PUBLIC_URLS;
    // Any other program ID, and also undefined while no wallet is stored, leads to the general
    // agreement.
    const walletAgreementUrl = programID === CONST.WALLET.BANCORP_WALLET_PROGRAM_ID ? BANCORP_WALLET_AGREEMENT_URL : WALLET_AGREEMENT_URL;
    return <RenderHTML html={translateHTML('termsStep.agreeToThe', {walletAgreementUrl})} />;
}

/** The two agreements, and the button that enables the wallet once both are ticked. */
export function Agreements({onSent}: {onSent?: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [terms] = useLodex(LODEXKEYS.WALLET_TERMS);
    const [hasRead, setHasRead] = useState(false);
    const [hasAgreed, setHasAgreed] = useState(false);
    // Holds back the complaint until the first press. It is not reset, so unticking a box later
    // brings the message back at once.
    const [wasPressed, setWasPressed] = useState(false);
    const hasAcceptedTerms = hasRead && hasAgreed;
    // The reminder about the boxes takes precedence over an error from the service, which shows
    // only before the first press or with both boxes ticked.
    const message = wasPressed && !hasAcceptedTerms ? translate('common.error.acceptTerms') : getLatestErrorMessage(terms?.errors);

    // With one box ticked, a press merely sets wasPressed, and the reminder appears on the next
    // render.
    const submit = () => {
        setWasPressed(true);
        if (hasAcceptedTerms) {
            // Nothing here waits for the outcome; onSent means that the request was started, not
            // that it succeeded. It comes last because the parent may navigate away in it.
            acceptWalletTerms({hasAcceptedTerms, reportID: terms?.chatReportID});
            resetWalletAdditionalDetailsDraft();
            onSent?.();
        }
    };
    return (
        <View style={[styles.flexGrow1, styles.gap4, styles.mt5]}>
            <CheckboxWithLabel
                value={hasRead}
                LabelComponent={HaveReadAndAgreeLabel}
                accessibilityLabel={translate('termsStep.haveReadAndAgreePlain')}
                onInputChange={setHasRead}
            />
            <CheckboxWithLabel
                value={hasAgreed}
                LabelComponent={AgreeToTheLabel}
                accessibilityLabel={translate('termsStep.agreeToThePlain')}
                onInputChange={setHasAgreed}
            />
            <FormSubmitWithAlert
                isDecisive
                buttonText={translate('termsStep.enablePayments')}
                isLoading={terms?.isLoading}
                isAlertVisible={!!message}
                message={message}
                containerStyles={[styles.flexGrow1, styles.justifyContentEnd]}
                onSubmit={submit}
            />
        </View>
    );
}
