/*
 * Gathers separately kept Dutch text groups into one object that has the shape of VisitorTexts. It
 * writes no text of its own: each group is imported from its own module and passed on as the same
 * object. The imports are static, so loading this module loads all of those groups too, and every
 * import added here makes that set larger.
 */
import type {VisitorTexts} from '@src/languages/types';
import {baseUpdateAppModal} from './baseUpdateAppModal';
import {common} from './common';
import {deeplinkWrapper} from './deeplinkWrapper';
import {delegate} from './delegate';
import {emailDeliveryFailurePage} from './emailDeliveryFailurePage';
import {form} from './form';
import {genericErrorPage} from './genericErrorPage';
import {initialSettingsPage} from './initialSettingsPage';
import {languagePage} from './languagePage';
import {lockedAccount} from './lockedAccount';
import {login} from './login';
import {loginForm} from './loginForm';
import {modal} from './modal';
import {notFound} from './notFound';
import {passwordForm} from './passwordForm';
import {recoveryCodeForm} from './recoveryCodeForm';
import {samlSignIn} from './samlSignIn';
import {session} from './session';
import {signInPage} from './signInPage';
import {smsDeliveryFailurePage} from './smsDeliveryFailurePage';
import {termsOfUse} from './termsOfUse';
import {thirdPartySignIn} from './thirdPartySignIn';
import {unlinkLoginForm} from './unlinkLoginForm';
import {updateRequiredView} from './updateRequiredView';
import {validateCodeForm} from './validateCodeForm';
import {validateCodeModal} from './validateCodeModal';
import {welcomeSignUpForm} from './welcomeSignUpForm';
import {welcomeText} from './welcomeText';

/**
 * The shorthand properties make each import's name the key as well, so renaming one changes the
 * object's shape. The satisfies check turns a missing required key or an unknown key into a
 * compile error.
 */
export const nlForVisitors = {
    baseUpdateAppModal,
    common,
    deeplinkWrapper,
    delegate,
    emailDeliveryFailurePage,
    form,
    genericErrorPage,
    initialSettingsPage,
    languagePage,
    lockedAccount,
    login,
    loginForm,
    modal,
    notFound,
    passwordForm,
    recoveryCodeForm,
    samlSignIn,
    session,
    signInPage,
    smsDeliveryFailurePage,
    termsOfUse,
    thirdPartySignIn,
    unlinkLoginForm,
    updateRequiredView,
    validateCodeForm,
    validateCodeModal,
    welcomeSignUpForm,
    welcomeText,
} satisfies VisitorTexts;
