/*
 * Holds what the test drive offers have in common: the cover, the title and the button texts. The
 * admin and employee variants pass in their description, handlers and any content.
 */
import {useEffect} from 'react';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import type {FeatureTrainingModalProps} from '@src/components/layers/FeatureTrainingModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissTestDriveModal} from '@src/libs/actions/onboarding/testDrive';
import {useCover} from './useCover';

/** The offer of a test drive, to take or to skip. */
export function BaseTestDriveModal(props: Omit<FeatureTrainingModalProps, 'title' | 'confirmText' | 'helpText'>) {
    const {translate} = useLocalize();
    const cover = useCover('TestDrive', CONST.FEATURE_TRAINING.TEST_DRIVE_COVER_ASPECT_RATIO);
    // Runs on mount, so the offer is recorded as dismissed once it is shown, whichever button is
    // pressed later.
    useEffect(dismissTestDriveModal, []);
    // The order counts: props can override the cover, but not the texts that follow.
    return (
        <FeatureTrainingModal
            {...cover}
            {...props}
            title={translate('testDrive.modal.title')}
            confirmText={translate('testDrive.modal.confirmText')}
            helpText={translate('testDrive.modal.helpText')}
            shouldUseScrollView
        />
    );
}
