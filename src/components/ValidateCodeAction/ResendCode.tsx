import {useEffect, useState} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {Text} from '../Text';
import {TextLink} from '../TextLink';
import {TextWithLinks} from '../TextWithLinks';

interface ResendCodeProps {
    onPress: () => void;
    /** A code is on its way. */
    isSending: boolean;
    /** No code came, or the one that came was refused: nobody has to wait for another one. */
    canSkipWait: boolean;
}

/** How long a code may take before another one can be asked for, in seconds. */
const WAIT = 30;

/** Offers another code after a while. */
export function ResendCode({onPress, isSending, canSkipWait}: ResendCodeProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [secondsLeft, setSecondsLeft] = useState(WAIT);
    const isWaiting = secondsLeft > 0 && !canSkipWait;
    useEffect(() => {
        if (!isWaiting) {
            return undefined;
        }
        const timer = window.setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
        return () => window.clearTimeout(timer);
    }, [isWaiting, secondsLeft]);

    if (isWaiting) {
        const timeRemaining = `0:${String(secondsLeft).padStart(2, '0')}`;
        return <TextWithLinks style={styles.textLabelSupporting} html={translate('validateCodeForm.requestNewCode', {timeRemaining})} />;
    }
    return (
        <Text style={styles.textLabelSupporting}>
            {translate('validateCodeForm.magicCodeNotReceived')}{' '}
            <TextLink
                style={styles.textLabel}
                onPress={() => {
                    if (!isSending) {
                        setSecondsLeft(WAIT);
                        onPress();
                    }
                }}
            >
                {translate('validateCodeForm.requestNewCodeAfterErrorOccurred')}
            </TextLink>
        </Text>
    );
}
