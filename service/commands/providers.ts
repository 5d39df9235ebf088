/*
 * Plays the sign-in page of an identity provider, one step per request, told apart by `choice`.
 * Without a choice it shows the address form, 'send' sends a code, and any other choice has the
 * code checked. A right code leads to a short-lived token and a redirect into the app. No step is
 * remembered here, so each request finds the account anew from the email it carries.
 */
import {TRIAL_PAGES} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {allow, anybody, refuse} from '../access';
import {trialPage} from '../answers';
import type {Answer, Call, Pages} from '../Command';

const PROVIDERS: readonly string[] = [CONST.SIGN_IN_METHOD.APPLE, CONST.SIGN_IN_METHOD.GOOGLE];

/** Plays an identity provider. It knows no passwords, so a magic code proves the address. */
function providerPage(call: Call<'choice' | 'email' | 'provider' | 'validateCode'>): Answer {
    const {
        service: {accounts},
        change,
        text,
    } = call;
    // The refusal sits inside the title, so an unknown provider is stopped before any account is
    // looked up.
    const title = `Sign in with ${PROVIDERS.includes(text('provider')) ? text('provider') : refuse('No such provider')}`;
    const email = accounts.normalize(text('email'));
    const accountID = accounts.find(email);
    const askForCode = (words: string) =>
        trialPage(call, {
            title,
            text: words,
            inputs: [{name: 'validateCode', label: 'Code'}],
            buttons: [
                {label: 'Open the desktop app', choice: 'desktop'},
                {label: 'Continue in this browser', choice: 'browser'},
            ],
        });

    // This turns away further logins too: find leads from them to an account, but loginOf gives
    // its main address, which differs.
    if (!text('choice') || accountID === undefined || accounts.loginOf(accountID) !== email) {
        return trialPage(call, {
            title,
            text: text('choice') ? 'No account has this as its main address.' : 'This page stands in for the provider, which is not asked.',
            inputs: [{name: 'email', label: 'Email', type: 'email', value: text('email')}],
            buttons: [{label: 'Send a code', choice: 'send'}],
        });
    }
    if (text('choice') === 'send') {
        accounts.sendCode(email);
        return askForCode(`A code is on its way to ${email}.`);
    }
    if (!accounts.takeCode(email, text('validateCode'))) {
        return askForCode('That is not the code, or it has run out.');
    }
    // Looked at only after the right code, so nobody without it learns how the account is
    // protected. The token below must not be reached for such an account, since nothing here has
    // asked for the second factor or the single sign-on.
    const {requiresTwoFactorAuth, singleSignOn} = accounts.private(accountID) ?? {};
    if (requiresTwoFactorAuth || singleSignOn === 'required') {
        refuse('This account asks for more than a provider can tell. Sign in with its address in Tallivo.');
    }
    const shortLivedAuthToken = accounts.addHandOverToken(change, {accountID});
    const handOver = `${ROUTES.TRANSITION_BETWEEN_APPS}?${new URLSearchParams({email, shortLivedAuthToken, referrer: CONST.PLATFORM.DESKTOP})}`;
    return {redirect: text('choice') === 'desktop' ? `${CONST.DEEPLINK_BASE_URL}app.localhost/${handOver}` : `/${handOver}`};
}

export const providerPages: Pages = {[TRIAL_PAGES.IDENTITY_PROVIDER]: allow(anybody, providerPage)};
