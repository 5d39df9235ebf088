/*
 * Leads a visitor through signing in with a single form whose step follows from the stored account
 * and credentials. Without a stored login it asks for one; with one it asks for the code, or
 * offers to join if the account is known not to exist. The button calls the matching session
 * action, and the form moves on when the stored data changes, not when the call returns.
 */
import {useState} from 'react';
import {useLodex} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {beginSignIn, signIn, signUpUser} from '@src/libs/actions/Session';
import {getLatestErrorMessage} from '@src/libs/ErrorUtils';
import {Button} from '@src/components/Button';
import {FormHelpMessage} from '@src/components/FormHelpMessage';
import {Text} from '@src/components/Text';
import {TextInput} from '@src/components/TextInput';
import {View} from '@src/components/View';

/** Asks for a login, and then for the code that it was sent. */
export function SignInForm() {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [login, setLogin] = useState('');
    const [code, setCode] = useState('');
    // The comparison with false is strict: while accountExists is still undefined the account does
    // not count as new, and the form asks for a code. Without a stored login neither this nor
    // needsCode holds, whatever the account says.
    const isNew = !!credentials?.login && account?.accountExists === false;
    const needsCode = !!credentials?.login && !isNew;

    // The branches follow the same order as the button's label: join, then sign in, then continue.
    // Keep both in line, or the button would do something other than it says.
    const submit = () => {
        if (isNew) {
            signUpUser(preferredLocale);
        } else if (needsCode) {
            void signIn(code, preferredLocale);
        } else {
            // Spaces around the login are dropped only here, on submit, so the field keeps showing
            // exactly what was typed.
            beginSignIn(login.trim());
        }
    };
    // Both inputs stand in the same place in the tree. Their different keys make React mount a new
    // field for the code instead of reusing the login field, so autoFocus takes effect again.
    return (
        <View role="main" style={[styles.flex1, styles.appBG, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <View style={[styles.gap4, {width: '100%', maxWidth: 360}]}>
                <Text role="heading" aria-level={1} style={styles.textHeadline}>
                    {translate('welcomeText.getStarted')}
                </Text>
                {needsCode ? (
                    <TextInput key="code" label={translate('form.magicCode')} value={code} onChangeText={setCode} autoFocus />
                ) : (
                    !isNew && (
                        <TextInput
                            key="login"
                            label={translate('loginForm.phoneOrEmail')}
                            value={login}
                            onChangeText={setLogin}
                            autoFocus
                        />
                    )
                )}
                {isNew && <Text>{credentials?.login}</Text>}
                <FormHelpMessage message={getLatestErrorMessage(account?.errors)} />
                <Button
                    success
                    large
                    pressOnEnter
                    isLoading={account?.isLoading}
                    text={translate(isNew ? 'welcomeSignUpForm.join' : needsCode ? 'common.signIn' : 'common.continue')}
                    onPress={submit}
                />
            </View>
        </View>
    );
}
