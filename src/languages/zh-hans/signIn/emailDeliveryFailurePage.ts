/*
 * Chinese steps for unblocking a login after email to it could not be delivered. The address,
 * domain and links come from shared constants, so only the sentences live here.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}) =>
        `<strong>确认${login}的拼写正确，并且是一个真实可投递的电子邮件地址。</strong>“${EXAMPLE_ALIAS}”之类的邮箱别名必须有自己的收件箱，才能作为有效的Tallivo登录名。`,
    ensureYourEmailClient: () =>
        `<strong>确保您的邮件客户端允许接收来自${MAIL_DOMAIN}的邮件。</strong>您可以在<a href="${CONST.SET_NOTIFICATION_LINK}">此处</a>查看操作说明，但可能需要IT部门协助配置邮件设置。`,
    // The same constant fills both the mailto target and the visible text, which keeps the two
    // from drifting apart.
    onceTheAbove: () => `完成上述步骤后，请联系<a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a>解除登录限制。`,
    ourEmailProvider: ({login}) =>
        `由于发送问题，我们的电子邮件提供商已暂时暂停向${login}发送电子邮件。要解除对您登录的阻止，请按照以下步骤操作：`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
