/*
 * Supplies the Japanese texts for onboarding: the questions asked at setup, the welcome messages
 * and the tasks that follow. Most task descriptions pass an introduction, an array of steps and a
 * closing line to guide, while titles are strings or functions that embed a link. Links come from
 * the caller, and product constants, emoji and addresses come from shared modules. The task texts
 * use Markdown, with asterisks around emphasised words, so the markers must stay paired when the
 * wording is edited.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * The employees keys contain hyphens or a plus sign, so they are quoted and must be read with
 * brackets, as in employees['11-50']. They are lookup keys, so translating touches the values
 * alone.
 */
export const onboarding = {
    accounting: {
        none: 'なし',
        other: 'その他',
        title: '会計ソフトを使用していますか？',
    },
    confirmWorkspace: {
        subtitle:
            'ワークスペースを作成すると、領収書の管理、経費の払い戻し、出張の管理、レポートの作成などを、チャットのスピードで行えます。',
        title: 'ワークスペースを確認',
    },
    employees: {
        '1-10': '1-10人の従業員',
        '1001+': '1,000人以上の従業員',
        '101-1000': '101-1,000人の従業員',
        '11-50': '11-50人の従業員',
        '51-100': '51-100人の従業員',
        title: '従業員は何人ですか？',
    },
    error: {
        requiredFirstName: '続行するには名を入力してください',
    },
    errorSelection: '続行するにはオプションを選択してください',
    explanationModal: {
        description:
            '仕事と個人の支出を、チャットのスピードで管理できるアプリです。ぜひお試しのうえ、ご感想をお聞かせください。今後も機能を追加していきます！',
        secondaryDescription: 'Tallivo Classicに戻るには、プロフィール写真 >「Tallivo Classicに移動」の順にタップしてください。',
        title: 'Tallivoへようこそ',
    },
    getStarted: '始めましょう',
    interestedFeatures: {
        featureYouMayBeInterestedIn: '追加の機能を有効にする:',
        featuresAlreadyEnabled: '人気の機能:',
        title: 'どの機能に興味がありますか？',
    },
    inviteMembers: {
        subtitle: 'チームを追加したり、会計士を招待したりしましょう。人数が多いほど便利になります！',
        title: 'メンバーを招待',
    },
    // The name is followed directly by の管理者に, so the request is described as sent to the admins of
    // that workspace.
    joinRequestSent: ({workspaceName}) => `${workspaceName}の管理者に参加リクエストを送信しました。`,
    joinAWorkspace: 'ワークスペースに参加',
    listOfWorkspaces: '参加できるワークスペースの一覧です。後からいつでも参加できます。',
    mergeBlockScreen: {
        // Names the address that failed and offers two ways on: retrying later from the settings
        // or asking in chat.
        subtitle: ({workEmail}) =>
            `${workEmail}を追加できませんでした。後で設定からもう一度お試しいただくか、Valetorにチャットでご相談ください。`,
        title: '勤務用メールを追加できませんでした',
    },
    messages: {
        onboardingAdminMessage: '管理者としてチームのワークスペースを管理する方法と、自分の経費を提出する方法をご紹介します。',
        onboardingChatSplitMessage: '友達との割り勘は、メッセージを送るのと同じくらい簡単です。方法をご紹介します。',
        onboardingEmployerOrSubmitMessage: '経費の精算は、メッセージを送るのと同じくらい簡単です。基本を見ていきましょう。',
        onboardingLookingAroundMessage:
            'Tallivoは経費、出張、法人カードの管理で知られていますが、できることはそれだけではありません。ご興味のあることを教えていただければ、お手伝いします。',
        onboardingPersonalSpendMessage: '数クリックで支出を追跡する方法をご紹介します。',
        onboardingTrackWorkspaceMessage:
            '# セットアップしましょう\n👋 お手伝いします！すぐに始められるよう、ワークスペースの設定を個人事業主などの事業向けに調整しました。下のリンクから変更できます！\n\n数クリックで支出を追跡する方法は次のとおりです:',
        onboardingManageTeamMessage:
            '# セットアップしましょう\n👋 こんにちは、Tallivoのセットアップスペシャリストです。ワークスペースを作成しましたので、以下の手順に沿ってチームでの利用を始めましょう。',
        onboardingTestDriveReceiverMessage: '*Tallivoのテストドライブの準備ができました！下から始めましょう。*',
    },
    progress: 'セットアップの進行状況',
    skip: 'スキップ',
    peopleYouMayKnow: 'お知り合いがすでに参加しているようです！メールアドレスを確認して参加しましょう。',
    purpose: {
        errorBackButton: 'アプリを使い始めるには、セットアップの質問に最後までお答えください',
        errorContinue: '「続行」を押してセットアップを進めてください',
        newDeckEmployer: '勤務先から払い戻しを受ける',
        newDeckLookingAround: 'その他',
        newDeckManageTeam: 'チームの経費を管理する',
        newDeckPersonalSpend: '経費を追跡して予算を管理する',
        newDeckSplitChat: '友達とチャットして割り勘する',
        title: '今日は何をしますか？',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // Adapts one text to a named accounting package or to the other choice, for which the
            // general word 会計ソフト stands in. The introduction and the search step test the same
            // constant, so they must change together.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up before the text is built because the closing line needs it twice, as a
                // condition and as part of the address. A falsy path leaves just the accounting
                // link, with no blank lines after it.
                const videoPath = accountingVideoPath(integrationName);
                // The three arguments are the introduction, the ordered steps and the closing
                // line; steps carry no numbers of their own.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '会計ソフト' : integrationName}と接続すると、経費の仕訳と同期が自動化され、月次決算が楽になります。`,
                    [
                        '*ワークスペース*をクリックします。',
                        'ワークスペースを選択します。',
                        '*会計*をクリックします。',
                        `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '会計ソフト' : integrationName}を探します。`,
                        '*接続*をクリックします。',
                    ],
                    `[会計に移動](${workspaceAccountingLink})。${videoPath ? `\n\n![${integrationName} に接続](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Applies the same fallback as the description, so the other choice reads
            // [会計ソフト](link)と接続する instead of showing the raw constant.
            title: ({integrationName, workspaceAccountingLink}) =>
                `[${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '会計ソフト' : integrationName}](${workspaceAccountingLink})と接続する`,
        },
        addExpenseApprovalsTask: {
            // The link leads to the features page because workflows have to be enabled before
            // approvals can be added. The steps keep that order: switch the feature on, open it,
            // then turn on approvals.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*経費の承認を追加*して、チームの支出を確認、管理しましょう。',
                    [
                        '*ワークスペース*に移動します。',
                        'ワークスペースを選択します。',
                        '*さらに多くの機能*をクリックします。',
                        '*ワークフロー*を有効にします。',
                        '*ワークフロー*を開きます。',
                        '*承認を追加*を有効にします。',
                        'あなたが経費の承認者に設定されます。チームを招待した後は、任意の管理者に変更できます。',
                    ],
                    `[さらに多くの機能に移動](${workspaceMoreFeaturesLink})。`,
                ),
            title: '経費の承認を追加する',
        },
        adminSubmitExpenseTask: {
            // Has no parameters, yet stays a function; the emoji for the create button is read
            // from CONST when it is called.
            description: () =>
                guide(
                    '金額を入力するか領収書をスキャンして、*経費を提出*しましょう。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*経費を作成*を選択します。',
                        '金額を入力するか、領収書をスキャンします。',
                        '詳細を確認します。',
                        '*作成*をクリックします。',
                    ],
                    'これで完了です！',
                ),
            title: '経費を提出する',
        },
        combinedTrackSubmitExpenseTask: {
            // Differs from adminSubmitExpenseTask in its fourth step, which asks for the manager's
            // email or phone number instead of checking the details. Shared wording changes need
            // making in both.
            description: () =>
                guide(
                    '金額を入力するか領収書をスキャンして、*経費を提出*しましょう。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*経費を作成*を選択します。',
                        '金額を入力するか、領収書をスキャンします。',
                        '上司のメールアドレスまたは電話番号を追加します。',
                        '*作成*をクリックします。',
                    ],
                    'これで完了です！',
                ),
            title: '経費を提出する',
        },
        connectCorporateCardTask: {
            // The link is repeated in the title, so the caller passes corporateCardLink to both
            // functions.
            description: ({corporateCardLink}) =>
                guide(
                    '*法人カードを接続*すると、経費のインポートと仕訳が自動で行われます。',
                    [
                        '*ワークスペース*をクリックします。',
                        'ワークスペースを選択します。',
                        '*会社カード*をクリックします。',
                        '案内に従ってカードを接続します。',
                    ],
                    `[法人カードの接続に移動](${corporateCardLink})。`,
                ),
            // Just the noun is linked, and を接続する follows outside the brackets, which keeps the
            // link text short.
            title: ({corporateCardLink}) => `[法人カード](${corporateCardLink})を接続する`,
        },
        createReportTask: {
            // The report is created first and expenses are added to it afterwards, so the steps
            // cannot be swapped.
            description: () =>
                guide(
                    '*レポートを作成*して、経費をまとめて提出しましょう。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*レポートを作成*を選択します。',
                        '*経費を追加*をクリックします。',
                        '最初の経費を追加します。',
                    ],
                    'これで完了です！',
                ),
            title: '最初のレポートを作成する',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'セットアップスペシャリストと一緒に、ワークスペースを作成して設定しましょう！',
            // Here the verb is the link text, and する follows the closing bracket to complete 作成する.
            title: ({workspaceConfirmationLink}) => `ワークスペースを[作成](${workspaceConfirmationLink})する`,
        },
        createWorkspaceTask: {
            // The array has a single step because the whole path is written with a > between the
            // two menu names. guide still expects an array.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*ワークスペースを作成*して、経費の追跡、領収書のスキャン、チャットなどを始めましょう。',
                    ['*ワークスペース* > *新しいワークスペース*をクリックします。'],
                    `*新しいワークスペースの準備ができました！* [確認する](${workspaceSettingsLink})。`,
                ),
            // Receives the same link as the description, which points to the workspace settings
            // rather than to a creation form.
            title: ({workspaceSettingsLink}) => `[ワークスペース](${workspaceSettingsLink})を作成する`,
        },
        inviteAccountantTask: {
            // Sends the reader to the member list, the same kind of link that inviteTeamTask uses,
            // but asks for an accountant's email alone.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*会計士を招待*して、ワークスペースで一緒に事業の経費を管理しましょう。',
                    [
                        '*ワークスペース*に移動します。',
                        'ワークスペースを選択します。',
                        '*メンバー*をクリックします。',
                        '*メンバーを招待*をクリックします。',
                        '会計士のメールアドレスを入力します。',
                    ],
                    `[今すぐ会計士を招待](${workspaceMembersLink})。`,
                ),
            // The audience is the linked word, matching inviteTeamTask, so the two titles differ
            // in one noun.
            title: ({workspaceMembersLink}) => `[会計士](${workspaceMembersLink})を招待する`,
        },
        inviteTeamTask: {
            // The closing argument holds two blocks, a link and a video, separated by a blank
            // line. In the video call the first argument is the translated caption and the second
            // a file name, which must not be translated.
            description: ({workspaceMembersLink}) =>
                guide(
                    'Tallivoに*チームを招待*して、今日から経費の追跡を始めてもらいましょう。',
                    [
                        '*ワークスペース*に移動します。',
                        'ワークスペースを選択します。',
                        '*メンバー* > *メンバーを招待*をクリックします。',
                        'メールアドレスまたは電話番号を入力します。',
                        '必要に応じて招待メッセージを追加します。',
                    ],
                    `[ワークスペースのメンバーに移動](${workspaceMembersLink})。\n\n${video('チームを招待', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Must be given workspaceMembersLink even though the description already contains it,
            // since each function formats its own text.
            title: ({workspaceMembersLink}) => `[チーム](${workspaceMembersLink})を招待する`,
        },
        reviewWorkspaceSettingsTask: {
            // Joins its lines directly instead of using guide, so the numbers are typed by hand.
            // Adding a step means renumbering and also changing the count 3つ in the first line.
            description: ({workspaceSettingsLink}) =>
                [
                    '3つの手順で*ワークスペースの設定を確認、更新*しましょう:',
                    '1. 「ワークスペース」をクリックします。',
                    '2. ワークスペースを選択します。',
                    '3. 設定を確認して更新します。',
                    `[ワークスペースに移動](${workspaceSettingsLink})`,
                ].join('\n'),
            // The linked phrase is the object of the sentence, so を確認する stays outside the
            // brackets.
            title: ({workspaceSettingsLink}) => `[ワークスペースの設定](${workspaceSettingsLink})を確認する`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph: import through accounting software, or manual
            // setup in the workspace. The accounting link is used first although it is the second
            // parameter; named properties make that order harmless.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*カテゴリとタグを設定*すると、チームが経費を分類でき、集計が簡単になります。\n\n[会計ソフトを接続](${workspaceAccountingLink})して自動でインポートするか、[ワークスペースの設定](${workspaceCategoriesLink})で手動で設定してください。`,
            // Needs a different pair of links from the description: categories and tags here,
            // categories and accounting there.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `[カテゴリ](${workspaceCategoriesLink})と[タグ](${workspaceTagsLink})を設定する`,
        },
        setupCategoriesTask: {
            // Covers categories alone, with disabling unwanted ones before adding new ones. A
            // video follows the link after a blank line.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*カテゴリを設定*すると、チームが経費を分類でき、集計が簡単になります。',
                    [
                        '*ワークスペース*に移動します。',
                        'ワークスペースを選択します。',
                        '*カテゴリ*をクリックします。',
                        '不要なカテゴリを無効にします。',
                        '右上から独自のカテゴリを追加します。',
                    ],
                    `[ワークスペースのカテゴリ設定に移動](${workspaceCategoriesLink})。\n\n${video('カテゴリを設定', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Uses the same categories link as the description, so one value serves both.
            title: ({workspaceCategoriesLink}) => `[カテゴリ](${workspaceCategoriesLink})を設定する`,
        },
        setupTagsTask: {
            // Takes the features link because tags have to be enabled there before the tag page
            // can be opened. The title takes the tags link instead, so callers must supply both.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*タグを使用*して、プロジェクト、顧客、場所、部門などの詳細を経費に追加しましょう。',
                    [
                        '*ワークスペース*に移動します。',
                        'ワークスペースを選択します。',
                        '*さらに多くの機能*をクリックします。',
                        '*タグ*を有効にします。',
                        'ワークスペースの編集画面で*タグ*を開きます。',
                        '*タグを追加*をクリックして独自のタグを作成します。',
                    ],
                    `[さらに多くの機能に移動](${workspaceMoreFeaturesLink})。\n\n${video('タグを設定', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Points straight at the tags page, unlike the description, which starts from the
            // features page.
            title: ({workspaceTagsLink}) => `[タグ](${workspaceTagsLink})を設定する`,
        },
        splitExpenseTask: {
            // Begins by opening a chat, since the split is started from the plus button inside
            // that chat. The spaces around *+* keep the marked symbol apart from the Japanese
            // text.
            description: () =>
                guide(
                    '1人または複数の相手と*経費を分割*しましょう。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*チャットを開始*を選択します。',
                        'メールアドレスまたは電話番号を入力します。',
                        'チャット内のグレーの *+* ボタン > *経費を分割*をクリックします。',
                        '*手動*、*スキャン*、*距離*のいずれかを選んで経費を作成します。',
                    ],
                    '詳細を追加しても、そのまま送信してもかまいません。立て替えた分を受け取りましょう！',
                ),
            title: '経費を分割する',
        },
        startChatTask: {
            // The closing line explains what happens with a contact who is not yet a user: an
            // automatic invitation, with replies possible by email or SMS.
            description: () =>
                guide(
                    'メールアドレスや電話番号を使って、誰とでも*チャットを開始*できます。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*チャットを開始*を選択します。',
                        'メールアドレスまたは電話番号を入力します。',
                    ],
                    '相手がまだTallivoを使っていない場合は、自動的に招待されます。チャットはメールやSMSでも届き、相手はそのまま返信できます。',
                ),
            title: 'チャットを開始する',
        },
        testDriveAdminTask: {
            // A single sentence with its link inside, so no steps are needed and guide is not
            // used.
            description: ({testDriveURL}) => `[簡単な製品ツアー](${testDriveURL})で、Tallivoなら経費処理が最も速く済む理由をご覧ください。`,
            // Shares its wording with the employee task, so a change to one title should be
            // matched in the other.
            title: ({testDriveURL}) => `[テストドライブ](${testDriveURL})を行う`,
        },
        testDriveEmployeeTask: {
            title: ({testDriveURL}) => `[テストドライブ](${testDriveURL})を行う`,
            // Speaks of trying the expense flow, whereas the admin version offers a product tour;
            // the link parameter is the same.
            description: ({testDriveURL}) => `[テストドライブ](${testDriveURL})で、経費処理の流れを体験してみましょう。`,
        },
        trackExpenseTask: {
            // Resembles the submit tasks but has the user pick the personal space, so the expense
            // is tracked and not sent to a manager.
            description: () =>
                guide(
                    '領収書の有無にかかわらず、どの通貨でも*経費を追跡*できます。',
                    [
                        `${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} ボタンをクリックします。`,
                        '*経費を作成*を選択します。',
                        '金額を入力するか、領収書をスキャンします。',
                        '*個人*スペースを選択します。',
                        '*作成*をクリックします。',
                    ],
                    'これで完了です！',
                ),
            title: '経費を追跡する',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'テストドライブ',
        employeeFakeReceipt: {
            description: 'テストドライブの領収書です！',
        },
        // The default object permits a call with no argument. Without a URL the same sentence is
        // returned as plain text, which avoids a link with an empty target.
        name: ({testDriveURL} = {}) => (testDriveURL ? `[テストドライブ](${testDriveURL})を行う` : 'テストドライブを行う'),
    },
    welcome: 'ようこそ！',
    welcomeSignOffTitle: 'これからよろしくお願いします！',
    welcomeSignOffTitleManageTeam: '上のタスクが完了したら、承認ワークフローやルールなどの機能も見ていきましょう！',
    whatsYourName: 'お名前を教えてください',
    whereYouWork: 'お勤め先はどちらですか？',
    workEmail: {
        addWorkEmail: '勤務用メールを追加',
        explanationModal: {
            // A function, unlike its two sibling descriptions, because it inserts the receipts
            // address from CONST; callers must invoke this one and read the others directly.
            descriptionOne: () => `${CONST.EMAIL.RECEIPTS}に転送してスキャン`,
            descriptionThree: '自分に合った使い心地に',
            descriptionTwo: 'すでにTallivoを使っている同僚に合流',
        },
        subtitle: '勤務用メールを接続すると、Tallivoを最大限に活用できます。',
        title: '勤務用メールを教えてください',
    },
    workEmailValidation: {
        // The address is repeated to the user so that a typing mistake can be noticed before
        // waiting for the code.
        magicCodeSent: ({workEmail}) => `${workEmail}に送信されたマジックコードを入力してください。1～2分で届きます。`,
        title: '勤務用メールを確認',
    },
    workEmailValidationError: {
        offline: 'オフラインのため、勤務用メールを追加できませんでした',
        // The example address comes from a shared constant, so the sample is not written into the
        // translation.
        publicEmail: () => `独自ドメインの有効な勤務用メールを入力してください（例: ${EXAMPLE_WORK_EMAIL}）`,
    },
    workspace: {
        createWorkspace: 'ワークスペースを作成',
        explanationModal: {
            descriptionOne: '領収書の追跡と整理',
            descriptionThree: 'レポートの作成と共有',
            descriptionTwo: '経費の分類とタグ付け',
        },
        subtitle: '経費管理を簡単にする強力なツールが1か所にそろっています。ワークスペースでできること:',
        title: 'ワークスペースですっきり整理',
    },
    // For 12 employees and an owner it gives 12 名のメンバー, a bullet and the owner. The counter 名
    // suits every number, so no plural form is needed.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} 名のメンバー • ${policyOwner}`,
    // The domain identifies the colleagues' workspace, while the email is where the code was sent;
    // swapping them would still compile if both are strings.
    workspaceYouMayJoin: ({domain, email}) =>
        `${domain}のどなたかがすでにワークスペースを作成しています。${email}に送信されたマジックコードを入力してください。`,
} satisfies TranslationTable['onboarding'];
