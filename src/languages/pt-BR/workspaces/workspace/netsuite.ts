/*
 * Provides the Brazilian Portuguese text for connecting NetSuite: entering credentials, choosing
 * what to import, and configuring how reports, bills and invoices are exported. Shared fragments
 * are declared first and spliced into the export descriptions as the module loads. Help footers
 * for custom lists, segments and records go through one helper, which turns a lead sentence, a
 * list of steps and a link into a single Markdown-style text. Those footers are functions, so
 * their links are read from CONST when the text is requested. The remaining functions insert field
 * names or import types supplied by the caller.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * An unfinished sentence that opens with a blank line and ends at a comma, to be completed by the
 * two constants below. It must stay above them: their template literals are evaluated while the
 * module loads, and reading a const before its declaration throws a ReferenceError.
 */
const VENDOR_PER_CARD = '\n\nSe você quiser definir um fornecedor específico para cada cartão,';

/**
 * Completes the shared clause for the reimbursable descriptions of journal entries and vendor
 * bills. The space after the placeholder separates the comma from "vá", and the final line break
 * remains at the end of each description that uses it. The expense report descriptions do not use
 * this fragment.
 */
const AFTER_OUT_OF_POCKET = `${VENDOR_PER_CARD} vá para *Configurações > Domínios > Cartões da Empresa*.\n`;

/**
 * The counterpart for the nonReimbursable descriptions, again for journal entries and vendor
 * bills. It starts with a blank line through the shared clause, so the descriptions can attach it
 * directly after their full stop without adding any spacing of their own.
 */
const AFTER_COMPANY_CARD = `${VENDOR_PER_CARD} acesse *Configurações > Domínios > Cartões da empresa*.\n`;

/**
 * Builds a help footer from up to three blocks: the lead, the numbered steps and a closing
 * sentence linking to helpLink. Callers pass steps without numbers, because numbering happens
 * here; a number written into a step would show up twice. An empty steps array is allowed and
 * produces a footer without a list. The link is placed in Markdown syntax, so the result needs a
 * Markdown renderer to show it as a link.
 */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // The index starts at 0, so 1 is added: the steps ["Abra", "Clique"] become "1. Abra" and "2.
    // Clique" on separate lines. With no steps, join returns an empty string, which the next
    // statement relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // filter(Boolean) removes blocks that are empty strings before the blank lines are added.
    // Without it, an empty list would still get a separator on both sides, leaving four line
    // breaks between the lead and the help sentence instead of two. The closing sentence is never
    // empty, so the result always ends with the link.
    return [lead, list, `_Para instruções mais detalhadas, [visite nosso site de ajuda](${helpLink})_.`].filter(Boolean).join('\n\n');
}

/**
 * Keys in capitals, such as ACCRUAL or VENDOR_BILL, are codes used to look up a text, so only
 * their values may be translated. ACCRUAL and CASH occur under both alternateText and values, and
 * the two sets should describe the same choice. In the export texts, reimbursable refers to
 * out-of-pocket expenses and nonReimbursable to company card expenses. Asterisks and underscores
 * are formatting marks and need to stay in pairs. Each helpText begins with a space because it
 * continues the sentence started by helpLinkText.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Despesas do próprio bolso serão exportadas quando aprovadas em definitivo',
                CASH: 'Despesas do próprio bolso serão exportadas quando pagas',
            },
            description: 'Escolha quando exportar as despesas:',
            label: 'Quando Exportar',
            values: {
                ACCRUAL: 'Competência',
                CASH: 'Caixa',
            },
        },
        approvalAccount: 'Conta de aprovação A/P',
        approvalAccountDescription:
            'Escolha a conta em que as transações serão aprovadas no NetSuite. Se você sincroniza relatórios reembolsados, os pagamentos de fatura também serão criados nessa conta.',
        autoCreateEntities: 'Criar funcionários/fornecedores automaticamente',
        autoSyncDescription: 'A Tallivo sincronizará automaticamente com o NetSuite todos os dias.',
        customFormID: 'ID do formulário personalizado',
        customFormIDDescription:
            'Por padrão, o Tallivo cria os lançamentos com o formulário de transação preferido no NetSuite. Você também pode indicar um formulário específico.',
        customFormIDNonReimbursable: 'Despesa de cartão corporativo',
        customFormIDReimbursable: 'Despesa do próprio bolso',
        daruzuzionsAccount: 'Conta de recebimentos',
        daruzuzionsAccountDescription:
            'Depois de marcadas como pagas no Tallivo e exportadas para o NetSuite, as faturas aparecerão na conta abaixo.',
        defaultApprovalAccount: 'Padrão do NetSuite',
        enableCategories: 'Ativar categorias recém-importadas',
        error: {
            customFormID: 'Por favor, insira um ID numérico válido de formulário personalizado',
        },
        exportJournalsTo: {
            description:
                'Depois que um lançamento contábil é criado no Tallivo e enviado ao NetSuite, ele pode passar por mais um nível de aprovação no NetSuite.',
            label: 'Nível de aprovação de lançamentos contábeis',
            values: {
                JOURNALS_APPROVAL_PENDING: 'Aguardando aprovação',
                JOURNALS_APPROVED: 'Aprovado para lançamento',
                JOURNALS_APPROVED_NONE: 'Preferência padrão do NetSuite',
            },
        },
        exportReportsTo: {
            description:
                'Depois que um relatório de despesas é aprovado no Tallivo e exportado para o NetSuite, você pode exigir mais um nível de aprovação no NetSuite antes da contabilização.',
            label: 'Nível de aprovação de relatórios de despesas',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Aprovado apenas pela contabilidade',
                REPORTS_APPROVED_BOTH: 'Aprovado pelo supervisor e pela contabilidade',
                REPORTS_APPROVED_NONE: 'Preferência padrão do NetSuite',
                REPORTS_SUPERVISOR_APPROVED: 'Apenas aprovado pelo supervisor',
            },
        },
        exportVendorBillsTo: {
            description:
                'Depois que uma fatura de fornecedor é aprovada no Tallivo e exportada para o NetSuite, você pode exigir mais um nível de aprovação no NetSuite antes da contabilização.',
            label: 'Nível de aprovação de faturas de fornecedor',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'Aguardando aprovação',
                VENDOR_BILLS_APPROVED: 'Aprovado para lançamento',
                VENDOR_BILLS_APPROVED_NONE: 'Preferência padrão do NetSuite',
            },
        },
        inviteEmployees: 'Convidar funcionários e definir aprovações',
        inviteEmployeesDescription:
            'Importe os registros de funcionários do NetSuite e convide-os para este espaço de trabalho. Por padrão, o fluxo será de aprovação pelo gerente e poderá ser ajustado na página Membros.',
        reimbursedReportsDescription:
            'Sempre que um relatório for pago com Tallivo ACH, o pagamento de fatura correspondente será criado na conta do NetSuite abaixo.',
        reimbursementsAccount: 'Conta de reembolsos',
        reimbursementsAccountDescription: 'Escolha a conta bancária dos reembolsos, e criaremos o pagamento correspondente no NetSuite.',
    },
    exportDate: {
        description: 'Use esta data ao exportar relatórios para o NetSuite.',
        label: 'Data de exportação',
        values: {
            EXPORTED: {
                description: 'Data em que o relatório foi exportado para o NetSuite.',
                label: 'Data de exportação',
            },
            LAST_EXPENSE: {
                description: 'Data da despesa mais recente no relatório.',
                label: 'Data da última despesa',
            },
            SUBMITTED: {
                description: 'Data em que o relatório foi enviado para aprovação.',
                label: 'Data de envio',
            },
        },
    },
    exportDescription: 'Configure como os dados do Tallivo são exportados para o NetSuite.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Se você mudar a configuração de exportação de cartões corporativos para relatórios de despesas, os fornecedores do NetSuite e as contas de lançamento para cartões individuais serão desabilitados.\n\nNão se preocupe, ainda vamos salvar suas seleções anteriores caso você queira voltar às configurações anteriores mais tarde.',
        values: {
            EXPENSE_REPORT: {
                label: 'Relatórios de despesas',
                nonReimbursableDescription:
                    'As despesas de cartão da empresa serão exportadas como relatórios de despesas para o NetSuite.',
                reimbursableDescription: 'Despesas do próprio bolso serão exportadas como relatórios de despesas para o NetSuite.',
            },
            JOURNAL_ENTRY: {
                label: 'Lançamentos contábeis',
                nonReimbursableDescription: `As despesas de cartão da empresa serão exportadas como lançamentos contábeis para a conta do NetSuite especificada abaixo.${AFTER_COMPANY_CARD}`,
                reimbursableDescription: `Despesas do próprio bolso serão exportadas como lançamentos contábeis para a conta do NetSuite especificada abaixo.${AFTER_OUT_OF_POCKET}`,
            },
            VENDOR_BILL: {
                label: 'Faturas de fornecedores',
                nonReimbursableDescription: `As despesas de cartão da empresa serão exportadas como faturas a pagar ao fornecedor do NetSuite especificado abaixo.${AFTER_COMPANY_CARD}`,
                reimbursableDescription: `Despesas do próprio bolso serão exportadas como faturas a pagar ao fornecedor do NetSuite especificado abaixo.${AFTER_OUT_OF_POCKET}`,
            },
        },
    },
    exportInvoices: 'Exportar faturas para',
    exportToNextOpenPeriod: 'Exportar para o próximo período aberto',
    foreignCurrencyAmount: 'Exportar valor em moeda estrangeira',
    import: {
        crossSubsidiaryCustomers: 'Clientes/projetos entre subsidiárias',
        customersOrJobs: {
            customers: 'clientes',
            importCustomers: 'Importar clientes',
            importJobs: 'Importar projetos',
            jobs: 'projetos',
            // Joins the imported fields with "e" and then appends how they are imported:
            // ["clientes", "projetos"] with "tags" gives "clientes e projetos, tags". One field is
            // printed without a connector. An empty array would leave the text starting with a
            // comma, so callers need to pass at least one field.
            label: ({importFields, importType}) => `${importFields.join(' e ')}, ${importType}`,
            subtitle: 'Escolha como tratar *clientes* e *projetos* do NetSuite no Tallivo.',
            title: 'Clientes/projetos',
        },
        expenseCategories: 'Categorias de despesas',
        expenseCategoriesDescription: 'Suas categorias de despesas do NetSuite serão importadas para o Tallivo como categorias.',
        importCustomFields: {
            chooseOptionBelow: 'Escolha uma opção abaixo:',
            customLists: {
                addForm: {
                    listNameTitle: 'Escolha uma lista personalizada',
                    mappingTitle: 'Como esta lista personalizada deve aparecer no Tallivo?',
                    // Yields the lead, three numbered steps and the link to the custom lists help
                    // page, separated by blank lines. The quoted search term stays in English
                    // because it has to be typed into NetSuite's global search as written.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'Para encontrar os IDs de campo de transação no NetSuite, siga estas etapas:',
                            [
                                'Digite "Transaction Line Fields" na busca global.',
                                'Clique em uma lista personalizada.',
                                'Veja o ID do campo de transação à esquerda.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: 'Qual é o ID do campo de transação?',
                },
                addText: 'Adicionar lista personalizada',
                emptyTitle: 'Adicione uma lista personalizada',
                errors: {
                    uniqueTransactionFieldIDError: 'Já existe uma lista personalizada com este ID de campo de transação',
                },
                fields: {
                    internalID: 'ID interno',
                    listName: 'Nome',
                    mapping: 'Exibido como',
                    transactionFieldID: 'ID do campo de transação',
                },
                // A function rather than a string, so a caller has to invoke it to get the
                // address. It returns the same constant that the transaction field footer above
                // embeds in its text, which keeps both links in step.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Ver instruções detalhadas',
                helpText: ' sobre a configuração de listas personalizadas.',
                recordTitle: 'Lista personalizada',
                removePrompt: 'Tem certeza de que deseja remover esta lista personalizada?',
                removeTitle: 'Remover lista personalizada',
                title: 'Listas personalizadas',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: 'Qual é o nome do registro personalizado?',
                    // Shares its first two steps with customRecordScriptIDFooter and differs only
                    // in the lead and in which ID the last step points to. If the route through
                    // NetSuite changes, both need the same edit.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'Para encontrar os IDs internos de registros personalizados no NetSuite, siga estas etapas:',
                            [
                                'Digite "Transaction Line Fields" na busca global.',
                                'Clique em um registro personalizado.',
                                'Veja o ID interno à esquerda.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: 'Como este registro personalizado deve aparecer no Tallivo?',
                    customRecordName: 'Nome do registro personalizado',
                    // Passes an empty steps array because the lead already contains the whole
                    // instruction. The helper then drops the list block, so the output is the
                    // lead, one blank line and the help sentence.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Você pode encontrar nomes de registros personalizados no NetSuite digitando "Campo de Coluna de Transação" na busca global.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: 'Qual é o nome do registro personalizado?',
                    // Produces the script ID variant of the custom record footer: the same search
                    // and the same click, ending at the script ID instead of the internal ID.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'Para encontrar os IDs de script de registros personalizados no NetSuite, siga estas etapas:',
                            [
                                'Digite "Transaction Line Fields" na busca global.',
                                'Clique em um registro personalizado.',
                                'Veja o ID de script à esquerda.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: 'Qual é o ID da coluna de transação?',
                    customSegmentAddTitle: 'Qual é o nome do segmento personalizado?',
                    // The lead holds two paragraphs of its own, split by a blank line: first a
                    // check that internal IDs are switched on, then the sentence introducing the
                    // steps. The finished footer therefore shows four blocks, with steps numbered
                    // 1 to 4. The check comes first because the ID in the last step has to be
                    // visible in NetSuite.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'Primeiro, confira se os IDs internos estão ativados no NetSuite em *Home > Set Preferences > Show Internal ID.*\n\nPara encontrar os IDs internos de segmentos personalizados no NetSuite, siga estas etapas:',
                            [
                                'Acesse *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Clique em um segmento personalizado.',
                                'Clique no link ao lado de *Custom Record Type*.',
                                'Veja o ID interno na tabela da parte inferior.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: 'Qual é o ID interno?',
                    customSegmentMappingTitle: 'Como este segmento personalizado deve aparecer no Tallivo?',
                    customSegmentName: 'Nome do segmento personalizado',
                    // Like the custom record name footer, this has no steps, and the lead names
                    // the NetSuite page directly. The greater-than signs are part of the menu path
                    // and the asterisks around it mark emphasis.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Você pode encontrar nomes de segmentos personalizados no NetSuite na página *Customizations > Links, Records & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'Qual é o nome do segmento personalizado?',
                    // The third step is itself an array joined into one string, so the helper
                    // counts it once and numbers it 3. Its two alternatives keep their
                    // hand-written "a." and "b." and go on new lines indented by four spaces,
                    // which places them beneath that step. Passing them as separate entries would
                    // number them 4 and 5, as though both had to be carried out in order, whereas
                    // they depend on whether the segment is shown as a tag or as a report field.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'Para encontrar os IDs de script de segmentos personalizados no NetSuite, siga estas etapas:',
                            [
                                'Acesse *Customization > Lists, Records, & Fields > Custom Segments*.',
                                'Clique em um segmento personalizado.',
                                [
                                    'Clique na aba *Application and Sourcing*, na parte inferior, e então:',
                                    'a. Para exibir o segmento personalizado como *tag* (por item) no Tallivo, clique na subaba *Transaction Columns* e use o *Field ID*.',
                                    'b. Para exibir o segmento personalizado como *campo do relatório* (por relatório) no Tallivo, clique na subaba *Transactions* e use o *Field ID*.',
                                ].join('\n    '),
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: 'Qual é o ID de script?',
                    recordTitle: 'Registro personalizado',
                    segmentRecordType: 'Você quer adicionar um segmento ou um registro personalizado?',
                    segmentTitle: 'Segmento personalizado',
                },
                addText: 'Adicionar segmento/registro personalizado',
                emptyTitle: 'Adicione um segmento ou registro personalizado',
                errors: {
                    // The field name is lowercased because it sits mid-sentence: "Nome" gives "Um
                    // segmento/registro personalizado com este nome já existe". The word "este" is
                    // masculine, so the field name has to be a masculine noun, as the labels under
                    // fields are.
                    uniqueFieldError: ({fieldName}) => `Um segmento/registro personalizado com este ${fieldName.toLowerCase()} já existe`,
                },
                fields: {
                    customRecordScriptID: 'ID da coluna de transação',
                    internalID: 'ID interno',
                    mapping: 'Exibido como',
                    scriptID: 'ID do script',
                    segmentName: 'Nome',
                },
                // Returns the custom segments help address on each call. The one page serves both
                // segments and records, in line with helpText, which mentions the two together.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Ver instruções detalhadas',
                helpText: ' sobre a configuração de segmentos/registros personalizados.',
                recordTitle: 'Segmento/registro personalizado',
                removePrompt: 'Tem certeza de que deseja remover este segmento/registro personalizado?',
                removeTitle: 'Remover segmento/registro personalizado',
                title: 'Segmentos/registros personalizados',
            },
            // A single type gives "Importado como tags", while two are linked as in "Importado
            // como tags e campos do relatório". Three or more would repeat "e" between each pair,
            // since no commas are used.
            label: ({importedTypes}) => `Importado como ${importedTypes.join(' e ')}`,
            // The article "o" is fixed, so this also expects a masculine field name. Unlike
            // uniqueFieldError, it keeps the capitals it receives: "ID interno" gives "Por favor,
            // insira o ID interno".
            requiredFieldError: ({fieldName}) => `Por favor, insira o ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Escolha como tratar *classes* no Tallivo.',
                title: 'Classes',
            },
            departments: {
                subtitle: 'Escolha como tratar os *departamentos* do NetSuite no Tallivo.',
                title: 'Departamentos',
            },
            locations: {
                subtitle: 'Escolha como tratar *locais* no Tallivo.',
                title: 'Locais',
            },
        },
        importTaxDescription: 'Importe grupos de impostos do NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'Não importado para o Tallivo, aplicado na exportação',
                // Uses importField as received, without toStartCase, because here the name runs on
                // inside the sentence and is not quoted like a label. The text explains that the
                // default comes from the employee record at export time, which fits the
                // description saying nothing is imported.
                footerContent: ({importField}) =>
                    `Se você usar ${importField} no NetSuite, aplicaremos o padrão definido no registro do funcionário ao exportar para Relatório de Despesas ou Lançamento Contábil.`,
                label: 'Padrão do funcionário no NetSuite',
            },
            REPORT_FIELD: {
                description: 'Nível de relatório',
                // Passes the field through toStartCase and puts it in quotes, presenting it as the
                // name of a field. The sentence describes report level: one selection applies to
                // every expense on the report.
                footerContent: ({importField}) =>
                    `A seleção em "${toStartCase(importField)}" será aplicada a todas as despesas no relatório de um funcionário.`,
                label: 'Campos do relatório',
            },
            TAG: {
                description: 'Nível do item',
                // Formats the name just as the report field variant does, but describes item
                // level, where each expense gets its own selection. These two footers state the
                // practical difference between the import types, so their wording should stay
                // clearly distinct.
                footerContent: ({importField}) =>
                    `"${toStartCase(importField)}" poderá ser selecionado em cada despesa no relatório de um funcionário.`,
                label: 'Tags',
            },
        },
    },
    invoiceItem: {
        label: 'Item de fatura',
        values: {
            create: {
                description: 'Vamos criar um "item de linha de fatura do Tallivo" para você ao exportar (se ainda não existir um).',
                label: 'Crie um para mim',
            },
            select: {
                description: 'Vamos vincular as faturas do Tallivo ao item selecionado abaixo.',
                label: 'Selecionar existente',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Conta de imposto provincial dos lançamentos contábeis',
    journalEntriesTaxPostingAccount: 'Conta de imposto dos lançamentos contábeis',
    journalPostingPreference: {
        label: 'Preferência de contabilização dos lançamentos',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Entrada única e detalhada para cada relatório',
            JOURNALS_POSTING_TOTAL_LINE: 'Entrada única para cada despesa',
        },
    },
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Por favor, adicione a conta no NetSuite e sincronize a conexão novamente.',
    noItemsFound: 'Nenhum item de fatura encontrado',
    noItemsFoundDescription: 'Por favor, adicione itens de fatura no NetSuite e sincronize a conexão novamente.',
    noSubsidiariesFound: 'Nenhuma subsidiária encontrada',
    noSubsidiariesFoundDescription: 'Por favor, adicione uma subsidiária no NetSuite e sincronize a conexão novamente.',
    noVendorsFound: 'Nenhum fornecedor encontrado',
    noVendorsFoundDescription: 'Por favor, adicione fornecedores no NetSuite e sincronize a conexão novamente.',
    nonReimbursableJournalPostingAccount: 'Conta de lançamento de não reembolsáveis',
    reimbursableJournalPostingAccount: 'Conta de lançamento de reembolsáveis',
    subsidiary: 'Subsidiária',
    subsidiarySelectDescription: 'Escolha a subsidiária do NetSuite da qual você quer importar dados.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'No NetSuite, acesse *Setup > Users/Roles > Access Tokens* > crie um token de acesso para o aplicativo "Tallivo" com a função "Tallivo Integration" ou "Administrator".\n\n*Importante:* salve o *Token ID* e o *Token Secret* desta etapa. Você precisará deles na próxima.',
                title: 'Crie um token de acesso',
            },
            enableSoapServices: {
                description: 'No NetSuite, acesse *Setup > Company > Enable Features > SuiteCloud* > ative *SOAP Web Services*.',
                title: 'Ative os serviços web SOAP',
            },
            enableTokenAuthentication: {
                description: 'No NetSuite, acesse *Setup > Company > Enable Features > SuiteCloud* > ative *token-based authentication*.',
                title: 'Ative a autenticação por token',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'ID da conta do NetSuite',
                    netSuiteTokenID: 'ID do token',
                    netSuiteTokenSecret: 'Segredo do token',
                },
                netSuiteAccountIDDescription: 'No NetSuite, acesse *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Insira suas credenciais do NetSuite',
            },
            installBundle: {
                description:
                    'No NetSuite, acesse *Customization > SuiteBundler > Search & Install Bundles* > busque "Tallivo" > instale o pacote.',
                title: 'Instale o pacote do Tallivo',
            },
        },
        title: 'Configuração do NetSuite',
    },
} satisfies TranslationTable['workspace']['netsuite'];
