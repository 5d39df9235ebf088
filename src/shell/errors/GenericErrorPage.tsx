/*
 * Offers the ways on after a crash: refreshing, signing out for those with a session, and writing
 * to support. Refreshing passes through refreshPage, which draws the tree again by onReset or
 * reloads the page; an error about a part that failed to load goes straight to the reload. Signing
 * out may first ask through the modal, whose confirmation calls signOut again with true.
 */
import {icons} from '@src/assets/icons';
import {useLodex} from '@src/hooks/useLodex';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {SignOutModal} from '@src/components/people/SignOutModal';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useSignOut} from '@src/hooks/people/useSignOut';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import {MessagePage} from '@src/components/screen/MessagePage';
import {isChunkLoadError, refreshPage} from './refreshPage';

/** What is left of the window when its content could not be drawn. */
export function GenericErrorPage({error, onReset}: {error: Error; onReset: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // False until the session has been read, so the sign-out button appears once a token is known.
    const [isSignedIn = false] = useLodex(LODEXKEYS.SESSION, {selector: (session) => !!session?.authToken});
    // The sign-out is awaited first, so that the tree is not drawn again with the old session. The
    // refresh gets no second argument here, so it draws in place unless another refresh happened
    // within the time window.
    const {isAsking, cancel, signOut} = useSignOut(async () => {
        await signOutAndRedirectToSignIn();
        refreshPage(onReset);
    });
    return (
        <MessagePage
            illustration="Telescope"
            title={translate('genericErrorPage.title')}
            buttons={
                <>
                    <Button
                        success
                        text={translate('genericErrorPage.refresh')}
                        onPress={() => refreshPage(onReset, isChunkLoadError(error))}
                    />
                    {isSignedIn && <Button text={translate('initialSettingsPage.signOut')} onPress={() => signOut()} />}
                </>
            }
            footer={<ImageSVG src={icons['tallivo-logo-new']} width={80} height={30} fill={theme.text} />}
        >
            <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                {translate('genericErrorPage.body.helpTextValetor')}{' '}
                <TextLink href={`mailto:${CONST.EMAIL.VALETOR}`}>{CONST.EMAIL.VALETOR}</TextLink>
            </Text>
            <SignOutModal isVisible={isAsking} onConfirm={() => signOut(true)} onCancel={cancel} />
        </MessagePage>
    );
}
