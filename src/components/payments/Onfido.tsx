import {useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {finishTrialIdentityCheck} from '@src/libs/actions/payments/trialProviders';
import {TrialPanel} from './TrialPanel';

/** Goes to the service as it is, with the applicant's ID. */
export interface OnfidoResult {
    checkID: string;
}

interface OnfidoProps {
    sdkToken: string;
    onSuccess: (result: OnfidoResult) => void;
    onError: (error: unknown) => void;
    /** The user has left the check, or it was interrupted. */
    onUserExit: (isUserInitiated: boolean) => void;
}

/** The check of a document and a face. No provider can be reached, so the service plays it as a trial. */
export function Onfido({sdkToken, onSuccess, onError, onUserExit}: OnfidoProps) {
    const {translate} = useLocalize();
    // A window that is put away loses the camera
    const interrupt = useEffectEvent(() => document.hidden && onUserExit(false));
    useEffect(() => {
        const listening = new AbortController();
        document.addEventListener('visibilitychange', () => interrupt(), {signal: listening.signal});
        return () => listening.abort();
    }, []);
    return (
        <TrialPanel
            title={translate('trialProviders.identityCheck.title')}
            notice={translate('trialProviders.identityCheck.notice')}
            question={translate('trialProviders.identityCheck.chooseOutcome')}
            choices={Object.values(CONST.ONFIDO.TRIAL_OUTCOME).map((value) => ({
                value,
                label: translate(`trialProviders.identityCheck.${value}`),
            }))}
            buttonText={translate('trialProviders.identityCheck.finish')}
            onConfirm={async (outcome) => onSuccess({checkID: await finishTrialIdentityCheck(sdkToken, outcome)})}
            onError={onError}
            onLeave={() => onUserExit(true)}
        />
    );
}
