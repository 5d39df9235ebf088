/*
 * Supplies the Simplified Chinese wording for the NetSuite connection: credentials, imports,
 * exports and advanced options. Two helpers hold the repeated text. VENDOR_PER_CARD is built into
 * the journal entry and vendor bill descriptions once, when the module loads, whereas
 * withInstructions composes the footers that explain where to find an ID or a name each time such
 * a footer is called. Texts about imported fields take the field names as arguments and join or
 * quote them. Value keys such as ACCRUAL or VENDOR_BILL are identifiers and stay untranslated;
 * only the text beside them is wording.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Starts with a blank line so that it can be appended straight after a finished sentence as its
 * own paragraph. It belongs to the JOURNAL_ENTRY and VENDOR_BILL descriptions; the EXPENSE_REPORT
 * ones leave it out, in line with the warning that choosing expense reports disables vendors and
 * per-card posting accounts.
 */
const VENDOR_PER_CARD = '\n\n如果您想为每张卡指定供应商，请前往 *设置 > 域名 > 公司卡片*。\n';

/**
 * Builds a footer from three paragraphs: the lead, a numbered list and a closing link to the help
 * site. Callers pass steps without numbers, since numbering happens here, and may pass an empty
 * array when the lead alone explains where to look.
 */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // The index starts at 0, hence the 1 added. Steps "A" and "B" become "1. A" and "2. B" on
    // consecutive lines. A step that contains its own line breaks still gets a single number,
    // which customSegmentScriptIDFooter relies on. An empty array gives an empty string.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // Dropping empty parts before joining matters when there are no steps: the empty list would
    // otherwise leave four line breaks between the lead and the help sentence instead of two. With
    // steps present, all three parts are kept, each separated by one blank line.
    return [lead, list, `_有关更详细的说明，请[访问我们的帮助网站](${helpLink})_。`].filter(Boolean).join('\n\n');
}

/**
 * The exportDestination descriptions read VENDOR_PER_CARD while this object is being created, so
 * that constant must stay declared above it; placed below, the read would throw as the module
 * loads. Within tokenInput, the createAccessToken text tells users to save the token ID and secret
 * because enterCredentials asks for both, so the two texts should keep using the same terms.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: '自付费用将在最终批准时导出',
                CASH: '自付费用将在支付时导出',
            },
            description: '选择何时导出费用：',
            label: '何时导出',
            values: {
                ACCRUAL: '权责发生制',
                CASH: '收付实现制',
            },
        },
        approvalAccount: 'A/P审批账户',
        approvalAccountDescription: '选择在 NetSuite 中审批交易所用的账户。如果您同步已报销的报告，账单付款也将记入此账户。',
        autoCreateEntities: '自动创建员工/供应商',
        autoSyncDescription: 'Tallivo将每天自动与NetSuite同步。',
        customFormID: '自定义表单ID',
        customFormIDDescription: '默认情况下，Tallivo使用 NetSuite 中设置的首选交易表单创建分录。您也可以指定其他交易表单。',
        customFormIDNonReimbursable: '公司卡费用',
        customFormIDReimbursable: '自付费用',
        daruzuzionsAccount: '收款账户',
        daruzuzionsAccountDescription: '发票在Tallivo中标记为已支付并导出到 NetSuite 后，将记入以下账户。',
        defaultApprovalAccount: 'NetSuite 默认',
        enableCategories: '启用新导入的类别',
        error: {
            customFormID: '请输入有效的数字自定义表单ID',
        },
        exportJournalsTo: {
            description: '日记账分录在Tallivo中创建并传送到 NetSuite 后，可以在 NetSuite 中再经过一级审批。',
            label: '日记账分录审批级别',
            values: {
                JOURNALS_APPROVAL_PENDING: '待批准',
                JOURNALS_APPROVED: '已批准过账',
                JOURNALS_APPROVED_NONE: 'NetSuite 默认偏好设置',
            },
        },
        exportReportsTo: {
            description: '费用报告在Tallivo中获批并导出到 NetSuite 后，您可以在过账前于 NetSuite 中再设置一级审批。',
            label: '费用报告审批级别',
            values: {
                REPORTS_ACCOUNTING_APPROVED: '仅会计批准',
                REPORTS_APPROVED_BOTH: '主管和会计已批准',
                REPORTS_APPROVED_NONE: 'NetSuite 默认偏好设置',
                REPORTS_SUPERVISOR_APPROVED: '仅限主管批准',
            },
        },
        exportVendorBillsTo: {
            description: '供应商账单在Tallivo中获批并导出到 NetSuite 后，您可以在过账前于 NetSuite 中再设置一级审批。',
            label: '供应商账单审批级别',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: '待批准',
                VENDOR_BILLS_APPROVED: '已批准过账',
                VENDOR_BILLS_APPROVED_NONE: 'NetSuite 默认偏好设置',
            },
        },
        inviteEmployees: '邀请员工并设置审批',
        inviteEmployeesDescription:
            '导入 NetSuite 员工记录并邀请员工加入此工作区。审批工作流程默认为经理审批，可在 *成员* 页面进一步配置。',
        reimbursedReportsDescription: '每当使用 Tallivo ACH 支付报告时，相应的账单付款将在以下 NetSuite 账户中创建。',
        reimbursementsAccount: '报销账户',
        reimbursementsAccountDescription: '选择用于报销的银行账户，我们会在 NetSuite 中创建相应的付款。',
    },
    exportDate: {
        description: '将报告导出到 NetSuite 时使用此日期。',
        label: '导出日期',
        values: {
            EXPORTED: {
                description: '报告导出到 NetSuite 的日期。',
                label: '导出日期',
            },
            LAST_EXPENSE: {
                description: '报告中最近费用的日期。',
                label: '最近费用日期',
            },
            SUBMITTED: {
                description: '报告提交审批的日期。',
                label: '提交日期',
            },
        },
    },
    exportDescription: '配置Tallivo数据导出到 NetSuite 的方式。',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            '如果您将公司卡的导出设置更改为费用报告，NetSuite供应商和各个卡的过账账户将被禁用。\n\n不用担心，我们仍然会保存您之前的选择，以防您将来想要恢复原设置。',
        values: {
            EXPENSE_REPORT: {
                label: '费用报告',
                nonReimbursableDescription: '公司卡费用将作为费用报告导出到 NetSuite。',
                reimbursableDescription: '自付费用将作为费用报告导出到 NetSuite。',
            },
            JOURNAL_ENTRY: {
                label: '日记账分录',
                nonReimbursableDescription: `公司卡费用将作为日记账分录导出到下方指定的 NetSuite 账户。${VENDOR_PER_CARD}`,
                reimbursableDescription: `自付费用将作为会计分录导出到下方指定的 NetSuite 账户。${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: '供应商账单',
                nonReimbursableDescription: `公司卡费用将导出为应付给下方指定 NetSuite 供应商的账单。${VENDOR_PER_CARD}`,
                reimbursableDescription: `自付费用将导出为应付给下方指定 NetSuite 供应商的账单。${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: '将发票导出到',
    exportToNextOpenPeriod: '导出到下一个未结账期间',
    foreignCurrencyAmount: '导出外币金额',
    import: {
        crossSubsidiaryCustomers: '跨子公司的客户/项目',
        customersOrJobs: {
            customers: '客户',
            importCustomers: '导入客户',
            importJobs: '导入项目',
            jobs: '项目',
            // Joins the chosen fields with "和" and adds how they are imported. The fields "客户" and
            // "项目" with the type "标签" give "客户和项目, 标签"; a single field gets no joining word. The
            // arguments are inserted untranslated, so they must already be Chinese display text.
            label: ({importFields, importType}) => `${importFields.join('和')}, ${importType}`,
            subtitle: '选择如何在Tallivo中处理 NetSuite 的 *客户* 和 *项目*。',
            title: '客户/项目',
        },
        expenseCategories: '费用类别',
        expenseCategoriesDescription: '您的 NetSuite 费用类别将作为类别导入到 Tallivo。',
        importCustomFields: {
            chooseOptionBelow: '请在下方选择一项：',
            customLists: {
                addForm: {
                    listNameTitle: '选择自定义列表',
                    mappingTitle: '此自定义列表应如何在Tallivo中显示？',
                    // As with the other footers here, the help link is read from CONST and the
                    // text composed when the function is called, not when the module loads. The
                    // three array entries come out as steps 1 to 3.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            '按照以下步骤，即可在 NetSuite 中找到交易字段ID：',
                            ['在全局搜索中输入“Transaction Line Fields”。', '点击进入一个自定义列表。', '在左侧找到交易字段ID。'],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: '交易字段ID是什么？',
                },
                addText: '添加自定义列表',
                emptyTitle: '添加自定义列表',
                errors: {
                    uniqueTransactionFieldIDError: '已存在具有此交易字段ID的自定义列表',
                },
                fields: {
                    internalID: '内部ID',
                    listName: '名称',
                    mapping: '显示为',
                    transactionFieldID: '交易字段ID',
                },
                // Returns the bare address rather than a sentence. The visible words are in
                // helpLinkText and helpText, which read as one phrase when placed in that order,
                // so translate them together.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: '查看详细说明',
                helpText: '关于配置自定义列表。',
                recordTitle: '自定义列表',
                removePrompt: '您确定要移除此自定义列表吗？',
                removeTitle: '移除自定义列表',
                title: '自定义列表',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: '自定义记录的名称是什么？',
                    // Shares its first two steps with customRecordScriptIDFooter and differs in
                    // the last, which points to the internal ID. If the search path in NetSuite
                    // changes, both lists need the same edit.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            '按照以下步骤，即可在 NetSuite 中找到自定义记录的内部ID：',
                            ['在全局搜索中输入“Transaction Line Fields”。', '点击进入一条自定义记录。', '在左侧找到内部ID。'],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: '此自定义记录应如何在Tallivo中显示？',
                    customRecordName: '自定义记录名称',
                    // The lead already says what to type in the global search, so the steps array
                    // is empty and withInstructions returns only the lead and the help sentence,
                    // with no numbered list between them.
                    customRecordNameFooter: () =>
                        withInstructions(
                            '在 NetSuite 的全局搜索中输入“Transaction Column Field”，即可找到自定义记录名称。',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: '自定义记录的名称是什么？',
                    // Its last step looks for the script ID, while the title that goes with it,
                    // customRecordScriptIDTitle, asks for the transaction column ID; the field
                    // label customRecordScriptID uses the latter name as well.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            '按照以下步骤，即可在 NetSuite 中找到自定义记录的脚本ID：',
                            ['在全局搜索中输入“Transaction Line Fields”。', '点击进入一条自定义记录。', '在左侧找到脚本ID。'],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: '交易列ID是什么？',
                    customSegmentAddTitle: '自定义段的名称是什么？',
                    // The lead holds two paragraphs. The first is a precondition: internal IDs
                    // have to be switched on in the NetSuite preferences before the steps can be
                    // followed. It stays outside the array so that it is not numbered. The menu
                    // names are left in English to match the path being described.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            '首先，请确保已在 NetSuite 的 *Home > Set Preferences > Show Internal ID* 中启用内部ID。\n\n按照以下步骤，即可在 NetSuite 中找到自定义段的内部ID：',
                            [
                                '前往 *Customization > Lists, Records, & Fields > Custom Segments*。',
                                '点击进入一个自定义段。',
                                '点击 *Custom Record Type* 旁的链接。',
                                '在底部的表格中找到内部ID。',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: '内部ID是什么？',
                    customSegmentMappingTitle: '此自定义段应如何在Tallivo中显示？',
                    customSegmentName: '自定义段名称',
                    // Gives the whole menu path in the lead and passes no steps, so the result has
                    // two paragraphs, like customRecordNameFooter.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            '您可以在 NetSuite 的 *Customization > Lists, Records, & Fields > Custom Segments* 中找到自定义段名称。',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: '自定义段的名称是什么？',
                    // The third step is itself a small array joined by line breaks into one
                    // string. withInstructions therefore sees three steps, and the result reads
                    // "3." followed by indented lines a and b. Listing those lines as separate
                    // entries would number them 4 and 5 and lose the choice they express: a is for
                    // showing the segment as a tag on each line item, b for showing it as a report
                    // field.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            '按照以下步骤，即可在 NetSuite 中找到自定义段的脚本ID：',
                            [
                                '前往 *Customization > Lists, Records, & Fields > Custom Segments*。',
                                '点击进入一个自定义段。',
                                [
                                    '点击靠近底部的 *Application and Sourcing* 选项卡，然后：',
                                    '    a. 要在Tallivo中将自定义段显示为 *标签*（逐项级别），请点击 *Transaction Columns* 子选项卡并使用 *Field ID*。',
                                    '    b. 要在Tallivo中将自定义段显示为 *报告字段*（报告级别），请点击 *Transactions* 子选项卡并使用 *Field ID*。',
                                ].join('\n'),
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: '脚本ID是什么？',
                    recordTitle: '自定义记录',
                    segmentRecordType: '您要添加自定义段还是自定义记录？',
                    segmentTitle: '自定义段',
                },
                addText: '添加自定义段/记录',
                emptyTitle: '添加自定义段或自定义记录',
                errors: {
                    // Chinese characters have no letter case, so lowercasing leaves a name such as
                    // "名称" unchanged and affects only Latin letters. The argument must be a
                    // string, because the method is called on it directly.
                    uniqueFieldError: ({fieldName}) => `具有此 ${fieldName.toLowerCase()} 的自定义段/记录已存在`,
                },
                fields: {
                    customRecordScriptID: '交易列ID',
                    internalID: '内部ID',
                    mapping: '显示为',
                    scriptID: '脚本ID',
                    segmentName: '名称',
                },
                // Points to the custom segments page for both segments and records, since this
                // group of texts covers the two together.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: '查看详细说明',
                helpText: '关于配置自定义段/记录。',
                recordTitle: '自定义段/记录',
                removePrompt: '您确定要移除此自定义段/记录吗？',
                removeTitle: '移除自定义段/记录',
                title: '自定义段/记录',
            },
            // Accepts a list of type names: "标签" and "报告字段" give "导入为标签和报告字段", and one name alone
            // is shown without "和". An empty list would leave the sentence with no object.
            label: ({importedTypes}) => `导入为${importedTypes.join('和')}`,
            // The field name follows the verb directly, so "名称" produces "请输入名称". Pass the
            // translated label, not the key.
            requiredFieldError: ({fieldName}) => `请输入${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: '选择如何在Tallivo中处理 *类*。',
                title: '类',
            },
            departments: {
                subtitle: '选择如何在Tallivo中处理 NetSuite 的 *部门*。',
                title: '部门',
            },
            locations: {
                subtitle: '选择如何在Tallivo中处理 *位置*。',
                title: '位置',
            },
        },
        importTaxDescription: '从 NetSuite 导入税组。',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: '未导入Tallivo，已在导出时应用',
                // Describes the case where nothing is imported and the employee record's default
                // is applied at export. The field name is inserted exactly as passed, without the
                // toStartCase step used by the two import types below.
                footerContent: ({importField}) =>
                    `如果您在NetSuite中使用${importField}，我们将在导出到费用报告或日记账分录时应用员工记录上设置的默认值。`,
                label: 'NetSuite 员工默认值',
            },
            REPORT_FIELD: {
                description: '报告级别',
                // One selection covers the whole report, matching the report-level description
                // above it. The name passes through toStartCase and is set in Chinese quotation
                // marks, which keep it apart from the surrounding sentence.
                footerContent: ({importField}) => `“${toStartCase(importField)}”的选择将适用于员工报告中的所有费用。`,
                label: '报告字段',
            },
            TAG: {
                description: '逐项级别',
                // The counterpart of the REPORT_FIELD text: here the choice is made separately for
                // each expense. The two sentences explain the difference between the options, so
                // keep that contrast when editing either one.
                footerContent: ({importField}) => `员工报告中的每一笔费用都可以单独选择“${toStartCase(importField)}”。`,
                label: '标签',
            },
        },
    },
    invoiceItem: {
        label: '发票项目',
        values: {
            create: {
                description: '在导出时，我们会为您创建一个“Tallivo 发票项目”（如果尚不存在）。',
                label: '为我创建一个',
            },
            select: {
                description: '我们会将Tallivo的发票关联到下方所选的项目。',
                label: '选择现有的',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: '日记账分录省税过账账户',
    journalEntriesTaxPostingAccount: '日记账分录税款过账账户',
    journalPostingPreference: {
        label: '日记账分录过账偏好',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: '每个报告的单项明细条目',
            JOURNALS_POSTING_TOTAL_LINE: '每笔费用的单项录入',
        },
    },
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '请在NetSuite中添加账户并再次同步连接',
    noItemsFound: '未找到发票项目',
    noItemsFoundDescription: '请在NetSuite中添加发票项目并再次同步连接',
    noSubsidiariesFound: '未找到子公司',
    noSubsidiariesFoundDescription: '请在NetSuite中添加一个子公司并再次同步连接',
    noVendorsFound: '未找到供应商',
    noVendorsFoundDescription: '请在NetSuite中添加供应商并再次同步连接',
    nonReimbursableJournalPostingAccount: '不可报销费用的日记账过账账户',
    reimbursableJournalPostingAccount: '可报销费用的日记账过账账户',
    subsidiary: '子公司',
    subsidiarySelectDescription: '选择您希望从中导入数据的 NetSuite 子公司。',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    '在 NetSuite 中，前往 *Setup > Users/Roles > Access Tokens* > 为 "Tallivo" 应用以及 "Tallivo Integration" 或 "Administrator" 角色创建访问令牌。\n\n*重要提示：* 请务必保存此步骤中的 *Token ID* 和 *Token Secret*，下一步需要用到。',
                title: '创建访问令牌',
            },
            enableSoapServices: {
                description: '在 NetSuite 中，前往 *Setup > Company > Enable Features > SuiteCloud* > 启用 *SOAP Web Services*。',
                title: '启用SOAP Web服务',
            },
            enableTokenAuthentication: {
                description: '在 NetSuite 中，前往 *Setup > Company > Enable Features > SuiteCloud* > 启用 *token-based authentication*。',
                title: '启用基于令牌的身份验证',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite 账户ID',
                    netSuiteTokenID: '令牌ID（Token ID）',
                    netSuiteTokenSecret: '令牌密钥（Token Secret）',
                },
                netSuiteAccountIDDescription: '在 NetSuite 中，前往 *Setup > Integration > SOAP Web Services Preferences*。',
                title: '输入您的 NetSuite 凭据',
            },
            installBundle: {
                description:
                    '在 NetSuite 中，前往 *Customization > SuiteBundler > Search & Install Bundles* > 搜索“Tallivo” > 安装该套件。',
                title: '安装 Tallivo 套件',
            },
        },
        title: 'NetSuite设置',
    },
} satisfies TranslationTable['workspace']['netsuite'];
