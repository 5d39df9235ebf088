/*
 * Japanese text for the general failure screen; the help line ends in a colon, so a contact has to
 * follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: 'アプリを閉じて開き直すか、次の宛先までお問い合わせください:',
    },
    cannotBeShown: 'この内容は表示できません。',
    refresh: '再読み込み',
    title: '問題が発生しました！',
} satisfies TranslationTable['genericErrorPage'];
