/*
 * Gathers separately defined Portuguese sections into one object of the `VisitorTexts` shape. It
 * holds no wording of its own: each section is imported from the shell, sign-in, account or chat
 * folders and passed on by reference. Texts are therefore edited in those modules, and this list
 * changes only when a section joins or leaves the visitor set.
 */
import type {VisitorTexts} from '@src/languages/types';
import {baseUpdateAppModal} from './shell/baseUpdateAppModal';
import {common} from './shell/common';
import {deeplinkWrapper} from './shell/deeplinkWrapper';
import {emailDeliveryFailurePage} from './signIn/emailDeliveryFailurePage';
import {form} from './shell/form';
import {genericErrorPage} from './shell/genericErrorPage';
import {initialSettingsPage} from './account/initialSettingsPage';
import {languagePage} from './account/languagePage';
import {lockedAccount} from './account/lockedAccount';
import {login} from './signIn/login';
import {loginForm} from './signIn/loginForm';
import {modal} from './shell/modal';
import {notFound} from './shell/notFound';
import {passwordForm} from './signIn/passwordForm';
import {recoveryCodeForm} from './signIn/recoveryCodeForm';
import {samlSignIn} from './signIn/samlSignIn';
import {session} from './signIn/session';
import {signInPage} from './signIn/signInPage';
import {smsDeliveryFailurePage} from './signIn/smsDeliveryFailurePage';
import {termsOfUse} from './signIn/termsOfUse';
import {thirdPartySignIn} from './signIn/thirdPartySignIn';
import {unlinkLoginForm} from './signIn/unlinkLoginForm';
import {updateRequiredView} from './shell/updateRequiredView';
import {validateCodeForm} from './signIn/validateCodeForm';
import {validateCodeModal} from './signIn/validateCodeModal';
import {welcomeSignUpForm} from './signIn/welcomeSignUpForm';
import {welcomeText} from './chats/welcomeText';

/**
 * Shorthand properties make each imported name the lookup key, so renaming an export also renames
 * its key here. `satisfies` checks the object against `VisitorTexts` at compile time, yet keeps
 * the precise type of each section for code that reads it.
 */
export const ptBRForVisitors = {
    baseUpdateAppModal,
    common,
    deeplinkWrapper,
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
