/*
 * Holds the Simplified Chinese text for onboarding, from the opening questions through joining a
 * workspace, work email checks and the starter tasks. Fixed wording is a plain string, while text
 * that needs a name, link or shared constant is a function that builds it when called. Each
 * starter task pairs a title with a description, and the step-by-step descriptions mostly hand an
 * introduction, a list of steps and a closing line to guide. The function parameters carry no
 * annotations because the satisfies clause at the end gives them their types.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

export const onboarding = {
    accounting: {
        none: '无',
        other: '其他',
        title: '您使用会计软件吗？',
    },
    confirmWorkspace: {
        subtitle: '创建工作区来跟踪收据、报销费用、管理差旅、创建报告等，一切都像聊天一样快捷。',
        title: '确认工作区',
    },
    employees: {
        '1-10': '1-10 名员工',
        '1001+': '超过1,000名员工',
        '101-1000': '101-1,000名员工',
        '11-50': '11-50名员工',
        '51-100': '51-100名员工',
        title: '您有多少名员工？',
    },
    error: {
        requiredFirstName: '请输入您的名字以继续',
    },
    errorSelection: '选择一个选项继续',
    explanationModal: {
        description: '一个应用，像聊天一样快捷地处理企业和个人支出。欢迎试用并告诉我们您的想法。更多功能即将推出！',
        secondaryDescription: '要切换回 Tallivo Classic，只需点击您的头像 > 前往 Tallivo Classic。',
        title: '欢迎使用Tallivo',
    },
    getStarted: '开始使用',
    interestedFeatures: {
        featureYouMayBeInterestedIn: '启用更多功能：',
        featuresAlreadyEnabled: '以下是最受欢迎的功能：',
        title: '您对哪些功能感兴趣？',
    },
    inviteMembers: {
        subtitle: '添加您的团队或邀请您的会计。人越多越好！',
        title: '邀请成员',
    },
    // The name sits directly against the Chinese text, without spaces: workspaceName ABC gives
    // 我们已请ABC的管理员批准您加入。
    joinRequestSent: ({workspaceName}) => `我们已请${workspaceName}的管理员批准您加入。`,
    joinAWorkspace: '加入工作区',
    listOfWorkspaces: '以下是您可以加入的工作区。别担心，您也可以稍后再加入。',
    mergeBlockScreen: {
        subtitle: ({workEmail}) => `我们无法添加${workEmail}。请稍后在设置中重试，或与Valetor聊天以获取指导。`,
        title: '无法添加工作邮箱',
    },
    messages: {
        onboardingAdminMessage: '了解如何作为管理员管理团队的工作区并提交自己的支出。',
        onboardingChatSplitMessage: '与朋友分摊账单就像发送消息一样简单。以下是方法。',
        onboardingEmployerOrSubmitMessage: '报销就像发送消息一样简单。让我们来看看基本知识。',
        onboardingLookingAroundMessage: 'Tallivo以费用、差旅和公司卡管理著称，但我们能做的远不止这些。告诉我你对什么感兴趣，我来帮你上手。',
        onboardingPersonalSpendMessage: '以下是如何在几次点击中跟踪您的支出。',
        onboardingTrackWorkspaceMessage:
            '# 让我们来设置您的帐户\n👋 我来帮忙了！为了帮助您开始，我已为个体经营者和类似企业量身定制了您的工作区设置。您可以通过点击下面的链接来调整您的工作区！\n\n以下是如何在几次点击中跟踪您的支出：',
        onboardingManageTeamMessage:
            '# 欢迎！一起来设置您的工作区\n👋 您好，我是您的设置专家。按照以下步骤，即可让您的团队开始使用Tallivo。',
        onboardingTestDriveReceiverMessage: '*您的Tallivo试用已就绪！请从下方开始。*',
    },
    progress: '设置进度',
    skip: '跳过',
    peopleYouMayKnow: '您可能认识的人已经在这里了！验证电子邮件即可加入他们。',
    purpose: {
        errorBackButton: '请完成设置问题以开始使用该应用程序',
        errorContinue: '请按继续进行设置',
        newDeckEmployer: '由我的雇主报销',
        newDeckLookingAround: '其他内容',
        newDeckManageTeam: '管理我团队的费用',
        newDeckPersonalSpend: '跟踪和预算费用',
        newDeckSplitChat: '与朋友聊天并分摊费用',
        title: '你今天想做什么？',
    },
    tasks: {
        addAccountingIntegrationTask: {
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once because the result is both tested and placed in the video
                // address; a falsy result leaves the video out.
                const videoPath = accountingVideoPath(integrationName);
                // When integrationName equals the other entry, the introduction and the search
                // step say 您的会计软件 (your accounting software). Any other name is inserted with a
                // leading space: Abc gives 连接 Abc and 找到 Abc. The closing link gains a blank line
                // and a video embed when videoPath is truthy; otherwise the conditional yields an
                // empty string, so the word undefined can't leak into the text. The slash before
                // videoPath is added here, so the path is expected without one.
                return guide(
                    `连接${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '您的会计软件' : ` ${integrationName}`}，实现自动费用编码与同步，让月末结账轻松无忧。`,
                    [
                        '点击 *工作区*。',
                        '选择您的工作区。',
                        '点击 *会计*。',
                        `找到${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '您的会计软件' : ` ${integrationName}`}。`,
                        '点击 *连接*。',
                    ],
                    `[前往会计](${workspaceAccountingLink}).${videoPath ? `\n\n![连接到 ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Tests the same other entry as the description, so both must change together. Abc
            // gives 连接到 Abc with the name as link text, while other gives 连接 followed by the
            // linked 您的会计软件.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `连接[您的会计软件](${workspaceAccountingLink})`
                    : `连接到 [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // Step order matters: 工作流程 (workflows) is switched on under 更多功能 before it is opened
            // in the editor, and approvals are turned on after that. The closing link leads to
            // 更多功能.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*添加费用审批*，审核团队支出并将其控制在合理范围内。\n\n操作如下：',
                    [
                        '前往 *工作区*。',
                        '选择您的工作区。',
                        '点击 *更多功能*。',
                        '启用 *工作流程*。',
                        '在工作区编辑器中打开 *工作流程*。',
                        '启用 *添加审批*。',
                        '您将被设为费用审批人。邀请团队后，可以改由任意管理员担任。',
                    ],
                    `[带我前往更多功能](${workspaceMoreFeaturesLink})。`,
                ),
            title: '添加费用审批',
        },
        adminSubmitExpenseTask: {
            // Takes no arguments, but being a function means the create-button emoji and the guide
            // are evaluated when the text is requested, not when the module loads.
            description: () =>
                guide(
                    '输入金额或扫描收据，即可 *提交一笔支出*。',
                    [
                        `点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`,
                        '选择 *创建报销单*。',
                        '输入金额或扫描收据。',
                        '确认详情。',
                        '点击 *创建*。',
                    ],
                    '就完成了！',
                ),
            title: '提交一笔支出',
        },
        combinedTrackSubmitExpenseTask: {
            // Differs from the admin version in its fourth step, which asks for the boss's email
            // or phone number instead of confirming details. Wording shared by the two must be
            // edited in both places.
            description: () =>
                guide(
                    '输入金额或扫描收据，即可 *提交一笔支出*。',
                    [
                        `点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`,
                        '选择 *创建报销单*。',
                        '输入金额或扫描收据。',
                        '添加你上司的电子邮件或电话号码。',
                        '点击 *创建*。',
                    ],
                    '就完成了！',
                ),
            title: '提交一笔支出',
        },
        connectCorporateCardTask: {
            description: ({corporateCardLink}) =>
                guide(
                    '*连接您的公司卡*，自动导入费用并完成编码。',
                    ['点击 *工作区*。', '选择您的工作区。', '点击 *公司卡片*。', '按照提示连接您的卡。'],
                    `[带我去连接我的公司信用卡](${corporateCardLink})。`,
                ),
            title: ({corporateCardLink}) => `连接[您的公司卡](${corporateCardLink})`,
        },
        createReportTask: {
            description: () =>
                guide(
                    '以下是创建报告的方法：',
                    [`点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`, '选择 *创建报告*。', '点击 *添加费用*。', '添加您的第一笔费用。'],
                    '完成了！',
                ),
            title: '创建您的第一份报告',
        },
        createTestDriveAdminWorkspaceTask: {
            description: '创建一个工作区，并在您的设置专家的帮助下配置各项设置！',
            // Takes the link while the neighbouring description is a plain string, so code that
            // handles tasks must accept both forms.
            title: ({workspaceConfirmationLink}) => `[创建](${workspaceConfirmationLink})一个工作区`,
        },
        createWorkspaceTask: {
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*创建一个工作区*，用来跟踪费用、扫描收据、聊天等。',
                    ['点击 *工作区* > *新工作区*。'],
                    `*你的新工作区已就绪！* [查看](${workspaceSettingsLink})。`,
                ),
            title: ({workspaceSettingsLink}) => `创建一个[工作区](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            description: ({workspaceMembersLink}) =>
                guide(
                    '*邀请您的会计*，在工作区中协作并管理企业费用。',
                    ['点击 *工作区*。', '选择您的工作区。', '点击 *成员*。', '点击 *邀请成员*。', '输入会计的电子邮件地址。'],
                    `[立即邀请您的会计](${workspaceMembersLink})。`,
                ),
            title: ({workspaceMembersLink}) => `邀请您的[会计](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing text puts a blank line between the link and the video; video receives
            // the caption first and the file name second.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*邀请您的团队* 加入Tallivo，今天就开始跟踪费用。',
                    [
                        '点击 *工作区*。',
                        '选择您的工作区。',
                        '点击 *成员* > *邀请成员*。',
                        '输入电子邮件或电话号码。',
                        '如有需要，还可以添加自定义邀请消息！',
                    ],
                    `[带我前往工作区成员](${workspaceMembersLink})。\n\n${video('邀请你的团队', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            title: ({workspaceMembersLink}) => `邀请[您的团队](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Assembles its own list instead of calling guide, so the numbers are typed by hand.
            // Joining the five entries with newlines gives an introduction, steps 1 to 3 and an
            // unnumbered link; inserting a step means renumbering those after it.
            description: ({workspaceSettingsLink}) =>
                [
                    '以下是查看和更新工作区设置的方法：',
                    '1. 点击 *工作区*。',
                    '2. 选择你的工作区。',
                    '3. 查看并更新设置。',
                    `[前往你的工作区。](${workspaceSettingsLink})`,
                ].join('\n'),
            title: ({workspaceSettingsLink}) => `查看您的[工作区设置](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph, automatic import through the accounting link or
            // manual setup through the categories link, so it has no step list.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*设置类别和标签*，让团队为费用编码，轻松生成报告。\n\n可通过[连接您的会计软件](${workspaceAccountingLink})自动导入，或在[工作区设置](${workspaceCategoriesLink})中手动设置。`,
            // Needs the tags link, which the description doesn't use, while the description needs
            // the accounting link, which the title doesn't. A caller filling in both supplies
            // three different links in total.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) => `设置[分类](${workspaceCategoriesLink})和[标签](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*设置类别*，让团队为费用编码，轻松生成报告。',
                    ['点击 *工作区*。', '选择您的工作区。', '点击 *类别*。', '禁用不需要的类别。', '在右上角添加您自己的类别。'],
                    `[带我前往工作区类别设置](${workspaceCategoriesLink})。\n\n${video('设置类别', 'walkthrough-categories-v2.mp4')}`,
                ),
            title: ({workspaceCategoriesLink}) => `设置[分类](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Links to 更多功能 rather than to the tags page because the steps have the user enable 标签
            // there first; the title links to tags directly.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*使用标签*，为费用补充项目、客户、地点和部门等信息。',
                    [
                        '点击 *工作区*。',
                        '选择您的工作区。',
                        '点击 *更多功能*。',
                        '启用 *标签*。',
                        '在工作区编辑器中打开 *标签*。',
                        '点击 *添加标签*，创建自己的标签。',
                    ],
                    `[前往更多功能](${workspaceMoreFeaturesLink})。\n\n${video('设置标签', 'walkthrough-tags-v2.mp4')}`,
                ),
            title: ({workspaceTagsLink}) => `设置[标签](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // The user starts a chat first and splits from inside it, since the grey + button
            // named in the fourth step belongs to the chat.
            description: () =>
                guide(
                    '与一人或多人 *拆分费用*。',
                    [
                        `点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`,
                        '选择 *开始聊天*。',
                        '输入电子邮件或电话号码。',
                        '点击聊天中灰色的 *+* 按钮 > *拆分费用*。',
                        '选择 *手动*、*扫描* 或 *距离* 来创建费用。',
                    ],
                    '可以补充更多详情，也可以直接发送。把你垫付的钱收回来吧！',
                ),
            title: '拆分支出',
        },
        startChatTask: {
            description: () =>
                guide(
                    '通过电子邮件或电话号码，与任何人 *开始聊天*。',
                    [`点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`, '选择 *开始聊天*。', '输入电子邮件或电话号码。'],
                    '如果对方还没有使用Tallivo，会自动收到邀请。\n\n每条聊天也会以电子邮件或短信的形式送达，对方可以直接回复。',
                ),
            title: '开始聊天',
        },
        testDriveAdminTask: {
            description: ({testDriveURL}) => `观看[快速产品演示](${testDriveURL})，了解 Tallivo 为何是最快的报销方式。`,
            title: ({testDriveURL}) => `进行[试用](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            title: ({testDriveURL}) => `进行[试用](${testDriveURL})`,
            description: ({testDriveURL}) => `来一次[试用](${testDriveURL})，看看报销是如何完成的。`,
        },
        trackExpenseTask: {
            // Has the user choose their 个人 (personal) space where the combined submit task asks
            // for a boss's contact details; that step is what separates tracking from submitting.
            description: () =>
                guide(
                    '无论有没有收据，都能以任何货币 *跟踪一笔支出*。',
                    [
                        `点击 ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} 按钮。`,
                        '选择 *创建报销单*。',
                        '输入金额或扫描收据。',
                        '选择你的 *个人* 空间。',
                        '点击 *创建*。',
                    ],
                    '完成了！就是这么简单。',
                ),
            title: '跟踪一笔支出',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: '试用',
        employeeFakeReceipt: {
            description: '我的试用收据！',
        },
        // The default empty object lets name be called with no argument; without it, destructuring
        // undefined would throw. With a URL the result contains a linked 试用, and without one it is
        // the plain 进行试用.
        name: ({testDriveURL} = {}) => (testDriveURL ? `进行[试用](${testDriveURL})` : '进行试用'),
    },
    welcome: '欢迎！',
    welcomeSignOffTitle: '很高兴认识您！',
    welcomeSignOffTitleManageTeam: '完成以上任务后，我们可以一起探索审批工作流程、规则等更多功能！',
    whatsYourName: '您叫什么名字？',
    whereYouWork: '您在哪里工作？',
    workEmail: {
        addWorkEmail: '添加工作邮箱',
        explanationModal: {
            // Reads the receipts address from the shared constant at call time, which is why this
            // line is a function while its two siblings are strings.
            descriptionOne: () => `转发到${CONST.EMAIL.RECEIPTS}即可扫描`,
            descriptionThree: '享受更个性化的体验',
            descriptionTwo: '加入已在使用Tallivo的同事',
        },
        subtitle: '关联工作邮箱后，Tallivo会更好用。',
        title: '您的工作邮箱是什么？',
    },
    workEmailValidation: {
        magicCodeSent: ({workEmail}) => `请输入发送到${workEmail}的验证码。它将在一两分钟内到达。`,
        title: '验证您的工作邮箱',
    },
    workEmailValidationError: {
        offline: '由于您似乎处于离线状态，我们无法添加您的工作邮箱。',
        // The sample address comes from a shared constant, so it isn't repeated in the
        // translation.
        publicEmail: () => `请输入使用私有域名的有效工作邮箱，例如 ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: '创建工作区',
        explanationModal: {
            descriptionOne: '跟踪并整理收据',
            descriptionThree: '创建并分享报告',
            descriptionTwo: '为费用添加类别和标签',
        },
        subtitle: '解锁强大的工具，一站式简化费用管理。有了工作区，您可以：',
        title: '用工作区让一切井井有条',
    },
    // The measure word 名 doesn't change with number, so no plural branch is needed: 1 and 5 give 1
    // 名成员 and 5 名成员, each followed by a bullet and the owner.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} 名成员 • ${policyOwner}`,
    workspaceYouMayJoin: ({domain, email}) => `来自${domain}的某人已经创建了一个工作区。请输入发送到${email}的验证码。`,
} satisfies TranslationTable['onboarding'];
