/*
 * Maps the preferences screens to functions that import their pages, so a page's code is requested
 * only when its function is called.
 */
import SCREENS from '@src/constants/SCREENS';

const {PREFERENCES} = SCREENS.SETTINGS;

/** How the client looks, sounds and speaks. */
export const preferencesPages = {
    [PREFERENCES.ROOT]: () => import('./PreferencesPage'),
    [PREFERENCES.PRIORITY_MODE]: () => import('./PriorityModePage'),
    [PREFERENCES.LANGUAGE]: () => import('./LanguagePage'),
    [PREFERENCES.THEME]: () => import('./ThemePage'),
    [PREFERENCES.PAYMENT_CURRENCY]: () => import('./PaymentCurrencyPage'),
    // Both currency screens share one page, so a change to it shows in both.
    [SCREENS.SETTINGS.SUBSCRIPTION.CHANGE_PAYMENT_CURRENCY]: () => import('./PaymentCurrencyPage'),
};
