/*
 * Shows a welcome video and translated texts in a training dialog, and completes the hybrid app
 * onboarding when the dialog closes. It keeps no state and checks no condition of its own, so
 * whether it should appear has to be decided before its screen is opened.
 */
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {completeHybridAppOnboarding} from '@src/libs/actions/onboarding/testDrive';

/** Welcomes somebody whom the older product has sent here, and tells the way back. */
export default function ExplanationModal() {
    const {translate} = useLocalize();
    return (
        <FeatureTrainingModal
            title={translate('onboarding.explanationModal.title')}
            description={translate('onboarding.explanationModal.description')}
            secondaryDescription={translate('onboarding.explanationModal.secondaryDescription')}
            confirmText={translate('footer.getStarted')}
            videoURL={CONST.WELCOME_VIDEO_URL}
            onClose={completeHybridAppOnboarding}
        />
    );
}
