import {useEffect, useState} from 'react';
import {useLodex} from '@lodex';
import {DotMessageList} from '@src/components/DotMessageList';
import {Text} from '@src/components/Text';
import {TextLink} from '@src/components/TextLink';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {resendValidateCode} from '@src/libs/actions/Session';
import {MarkedText} from '../layout/MarkedText';

/** How long a code may take before another one can be asked for, in seconds. */
const WAIT = 30;

interface ResendCodeProps {
    /** The code was refused: nobody has to wait for another one. */
    isRefused: boolean;
    /** Called when another code has been asked for. */
    onResend: () => void;
}

/** Offers another magic code after a while. */
export function ResendCode({isRefused, onResend}: ResendCodeProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [secondsLeft, setSecondsLeft] = useState(WAIT);
    const [wasResent, setWasResent] = useState(false);
    const isSending = account?.loadingForm === CONST.FORMS.RESEND_VALIDATE_CODE_FORM;
    const isWaiting = secondsLeft > 0 && !isRefused;

    useEffect(() => {
        if (!isWaiting) {
            return undefined;
        }
        const timer = window.setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
        return () => window.clearTimeout(timer);
    }, [isWaiting, secondsLeft]);

    const resend = () => {
        if (isSending) {
            return;
        }
        resendValidateCode();
        setWasResent(true);
        setSecondsLeft(WAIT);
        onResend();
    };
    const timeRemaining = `0:${String(secondsLeft).padStart(2, '0')}`;
    return (
        <View style={[styles.gap2, styles.mt3]}>
            {wasResent && !isSending && !isRefused && <DotMessageList type="success" messages={{0: 'signInPage.newCodeSent'}} />}
            <Text style={styles.textLabelSupporting}>
                {translate('validateCodeForm.magicCodeNotReceived')}{' '}
                {isWaiting ? (
                    <MarkedText html={translate('validateCodeForm.requestNewCode', {timeRemaining})} style={styles.textLabelSupporting} />
                ) : (
                    <TextLink style={styles.textLabel} onPress={resend}>
                        {translate('validateCodeForm.requestNewCodeAfterErrorOccurred')}
                    </TextLink>
                )}
            </Text>
        </View>
    );
}
