/*
 * Tells that the code of a link has expired and, if a login is still stored in the credentials,
 * offers to send another one. Without a login the sentence closes after its description, and the
 * button below is the only way on.
 */
import {useLodex} from '@src/hooks/useLodex';
import {TextLink} from '@src/components/controls/TextLink';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {resendValidateCode} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {BackToSignInButton} from '../links/BackToSignInButton';
import {NoticePage} from '../links/NoticePage';
import {NoticePicture} from '../links/NoticePicture';
import {NoticeText} from '../links/NoticeText';

/** Says that the code of a link no longer counts. On the device where the sign-in began, another one can be asked for. */
export function ExpiredValidateCodeModal() {
    const {translate, wordSpace, fullStop} = useLocalize();
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    // An undefined or empty login hides both the words before the link and the link itself; the
    // full stop ends the sentence in either case.
    const login = credentials?.login;
    // The new code is asked for first. Going back is then handed to the microtask queue instead of
    // being called at once, so this handler finishes before the page is left.
    const requestCode = () => {
        resendValidateCode(login);
        Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.goBack(ROUTES.HOME, {compareParams: false}));
    };
    return (
        <NoticePage picture={<NoticePicture name="Stopwatch" />} title={translate('validateCodeModal.expiredCodeTitle')}>
            <NoticeText>
                {translate('validateCodeModal.expiredCodeDescription')}
                {login && (
                    <>
                        {translate('validateCodeModal.or')}
                        {wordSpace}
                        <TextLink onPress={requestCode}>{translate('validateCodeModal.requestOneHere')}</TextLink>
                    </>
                )}
                {fullStop}
            </NoticeText>
            <BackToSignInButton />
        </NoticePage>
    );
}
