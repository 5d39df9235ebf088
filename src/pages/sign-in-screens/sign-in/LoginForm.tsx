/*
 * Takes the login that opens the sign-in and hands it to beginSignIn, as typed for an e-mail
 * address or as readLogin returns it for other input. The text lives in the login context, while
 * errors, messages and the loading state come from the shared account and session entries. Typing
 * clears whatever an earlier attempt left there. Pressing the button ends in one of three ways: a
 * sign-in begins, an error appears under the field, or beginAnewWith takes over because the reader
 * could not be loaded.
 */
import {useEffect, useRef, useState} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {beginSignIn, clearAccountMessages, clearSessionErrors} from '@src/libs/actions/people/Session';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {StepHeader} from '../layout/StepHeader';
import {AppleSignIn} from '../single-sign-on/AppleSignIn';
import {GoogleSignIn} from '../single-sign-on/GoogleSignIn';
import {beginAnewWith, useLogin} from './LoginContext';

function OtherWays() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One element, placed on both sides of the text below.
    const line = <View style={[styles.flex1, {height: 1, backgroundColor: theme.border}]} />;
    return (
        <>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mv6]}>
                {line}
                <Text style={styles.textLabelSupporting}>{translate('signInPage.orSignInWith')}</Text>
                {line}
            </View>
            <View style={[styles.flexRow, styles.gap2]}>
                <GoogleSignIn />
                <AppleSignIn />
            </View>
        </>
    );
}

/** What it needs to know about the phone numbers of the world is larger than the rest of the page. E-mail addresses do without. */
const loadReader = () => import('./readLogin').catch(() => undefined);

/** Asks who wants to come in. */
export function LoginForm({isVisible}: {isVisible: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {login, setLogin} = useLogin();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [sessionErrors] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.errors});
    const [formError, setFormError] = useState('');
    const [isReading, setIsReading] = useState(false);
    const input = useRef<TextInputElement>(null);
    // Two sources feed this: the local wait for the reader module, and a request on the shared
    // account. The loadingForm check keeps a request that belongs to another form from showing as
    // loading here.
    const isLoading = isReading || (!!account?.isLoading && account.loadingForm === CONST.FORMS.LOGIN_FORM);

    useEffect(() => {
        // The form stays mounted while other steps show, so focus follows isVisible and not just
        // the first mount.
        if (isVisible) {
            input.current?.focus();
        }
    }, [isVisible]);

    // What could not be fetched once is not fetched again before the page is loaded anew.
    useEffect(() => {
        // Fetches the reader ahead of time, at mount and whenever the connection returns. The
        // import in submit then gets the module that is already loaded.
        if (!isOffline) {
            void loadReader();
        }
    }, [isOffline]);

    const change = (text: string) => {
        setLogin(text);
        setFormError('');
        // Checked first, so that ordinary typing does not write to the shared account on every
        // key.
        if (account?.errors || account?.message) {
            clearAccountMessages();
        }
        if (sessionErrors) {
            clearSessionErrors();
        }
    };
    const submit = async () => {
        // pressOnEnter and repeated presses can lead here too, so the state is tested again and
        // not left to the button alone.
        if (isLoading || isOffline) {
            return;
        }
        const typed = login.trim();
        if (Str.isValidEmail(typed)) {
            beginSignIn(typed);
            return;
        }
        setIsReading(true);
        const reader = await loadReader();
        setIsReading(false);
        // loadReader turns a failed import into undefined instead of throwing, so this test is
        // where the failure is handled.
        if (!reader) {
            beginAnewWith(login);
            return;
        }
        // The reader gets the text untrimmed. Its result holds either an error, which is shown
        // under the field with the focus put back there, or the login to begin with.
        const result = reader.readLogin(login);
        if ('error' in result) {
            setFormError(result.error);
            input.current?.focus();
            return;
        }
        beginSignIn(result.login);
    };
    return (
        <View>
            <StepHeader title={translate('signInPage.title')} description={translate('signInPage.startHere')} />
            {!!account?.message && <DotMessageList type="success" messages={{0: account.message}} style={styles.mb4} />}
            {!!sessionErrors && <DotMessageList type="error" messages={sessionErrors} style={styles.mb4} />}
            <TextInput
                ref={input}
                label={translate('loginForm.phoneOrEmail')}
                value={login}
                onChangeText={change}
                errorText={formError || getLatestErrorMessage(account?.errors)}
                hint={isOffline ? translate('common.youAppearToBeOffline') : undefined}
                name="username"
                autoComplete="username"
                autoCapitalize="none"
                autoCorrect={false}
                spellCheck={false}
                inputMode="email"
            />
            <Button
                large
                success
                pressOnEnter={isVisible}
                text={translate('common.continue')}
                isLoading={isLoading}
                isDisabled={isOffline}
                style={styles.mt3}
                onPress={() => void submit()}
            />
            <OtherWays />
        </View>
    );
}
