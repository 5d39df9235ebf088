/*
 * Supplies the Simplified Chinese labels, hints and error texts for editing a workspace's
 * settings.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext: '启用 Tallivo Travel 需要一个工作区地址。请输入与您的业务相关的地址。',
    avatarUploadFailureMessage: '上传头像时发生错误。请再试一次。',
    // The currency is inserted without spaces: "USD" gives "已链接到USD银行账户". It names the linked
    // account's currency as the reason for the lock.
    currencyInputDisabledText: ({currency}) => `无法更改默认货币，因为此工作区已链接到${currency}银行账户。`,
    currencyInputHelpText: '此工作区的所有费用将转换为此货币。',
    currencyInputLabel: '默认货币',
    descriptionInputLabel: '描述',
    genericFailureMessage: '更新工作区时发生错误。请再试一次。',
    initialValueInputLabel: '初始值',
    nameInputHelpText: '这是您的工作区显示的名称。',
    nameInputLabel: '名称',
    nameIsRequiredError: '您需要为您的工作区命名',
    policy: '费用政策',
    save: '保存',
    typeInputLabel: '类型',
} satisfies TranslationTable['workspace']['editor'];
