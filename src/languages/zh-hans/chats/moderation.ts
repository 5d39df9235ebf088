/*
 * Words the flagging of a message in Chinese: a prompt for the reason, six reasons paired with
 * descriptions, and the outcome of each level. Level one warns and reports, level two also hides
 * the message, and level three removes it from the channel.
 */
import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: '攻击',
    assaultDescription: '以伤害为目的、有针对性的情感攻击',
    bullying: '欺凌',
    bullyingDescription: '针对个人，迫使其服从',
    chooseAReason: '请选择标记的原因：',
    flagDescription: '所有被标记的信息将被发送给管理员审核。',
    flaggedContent: '此消息已被标记为违反我们的社区规则，内容已被隐藏。',
    harassment: '骚扰',
    harassmentDescription: '种族歧视、厌女或其他歧视性行为',
    hideMessage: '隐藏消息',
    inconsiderate: '不尊重他人',
    inconsiderateDescription: '措辞带有侮辱性或不礼貌，意图可疑',
    intimidation: '恐吓',
    intimidationDescription: '无视合理的反对意见，强行推进自己的主张',
    levelOneResult: '发送匿名警告，消息已报告以供审核。',
    levelThreeResult: '消息将从频道中移除，同时发送匿名警告并提交审核。',
    levelTwoResult: '消息将在频道中隐藏，同时发送匿名警告并提交审核。',
    revealMessage: '显示消息',
    spam: '垃圾信息',
    spamDescription: '未经请求且与主题无关的推广',
} satisfies TranslationTable['moderation'];
