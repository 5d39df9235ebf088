/*
 * Japanese texts for signing in through an outside provider and returning to the desktop app.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    goBackMessage: ({provider}) => `${provider}以外の方法でログインしますか？`,
    redirectToDesktopMessage: 'ログインが完了すると、デスクトップアプリに移動します。',
} satisfies TranslationTable['thirdPartySignIn'];
