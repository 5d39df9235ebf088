import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {ResendCode} from '@src/components/people/ResendCode';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {resendValidateCode} from '@src/libs/actions/people/Session';

interface AnotherCodeProps {
    /** The code was refused: nobody has to wait for another one. */
    isRefused: boolean;
    /** Called when another code has been asked for. */
    onResend: () => void;
}

/** Sends another code to whoever signs in, and says when it has left. */
export function AnotherCode({isRefused, onResend}: AnotherCodeProps) {
    const styles = useThemeStyles();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [wasResent, setWasResent] = useState(false);
    const isSending = account?.loadingForm === CONST.FORMS.RESEND_VALIDATE_CODE_FORM;

    const resend = () => {
        resendValidateCode();
        setWasResent(true);
        onResend();
    };
    return (
        <View style={[styles.gap2, styles.mt3]}>
            {wasResent && !isSending && !isRefused && <DotMessageList type="success" messages={{0: 'signInPage.newCodeSent'}} />}
            <ResendCode isSending={isSending} canSkipWait={isRefused} onPress={resend} />
        </View>
    );
}
