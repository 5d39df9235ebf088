/*
 * Shows the code from a link in large type, to be typed or copied into the client where the
 * sign-in began. Below it stands one of three buttons: confirm for somebody already signed in,
 * sign in here for a code of the right form, or the way back for any other code. The page starts
 * no sign-in by itself, and the account ID is used only by the second button.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {signInWithValidateCode} from '@src/libs/actions/people/Session';
import {variables} from '@src/styles';
import Navigation from '@src/libs/Navigation/Navigation';
import {BackToSignInButton} from '../links/BackToSignInButton';
import {NoticePage} from '../links/NoticePage';
import {NoticePicture} from '../links/NoticePicture';
import {NoticeText} from '../links/NoticeText';

/** Shows the code of a link to somebody who began to sign in elsewhere. It signs in here only when asked to, and never over another session. */
export function ValidateCodeModal({accountID, code, isSignedIn}: {accountID: number; code: string; isSignedIn: boolean}) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    // The session is looked at before the code, so somebody signed in gets the confirm button even
    // when the code is well formed. Setting userSelect to all lets one click select the whole
    // code, and breakAll lets a long one wrap.
    return (
        <NoticePage picture={<NoticePicture name="EmailAddress" />} title={translate('validateCodeModal.title')}>
            <Text
                style={[
                    styles.textXXLarge,
                    styles.breakAll,
                    {fontSize: variables.fontSizeHero, lineHeight: variables.lineHeightHero, letterSpacing: 4, userSelect: 'all'},
                ]}
            >
                {code}
            </Text>
            <NoticeText>{translate('validateCodeModal.description')}</NoticeText>
            {isSignedIn && <Button text={translate('common.buttonConfirm')} style={styles.mt3} onPress={Navigation.resetToHome} />}
            {!isSignedIn &&
                (CONST.VALIDATE_CODE_REGEX_STRING.test(code) ? (
                    <Button
                        text={translate('validateCodeModal.signInHere')}
                        style={styles.mt3}
                        onPress={() => void signInWithValidateCode(accountID, code, preferredLocale)}
                    />
                ) : (
                    <BackToSignInButton />
                ))}
        </NoticePage>
    );
}
