/*
 * Directs the user in Simplified Chinese to complete a debit form through Docusign and upload the
 * signed copy, with separate wording for ACH, DEFT and direct debit.
 */
import type {TranslationTable} from '@src/languages/types';

export const docusignStep = {
    pleaseComplete: '请通过下方的Docusign链接填写ACH授权表，并在此上传已签署的副本，以便我们直接从您的银行账户扣款',
    pleaseCompleteTheBusinessAccount: '请填写企业账户申请直接借记协议',
    pleaseCompleteTheDirect: '请通过下方的Docusign链接填写直接借记协议，并在此上传已签署的副本，以便我们直接从您的银行账户扣款。',
    pleaseUpload: '请上传DEFT表格和Docusign签名页',
    pleaseUploadTheDirect: '请上传直接借记协议和Docusign签名页',
    subheader: 'Docusign表格',
    takeMeTo: '前往 Docusign',
    uploadAdditional: '上传补充文件',
} satisfies TranslationTable['docusignStep'];
