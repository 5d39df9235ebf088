import {useCodeCountdown} from '@src/hooks/timing/useCodeCountdown';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {MarkedText} from '@src/components/controls/MarkedText';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';

interface ResendCodeProps {
    onPress: () => void;
    /** A code is on its way. */
    isSending: boolean;
    /** No code came, or the one that came was refused: nobody has to wait for another one. */
    canSkipWait: boolean;
}

/** Offers another magic code after a while. */
export function ResendCode({onPress, isSending, canSkipWait}: ResendCodeProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML, wordSpace} = useLocalize();
    const {timeRemaining, restart} = useCodeCountdown(canSkipWait);

    const resend = () => {
        if (!isSending) {
            restart();
            onPress();
        }
    };
    return (
        <Text style={styles.textLabelSupporting}>
            {translate('validateCodeForm.magicCodeNotReceived')}
            {wordSpace}
            {timeRemaining ? (
                <MarkedText html={translateHTML('validateCodeForm.requestNewCode', {timeRemaining})} style={styles.textLabelSupporting} />
            ) : (
                <TextLink style={styles.textLabel} onPress={resend}>
                    {translate('validateCodeForm.requestNewCodeAfterErrorOccurred')}
                </TextLink>
            )}
        </Text>
    );
}
