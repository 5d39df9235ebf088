/*
 * Japanese instructions for completing a direct debit form through Docusign and uploading the
 * signed copy. The ACH authorisation form, the DEFT form and the direct debit agreement are named
 * in separate strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const docusignStep = {
    pleaseComplete:
        '銀行口座から直接引き落としができるよう、以下のDocusignリンクからACH承認フォームに記入し、署名済みの写しをここにアップロードしてください',
    pleaseCompleteTheBusinessAccount: 'ビジネス口座申込書の口座振替契約に記入してください',
    pleaseCompleteTheDirect:
        '銀行口座から直接引き落としができるよう、以下のDocusignリンクから口座振替契約に記入し、署名済みの写しをここにアップロードしてください。',
    pleaseUpload: 'DEFTフォームとDocusignの署名ページをアップロードしてください',
    pleaseUploadTheDirect: '口座振替契約とDocusignの署名ページをアップロードしてください',
    subheader: 'Docusignフォーム',
    takeMeTo: 'Docusignに移動',
    uploadAdditional: '追加書類をアップロード',
} satisfies TranslationTable['docusignStep'];
