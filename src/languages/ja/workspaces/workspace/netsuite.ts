/*
 * Supplies the Japanese texts for connecting NetSuite, importing its data and exporting reports
 * and invoices to it. Many choices are keyed by codes such as ACCRUAL or VENDOR_BILL, and only the
 * values beside those codes are translated. A shared constant adds the same vendor note to four
 * export descriptions, and withInstructions builds the step-by-step help for custom lists,
 * segments and records. Help links come from CONST, while the remaining functions insert field
 * names or import types passed by the caller.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Begins with a blank line because it is appended directly after a finished sentence and should
 * appear as its own paragraph. It must stay above the netsuite object, whose template strings read
 * it while the module loads.
 */
const VENDOR_PER_CARD = '\n\nカードごとにベンダーを設定するには、*設定 > ドメイン > 会社カード*に移動してください。\n';

/**
 * Builds a help text from up to three paragraphs: the lead, a numbered list and a closing line
 * with the help link. Callers pass steps without numbers, because the numbering is added here. An
 * empty steps array is allowed and leaves out the list paragraph.
 */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // The index starts at 0, so 1 is added: ['A', 'B'] becomes '1. A' and '2. B' on separate
    // lines. An empty array gives an empty string.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // Dropping empty parts before joining matters when there are no steps. Otherwise the empty
    // list would leave four line breaks between the lead and the link instead of two. The
    // underscores and square brackets are markup for italics and a link, so they must stay
    // balanced around the inserted address.
    return [lead, list, `_詳しい手順は[ヘルプサイト](${helpLink})をご覧ください。_`].filter(Boolean).join('\n\n');
}

/**
 * Asterisks mark menu paths and field names for emphasis, and \n\n starts a new paragraph; both
 * belong to the formatting and should survive rewording. Upper-case keys under values and
 * importTypes are identifiers, so translate their texts but leave the keys alone. In
 * exportDestination, the journal entry and vendor bill descriptions end with VENDOR_PER_CARD,
 * while the expense report ones do not.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: '自己負担の経費は最終承認時にエクスポートされます',
                CASH: '自己負担の経費は支払い時にエクスポートされます',
            },
            description: '経費をエクスポートするタイミングを選択してください:',
            label: 'エクスポートのタイミング',
            values: {
                ACCRUAL: '発生主義',
                CASH: '現金主義',
            },
        },
        approvalAccount: 'A/P承認アカウント',
        approvalAccountDescription:
            'NetSuiteで取引を承認する際のアカウントを選択してください。払い戻されたレポートを同期する場合、請求書の支払いもこのアカウントに作成されます。',
        autoCreateEntities: '従業員/ベンダーを自動作成',
        autoSyncDescription: 'Tallivoは毎日NetSuiteと自動で同期します。',
        customFormID: 'カスタムフォームID',
        customFormIDDescription:
            'デフォルトでは、NetSuiteで設定された優先取引フォームでエントリを作成します。使用する取引フォームを指定することもできます。',
        customFormIDNonReimbursable: '会社カード経費',
        customFormIDReimbursable: '自己負担経費',
        daruzuzionsAccount: '回収口座',
        daruzuzionsAccountDescription: 'Tallivoで支払い済みとなりNetSuiteにエクスポートされた請求書は、以下のアカウントに計上されます。',
        defaultApprovalAccount: 'NetSuiteのデフォルト',
        enableCategories: '新しくインポートしたカテゴリを有効にする',
        error: {
            customFormID: '有効なカスタムフォームIDを数字で入力してください',
        },
        exportJournalsTo: {
            description: 'Tallivoで作成されNetSuiteに送られた仕訳に、NetSuiteで追加の承認を設定できます。',
            label: '仕訳の承認レベル',
            values: {
                JOURNALS_APPROVAL_PENDING: '承認待ち',
                JOURNALS_APPROVED: '計上承認済み',
                JOURNALS_APPROVED_NONE: 'NetSuiteのデフォルト設定',
            },
        },
        exportReportsTo: {
            description: 'Tallivoで承認されNetSuiteにエクスポートされた経費報告書に、計上前の追加の承認をNetSuiteで設定できます。',
            label: '経費報告承認レベル',
            values: {
                REPORTS_ACCOUNTING_APPROVED: '経理のみ承認済み',
                REPORTS_APPROVED_BOTH: '上司と経理が承認済み',
                REPORTS_APPROVED_NONE: 'NetSuiteのデフォルト設定',
                REPORTS_SUPERVISOR_APPROVED: '上司のみ承認済み',
            },
        },
        exportVendorBillsTo: {
            description: 'Tallivoで承認されNetSuiteにエクスポートされたベンダー請求書に、計上前の追加の承認をNetSuiteで設定できます。',
            label: 'ベンダー請求書の承認レベル',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: '承認待ち',
                VENDOR_BILLS_APPROVED: '計上承認済み',
                VENDOR_BILLS_APPROVED_NONE: 'NetSuiteのデフォルト設定',
            },
        },
        inviteEmployees: '従業員を招待して承認を設定',
        inviteEmployeesDescription:
            'NetSuiteの従業員レコードをインポートし、従業員をこのワークスペースに招待します。承認ワークフローはデフォルトでマネージャー承認になり、*メンバー*ページでさらに設定できます。',
        reimbursedReportsDescription:
            'Tallivo ACHでレポートが支払われるたびに、対応する請求書の支払いが以下のNetSuiteのアカウントに作成されます。',
        reimbursementsAccount: '払い戻し口座',
        reimbursementsAccountDescription: '払い戻しに使う銀行口座を選択してください。対応する支払いをNetSuiteに作成します。',
    },
    exportDate: {
        description: 'レポートをNetSuiteにエクスポートする際に、この日付を使用します。',
        label: 'エクスポート日付',
        values: {
            EXPORTED: {
                description: 'レポートがNetSuiteにエクスポートされた日付です。',
                label: 'エクスポート日付',
            },
            LAST_EXPENSE: {
                description: 'レポート内で最も新しい経費の日付です。',
                label: '最後の経費の日付',
            },
            SUBMITTED: {
                description: 'レポートが承認のために提出された日付です。',
                label: '提出日',
            },
        },
    },
    exportDescription: 'TallivoのデータをNetSuiteにエクスポートする方法を設定します。',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            '会社カードのエクスポート設定を経費報告書に切り替えると、カードごとのNetSuiteのベンダーと計上先アカウントは無効になります。\n\n後で元に戻せるよう、これまでの選択内容は保存されます。',
        values: {
            EXPENSE_REPORT: {
                label: '経費報告書',
                nonReimbursableDescription: '会社カード経費は、経費報告書としてNetSuiteにエクスポートされます。',
                reimbursableDescription: '立替経費は、経費報告書としてNetSuiteにエクスポートされます。',
            },
            JOURNAL_ENTRY: {
                label: '仕訳帳エントリ',
                nonReimbursableDescription: `会社カード経費は、以下で指定したNetSuiteのアカウントに仕訳としてエクスポートされます。${VENDOR_PER_CARD}`,
                reimbursableDescription: `立替経費は、以下で指定したNetSuiteのアカウントに仕訳としてエクスポートされます。${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: '仕入先請求書',
                nonReimbursableDescription: `会社カード経費は、以下で指定したNetSuiteのベンダーに支払う請求書としてエクスポートされます。${VENDOR_PER_CARD}`,
                reimbursableDescription: `立替経費は、以下で指定したNetSuiteのベンダーに支払う請求書としてエクスポートされます。${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: '請求書のエクスポート先',
    exportToNextOpenPeriod: '次のオープン期間にエクスポート',
    foreignCurrencyAmount: '外貨の金額をエクスポート',
    import: {
        crossSubsidiaryCustomers: '子会社をまたぐ顧客/プロジェクト',
        customersOrJobs: {
            customers: '顧客',
            importCustomers: '顧客をインポート',
            importJobs: 'プロジェクトをインポート',
            jobs: 'プロジェクト',
            // Joins the imported fields with と and puts the import type after a comma. ['顧客',
            // 'プロジェクト'] with 'タグ' gives '顧客とプロジェクト, タグ'; a single field appears without と. The
            // fields must already be translated, since they are inserted unchanged.
            label: ({importFields, importType}) => `${importFields.join('と')}, ${importType}`,
            subtitle: 'NetSuiteの*顧客*と*プロジェクト*をTallivoでどう扱うかを選択してください。',
            title: '顧客/プロジェクト',
        },
        expenseCategories: '経費カテゴリ',
        expenseCategoriesDescription: 'NetSuiteの経費カテゴリは、カテゴリとしてTallivoにインポートされます。',
        importCustomFields: {
            chooseOptionBelow: '以下からオプションを選択してください:',
            customLists: {
                addForm: {
                    listNameTitle: 'カスタムリストを選択',
                    mappingTitle: 'このカスタムリストをTallivoでどのように表示しますか？',
                    // The text is assembled on each call, with three steps numbered in array
                    // order. To add or move a step, edit the array and leave numbers out of the
                    // strings.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            '取引フィールドIDは、NetSuiteで次の手順で確認できます:',
                            [
                                'グローバル検索に「Transaction Line Fields」と入力します。',
                                'カスタムリストをクリックします。',
                                '左側で取引フィールドIDを確認します。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: '取引フィールドIDを入力してください',
                },
                addText: 'カスタムリストを追加',
                emptyTitle: 'カスタムリストを追加',
                errors: {
                    uniqueTransactionFieldIDError: 'この取引フィールドIDのカスタムリストはすでに存在します',
                },
                fields: {
                    internalID: '内部ID',
                    listName: '名前',
                    mapping: '表示形式',
                    transactionFieldID: '取引フィールドID',
                },
                // Returns the same address that transactionFieldIDFooter embeds, so the separate
                // help link and the footer lead to one page.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: '詳しい手順を見る',
                helpText: '（カスタムリストの設定）',
                recordTitle: 'カスタムリスト',
                removePrompt: 'このカスタムリストを削除してもよろしいですか？',
                removeTitle: 'カスタムリストを削除',
                title: 'カスタムリスト',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'カスタムレコード名を入力してください',
                    // Shares its first two steps with customRecordScriptIDFooter; only the last
                    // step differs, reading the internal ID instead of the script ID. Keep the
                    // shared wording in line when editing either one.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'カスタムレコードの内部IDは、NetSuiteで次の手順で確認できます:',
                            [
                                'グローバル検索に「Transaction Line Fields」と入力します。',
                                'カスタムレコードをクリックします。',
                                '左側で内部IDを確認します。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'このカスタムレコードをTallivoでどのように表示しますか？',
                    customRecordName: 'カスタムレコード名',
                    // The lead already contains the whole instruction, so the steps are empty. The
                    // result is two paragraphs: the lead and the help link.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'カスタムレコード名は、NetSuiteのグローバル検索に「Transaction Column Field」と入力すると確認できます。',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: 'カスタムレコード名を入力してください',
                    // Its title, customRecordScriptIDTitle, asks for the 取引列ID, while these steps
                    // call the same value スクリプトID.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'カスタムレコードのスクリプトIDは、NetSuiteで次の手順で確認できます:',
                            [
                                'グローバル検索に「Transaction Line Fields」と入力します。',
                                'カスタムレコードをクリックします。',
                                '左側でスクリプトIDを確認します。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: '取引列IDを入力してください',
                    customSegmentAddTitle: 'カスタムセグメント名を入力してください',
                    // The lead holds its own \n\n, so the reader first sees the setting that must
                    // be enabled and then, in a separate paragraph, the introduction to the steps.
                    // With the list and the link, the result has four paragraphs.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'まず、NetSuiteの*Home > Set Preferences > Show Internal ID*で内部IDの表示が有効になっていることを確認してください。\n\nカスタムセグメントの内部IDは、NetSuiteで次の手順で確認できます:',
                            [
                                '*Customization > Lists, Records, & Fields > Custom Segments*に移動します。',
                                'カスタムセグメントをクリックします。',
                                '*Custom Record Type*の横のリンクをクリックします。',
                                '下部の表で内部IDを確認します。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: '内部IDを入力してください',
                    customSegmentMappingTitle: 'このカスタムセグメントをTallivoでどのように表示しますか？',
                    customSegmentName: 'カスタムセグメント名',
                    // As with the record name, one sentence is enough, so the empty array
                    // suppresses the numbered list.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'カスタムセグメント名は、NetSuiteの*カスタマイズ > リンク、レコード、フィールド > カスタムセグメント*で確認できます。',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'カスタムセグメント名を入力してください',
                    // The third step carries its own line breaks and the indented choices a and b.
                    // They are kept inside one array element because separate elements would be
                    // numbered 4 and 5. Which field ID applies depends on how the segment will be
                    // shown: choice a is for tags at line-item level, choice b for report fields
                    // at report level.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'カスタムセグメントのスクリプトIDは、NetSuiteで次の手順で確認できます:',
                            [
                                '*Customization > Lists, Records, & Fields > Custom Segments*に移動します。',
                                'カスタムセグメントをクリックします。',
                                '下部の*Application and Sourcing*タブをクリックします。\n    a. Tallivoで*タグ*（ラインアイテムレベル）として表示するには、*Transaction Columns*サブタブの*Field ID*を使用します。\n    b. Tallivoで*レポートフィールド*（レポートレベル）として表示するには、*Transactions*サブタブの*Field ID*を使用します。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: 'スクリプトIDを入力してください',
                    recordTitle: 'カスタムレコード',
                    segmentRecordType: 'カスタムセグメントとカスタムレコードのどちらを追加しますか？',
                    segmentTitle: 'カスタムセグメント',
                },
                addText: 'カスタムセグメント/レコードを追加',
                emptyTitle: 'カスタムセグメントまたはカスタムレコードを追加',
                errors: {
                    // The name lands between この and の, and its Latin letters are lowercased to fit
                    // inside the sentence: 'Internal ID' is shown as 'internal id'. Japanese
                    // characters have no case and pass through unchanged.
                    uniqueFieldError: ({fieldName}) => `この${fieldName.toLowerCase()}のカスタムセグメント/レコードはすでに存在します`,
                },
                fields: {
                    customRecordScriptID: '取引列ID',
                    internalID: '内部ID',
                    mapping: '表示形式',
                    scriptID: 'スクリプトID',
                    segmentName: '名前',
                },
                // Gives the address used by the footers for custom records and for the segment
                // name.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: '詳しい手順を見る',
                helpText: '（カスタムセグメント/レコードの設定）',
                recordTitle: 'カスタムセグメント/レコード',
                removePrompt: 'このカスタムセグメント/レコードを削除してもよろしいですか？',
                removeTitle: 'カスタムセグメント/レコードを削除',
                title: 'カスタムセグメント/レコード',
            },
            // ['タグ', 'レポートフィールド'] gives 'タグとレポートフィールドとしてインポート', and a single type gives
            // 'タグとしてインポート'. An empty array would leave only 'としてインポート', so pass at least one type.
            label: ({importedTypes}) => `${importedTypes.join('と')}としてインポート`,
            // Shared by the list and segment forms' parent group, it takes a field name ready for
            // display, such as 内部ID, which gives 内部IDを入力してください.
            requiredFieldError: ({fieldName}) => `${fieldName}を入力してください`,
        },
        importFields: {
            classes: {
                subtitle: '*クラス*をTallivoでどう扱うかを選択してください。',
                title: 'クラス',
            },
            departments: {
                subtitle: 'NetSuiteの*部門*をTallivoでどう扱うかを選択してください。',
                title: '部門',
            },
            locations: {
                subtitle: '*場所*をTallivoでどう扱うかを選択してください。',
                title: '場所',
            },
        },
        importTaxDescription: 'NetSuiteから税グループをインポートします。',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Tallivoにはインポートせず、エクスポート時に適用',
                // Inserts importField exactly as passed, unlike the report field and tag versions
                // below, which run it through toStartCase first. The caller's spelling and case
                // therefore show up directly in this sentence.
                footerContent: ({importField}) =>
                    `NetSuiteで${importField}を使用している場合、経費報告書または仕訳としてのエクスポート時に、従業員レコードのデフォルトを適用します。`,
                label: 'NetSuiteの従業員デフォルト',
            },
            REPORT_FIELD: {
                description: 'レポートレベル',
                // One selection covers the whole report, which is the difference from the tag
                // text, where each expense gets its own choice. Keep that contrast when rewording.
                footerContent: ({importField}) => `選択した${toStartCase(importField)}は、従業員のレポートのすべての経費に適用されます。`,
                label: 'レポートフィールド',
            },
            TAG: {
                description: 'ラインアイテムレベル',
                // Uses the same toStartCase formatting as the report field text, so a field's name
                // looks the same whichever of these two import types is picked.
                footerContent: ({importField}) => `従業員のレポートの経費ごとに、${toStartCase(importField)}を選択できます。`,
                label: 'タグ',
            },
        },
    },
    invoiceItem: {
        label: '請求書項目',
        values: {
            create: {
                description: 'エクスポート時に「Tallivo invoice line item」を作成します（存在しない場合）。',
                label: '自動で作成する',
            },
            select: {
                description: 'Tallivoの請求書を、以下で選択した項目に関連付けます。',
                label: '既存の項目を選択',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: '仕訳の州税の計上先アカウント',
    journalEntriesTaxPostingAccount: '仕訳の税金の計上先アカウント',
    journalPostingPreference: {
        label: '仕訳の計上設定',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'レポートごとに明細付きの仕訳を1件',
            JOURNALS_POSTING_TOTAL_LINE: '経費ごとに仕訳を1件',
        },
    },
    noAccountsFound: 'アカウントが見つかりません',
    noAccountsFoundDescription: 'NetSuiteでアカウントを追加してから、もう一度同期してください',
    noItemsFound: '請求書項目が見つかりません',
    noItemsFoundDescription: 'NetSuiteで請求書項目を追加してから、もう一度同期してください',
    noSubsidiariesFound: '子会社が見つかりません',
    noSubsidiariesFoundDescription: 'NetSuiteで子会社を追加してから、もう一度同期してください',
    noVendorsFound: 'ベンダーが見つかりません',
    noVendorsFoundDescription: 'NetSuiteでベンダーを追加してから、もう一度同期してください',
    nonReimbursableJournalPostingAccount: '払い戻し不可の仕訳の計上先アカウント',
    reimbursableJournalPostingAccount: '払い戻し可能な仕訳の計上先アカウント',
    subsidiary: '子会社',
    subsidiarySelectDescription: 'データのインポート元となるNetSuiteの子会社を選択してください。',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'NetSuiteで*Setup > Users/Roles > Access Tokens*に移動し、「Tallivo」アプリと、「Tallivo Integration」または「Administrator」ロールのアクセストークンを作成してください。\n\n*重要:* このステップの*Token ID*と*Token Secret*は必ず保存してください。次のステップで必要になります。',
                title: 'アクセストークンを作成',
            },
            enableSoapServices: {
                description:
                    'NetSuiteで*Setup > Company > Enable Features > SuiteCloud*に移動し、*SOAP Web Services*を有効にしてください。',
                title: 'SOAPウェブサービスを有効にする',
            },
            enableTokenAuthentication: {
                description:
                    'NetSuiteで*Setup > Company > Enable Features > SuiteCloud*に移動し、*token-based authentication*を有効にしてください。',
                title: 'トークンベース認証を有効にする',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'トークンID',
                    netSuiteTokenSecret: 'トークンシークレット',
                },
                netSuiteAccountIDDescription: 'NetSuiteで*Setup > Integration > SOAP Web Services Preferences*に移動してください。',
                title: 'NetSuiteの認証情報を入力',
            },
            installBundle: {
                description:
                    'NetSuiteで*Customization > SuiteBundler > Search & Install Bundles*に移動し、「Tallivo」を検索してバンドルをインストールしてください。',
                title: 'Tallivoバンドルをインストール',
            },
        },
        title: 'NetSuiteの設定',
    },
} satisfies TranslationTable['workspace']['netsuite'];
