/*
 * Keeps the user's answer in state until the modal closes. The button only records it, and onClose
 * then passes it to closeModal, which settles the promise that useConnectFlow waits for.
 */
import {useState} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import {ModalResultAction} from '@src/components/layers/Modal';
import type {ModalCloser, ModalResult} from '@src/components/layers/Modal';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';

/**
 * Takes the background colour of the animation itself, so that no edge shows around it.
 */
const PANEL = {backgroundColor: LottieAnimations.Safe.backgroundColor, borderRadius: variables.componentBorderRadiusCard};

/** Says why a connection needs a second factor. It answers, once it is gone, whether the user will set one up now. */
export function RequireTwoFactorAuthenticationModal({closeModal, description}: ModalCloser & {description: string}) {
    const {translate} = useLocalize();
    // Starts as CLOSE, so leaving without the button counts as a no. onClose passes the value of
    // the render it belongs to, so it has to be called after the render that setAction causes.
    const [action, setAction] = useState<ModalResult['action']>(ModalResultAction.CLOSE);
    return (
        <FeatureTrainingModal
            animation={LottieAnimations.Safe}
            illustrationInnerContainerStyle={PANEL}
            title={translate('twoFactorAuth.pleaseEnableTwoFactorAuth')}
            description={description}
            confirmText={translate('twoFactorAuth.enableTwoFactorAuth')}
            onConfirm={() => setAction(ModalResultAction.CONFIRM)}
            onClose={() => closeModal({action})}
            shouldGoBack={false}
        />
    );
}
