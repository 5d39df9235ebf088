/*
 * Presents expense tracking in a training dialog with a video, an animation and a link to read
 * more. The option not to see it again is shown without a condition, but no onClose is passed, so
 * this page stores nothing itself.
 */
import {LottieAnimations} from '@src/assets/animations';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {openExternalLink} from '@src/libs/actions/platform/Link';

const {VIDEO_URL, LEARN_MORE_LINK} = CONST.FEATURE_TRAINING[CONST.FEATURE_TRAINING.CONTENT_TYPES.TRACK_EXPENSE];
/**
 * Given directly because this page does not use useCover, which supplies a default.
 */
const VIDEO_ASPECT_RATIO = 1.21875;

/** Shows how an expense is tracked. */
export default function TrackTrainingPage() {
    const {translate} = useLocalize();
    return (
        <FeatureTrainingModal
            videoURL={VIDEO_URL}
            animation={LottieAnimations.Coin}
            illustrationAspectRatio={VIDEO_ASPECT_RATIO}
            shouldShowDismissModalOption
            confirmText={translate('common.buttonConfirm')}
            helpText={translate('common.learnMore')}
            onHelp={() => openExternalLink(LEARN_MORE_LINK)}
        />
    );
}
