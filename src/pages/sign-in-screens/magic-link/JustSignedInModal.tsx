/*
 * Fills NoticePage with an animation and texts for one of two outcomes, chosen by a single flag.
 * It neither navigates nor reads the session: ValidateLoginPage decides when it is shown and which
 * outcome holds.
 */
import {LottieAnimations} from '@src/assets/animations';
import {AnimationView} from '@src/components/media/AnimationView';
import {useLocalize} from '@src/hooks/useLocalize';
import {NoticePage} from '../links/NoticePage';
import {NoticeText} from '../links/NoticeText';

/** Sends somebody back to where the sign-in began: signed in, or to type the second factor. */
export function JustSignedInModal({is2FARequired}: {is2FARequired: boolean}) {
    const {translate} = useLocalize();
    // The height equals that of the illustrations in NoticePicture, so the heading keeps its
    // distance from the top of the picture on both kinds of notice.
    const picture = (
        <AnimationView source={is2FARequired ? LottieAnimations.Safe : LottieAnimations.Abracadabra} loop autoPlay style={{height: 164}} />
    );
    return (
        <NoticePage
            picture={picture}
            title={translate(is2FARequired ? 'validateCodeModal.tfaRequiredTitle' : 'validateCodeModal.successfulSignInTitle')}
        >
            <NoticeText>
                {translate(is2FARequired ? 'validateCodeModal.tfaRequiredDescription' : 'validateCodeModal.successfulSignInDescription')}
            </NoticeText>
        </NoticePage>
    );
}
