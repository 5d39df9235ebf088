/*
 * Supplies the Simplified Chinese text for the product trial: banner, dialog, quick action and the
 * invitation sent to a colleague.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: '您目前正在试用 Tallivo',
        getStarted: '开始使用',
        readyForTheRealThing: '准备好正式使用了吗？',
    },
    // The leading # makes the first line a Markdown heading, ended by the newline: name Li gives
    // the heading Li邀请你试用Tallivo.
    employeeInviteMessage: ({name}) =>
        `# ${name}邀请你试用Tallivo\n嗨！我为我们开通了Tallivo试用，这是处理报销最快的方式。\n\n这是一张 *测试收据*，让你看看它如何运作：`,
    modal: {
        confirmText: '开始试用',
        description: '通过简短的产品导览快速上手。',
        employee: {
            description:
                '<muted-text>让您的团队<strong>也来试用！</strong>只需在下方输入上司的电子邮件，并向其发送一笔测试费用。</muted-text>',
            email: '输入上司的电子邮件',
            error: '该成员拥有一个工作区，请输入一个新成员进行测试。',
        },
        helpText: '跳过',
        title: '来试用一下吧',
    },
    quickAction: {
        takeATwoMinuteTestDrive: '进行2分钟试用',
    },
} satisfies TranslationTable['testDrive'];
