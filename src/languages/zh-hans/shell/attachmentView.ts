/*
 * Chinese wording for viewing attachments, including password-protected PDFs. The three link
 * fragments of the PDF form read in sequence as “请输入密码查看。”, so changing one affects the whole
 * sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: '未找到附件',
    failedToLoadPDF: '无法加载PDF文件',
    passwordIncorrect: '密码错误。请重试。',
    passwordRequired: '请输入密码',
    pdfPasswordForm: {
        afterLinkText: '查看。',
        beforeLinkText: '请',
        formLabel: '查看PDF',
        infoText: '此PDF受密码保护。',
        linkText: '输入密码',
        title: '受密码保护的PDF',
    },
    retry: '重试',
    unknownFilename: '未知文件名',
} satisfies TranslationTable['attachmentView'];
