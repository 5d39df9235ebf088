/*
 * Picks the sign-in step from the shared account and credentials and shows the component for it.
 * The login and code forms stay mounted and are hidden in turn, so that their input survives,
 * whereas the other steps mount when their turn comes. All of them sit inside one LoginProvider.
 * The parent can go back through the ref.
 */
import {useImperativeHandle, useState} from 'react';
import type {ComponentType, Ref} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {discardSignInData} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {onDemand} from '@src/libs/platform/onDemand';
import {SignInPageLayout} from '../layout/SignInPageLayout';
import {getSignInStep} from './getSignInStep';
import type {SignInStep} from './getSignInStep';
import {LoginProvider} from './LoginContext';
import {LoginForm} from './LoginForm';
import {SignUpWelcomeForm} from './SignUpWelcomeForm';
import {ToggleVisibilityView} from './ToggleVisibilityView';
import {ValidateCodeForm} from './ValidateCodeForm';

export interface SignInPageHandle {
    /** Back to the first step, and from there out of the page. */
    navigateBack: () => void;
}

/** Steps without anything to type, which come and go. Those that few people meet load when the service asks for them. */
const PLAIN_STEPS: Partial<Record<SignInStep, ComponentType>> = {
    signUp: SignUpWelcomeForm,
    unlink: onDemand(async () => ({default: (await import('./UnlinkLoginForm')).UnlinkLoginForm})),
    singleSignOn: onDemand(async () => ({default: (await import('./SingleSignOnForm')).SingleSignOnForm})),
    emailFailure: onDemand(async () => ({default: (await import('./EmailDeliveryFailurePage')).EmailDeliveryFailurePage})),
    smsFailure: onDemand(async () => ({default: (await import('./SMSDeliveryFailurePage')).SMSDeliveryFailurePage})),
};

function useSignInStep(): SignInStep {
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    /** A number that works again still needs a new code: until that has been sent, its step stays. */
    const [suspendedLogin, setSuspendedLogin] = useState<string>();
    const step = getSignInStep(account, credentials);
    const isSuspended = step === 'smsFailure';
    const isCodeSent = account?.loadingForm === CONST.FORMS.RESEND_VALIDATE_CODE_FORM;
    // Compares logins, so that a suspension remembered for one number does not hold back another.
    const wasSuspended = !!suspendedLogin && suspendedLogin === credentials?.login;

    // State is set during render, so React renders again before showing anything. Say number A is
    // suspended: it is remembered here. When its step turns to 'code', neither branch applies and
    // 'smsFailure' is still returned. Once the resend form is loading, or the login is no longer
    // A, the memory is cleared and the real step shows.
    if (isSuspended && !wasSuspended) {
        setSuspendedLogin(credentials?.login);
    } else if (!isSuspended && suspendedLogin && (isCodeSent || !wasSuspended)) {
        setSuspendedLogin(undefined);
    }
    return wasSuspended && !isCodeSent ? 'smsFailure' : step;
}

/** Leads from a login to a session. */
export function SignInPage({ref}: {ref?: Ref<SignInPageHandle>}) {
    const step = useSignInStep();
    // 'login' and 'code' have no entry, so this is undefined for them and nothing is added beside
    // the two mounted forms.
    const PlainStep = PLAIN_STEPS[step];

    // Without a dependency list the handle is rebuilt after each render, so navigateBack knows the
    // current step. From 'login' it leaves the page; from any other step it discards the sign-in
    // data.
    useImperativeHandle(ref, () => ({
        navigateBack: () => (step === 'login' ? Navigation.goBack() : discardSignInData()),
    }));
    return (
        <SignInPageLayout>
            <LoginProvider>
                <div>
                    <ToggleVisibilityView isVisible={step === 'login'}>
                        <LoginForm isVisible={step === 'login'} />
                    </ToggleVisibilityView>
                    <ToggleVisibilityView isVisible={step === 'code'}>
                        <ValidateCodeForm isVisible={step === 'code'} />
                    </ToggleVisibilityView>
                    {PlainStep && <PlainStep />}
                </div>
            </LoginProvider>
        </SignInPageLayout>
    );
}
