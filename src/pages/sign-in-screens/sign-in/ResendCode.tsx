/*
 * Shows the time left until another magic code can be requested, then a link that requests it. The
 * countdown comes from useCodeCountdown, which is told about a refusal, and the sending state from
 * the shared account. A press on the link sends the request, starts the countdown again and tells
 * the parent.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {MarkedText} from '@src/components/controls/MarkedText';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCodeCountdown} from '@src/hooks/timing/useCodeCountdown';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {resendValidateCode} from '@src/libs/actions/people/Session';

interface ResendCodeProps {
    /** The code was refused: nobody has to wait for another one. */
    isRefused: boolean;
    /** Called when another code has been asked for. */
    onResend: () => void;
}

/** Offers another magic code after a while. */
export function ResendCode({isRefused, onResend}: ResendCodeProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const {timeRemaining, restart} = useCodeCountdown(isRefused);
    // Nothing sets this back to false, so it lasts as long as the component is mounted. The
    // success message also waits until sending is over, and gives way when a code is refused.
    const [wasResent, setWasResent] = useState(false);
    const isSending = account?.loadingForm === CONST.FORMS.RESEND_VALIDATE_CODE_FORM;

    // The link has no disabled state, so a second press during sending is stopped here. Otherwise
    // it would send a second request and start the countdown over.
    const resend = () => {
        if (isSending) {
            return;
        }
        resendValidateCode();
        setWasResent(true);
        restart();
        onResend();
    };
    return (
        <View style={[styles.gap2, styles.mt3]}>
            {wasResent && !isSending && !isRefused && <DotMessageList type="success" messages={{0: 'signInPage.newCodeSent'}} />}
            <Text style={styles.textLabelSupporting}>
                {translate('validateCodeForm.magicCodeNotReceived')}{' '}
                {timeRemaining ? (
                    <MarkedText
                        html={translateHTML('validateCodeForm.requestNewCode', {timeRemaining})}
                        style={styles.textLabelSupporting}
                    />
                ) : (
                    <TextLink style={styles.textLabel} onPress={resend}>
                        {translate('validateCodeForm.requestNewCodeAfterErrorOccurred')}
                    </TextLink>
                )}
            </Text>
        </View>
    );
}
