import CONST from './constants';

export const termsOfUse = {
    license: 'License',
    terms: () =>
        `<muted-text-xs>By logging in, you agree to the <a href="${CONST.OLD_DECK_PUBLIC_URLS.TERMS_URL}">Terms of Service</a> and <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a>.</muted-text-xs>`,
};
