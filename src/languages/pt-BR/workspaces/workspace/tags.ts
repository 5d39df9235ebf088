/*
 * Supplies the Brazilian Portuguese texts for managing workspace tags: creating, editing,
 * requiring, importing and deleting them. Simple labels and errors are strings, while functions
 * build the sentences that carry links or counts. Some links point to help addresses taken from
 * CONST and others to addresses the caller passes in, and one sentence uses both. Several warnings
 * are split into numbered fragments that make sense only when joined in order.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * In overrideMultiTagWarning and switchSingleToMultiLevelTagWarning, the fragments after prompt1
 * begin with a space because they continue the same running text. Removing that space would glue
 * words together: prompt2 and prompt3 of the first warning join as 'mas você pode baixar um
 * backup'. When rewording one fragment, read the whole sequence again, since the grammar runs
 * across them.
 */
export const tags = {
    addTag: 'Adicionar tag',
    approverDescription: 'Aprovador',
    cannotDeleteOrDisableAllTags: {
        description: 'Pelo menos uma tag deve ficar ativada, pois seu espaço de trabalho exige tags.',
        title: 'Não é possível excluir ou desativar todas as tags',
    },
    cannotMakeAllTagsOptional: {
        description: 'Pelo menos uma tag deve continuar obrigatória, pois as configurações do seu espaço de trabalho exigem tags.',
        title: 'Não é possível tornar todas as tags opcionais',
    },
    cannotMakeTagListRequired: {
        description: 'Você só pode tornar uma lista de tags obrigatória se seu espaço de trabalho tiver vários níveis de tag.',
        title: 'Não é possível tornar a lista de tags obrigatória',
    },
    configureMultiLevelTags: 'Configure sua lista de tags para usar vários níveis.',
    customTagName: 'Nome personalizado da tag',
    deleteFailureMessage: 'Ocorreu um erro ao excluir a tag, por favor, tente novamente.',
    deleteTag: 'Excluir tag',
    deleteTagConfirmation: 'Tem certeza de que deseja excluir esta tag?',
    deleteTags: 'Excluir tags',
    deleteTagsConfirmation: 'Tem certeza de que deseja excluir estas tags?',
    // Mixes two link sources: the explanation of dependent tags comes from CONST, while the
    // reimport address depends on the caller and must be passed.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Você está usando <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">tags dependentes</a>. Para atualizá-las, você pode <a href="${importSpreadsheetLink}">reimportar uma planilha</a>.</muted-text>`,
    disableTag: 'Desativar tag',
    disableTags: 'Desativar tags',
    editTag: 'Editar tag',
    editTags: 'Editar tags',
    emptyTags: {
        subtitle: 'Adicione uma tag para acompanhar projetos, locais, departamentos e muito mais.',
        // HTML counterpart of the plain subtitle above, with a help link added. The centered-text
        // element is nested inside muted-text, so the closing order matters.
        subtitleHTML: () =>
            `<muted-text><centered-text>Adicione tags para acompanhar projetos, locais, departamentos e muito mais. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Saiba mais</a> sobre como formatar arquivos de tags para importação.</centered-text></muted-text>`,
        // Used for tags that come from an accounting connection, which is why it sends the reader
        // to the accounting page instead of inviting them to add tags.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Suas tags são importadas de uma conexão contábil. Acesse <a href="${accountingPageURL}">contabilidade</a> para fazer alterações.</centered-text></muted-text>`,
        title: 'Você ainda não criou tags',
    },
    enableTag: 'Ativar tag',
    enableTags: 'Ativar tags',
    existingTagError: 'Já existe uma tag com este nome',
    findTag: 'Buscar tag',
    genericFailureMessage: 'Ocorreu um erro ao atualizar a tag, por favor, tente novamente.',
    glCode: 'Código GL',
    importMultiLevelTags: {
        firstRowTitle: 'A primeira linha é o título de cada lista de tags',
        glAdjacentColumn: 'Há um código GL na coluna ao lado',
        independentTags: 'Estas são tags independentes',
    },
    importMultiLevelTagsSupportingText: 'Esta é uma prévia das suas tags. Se estiver tudo certo, clique abaixo para importá-las.',
    importTags: 'Importar tags',
    importTagsSupportingText: 'Classifique suas despesas com um ou vários tipos de tag.',
    // The connection name is part of the link text, after 'configurações do', so it should be a
    // bare name that fits a masculine article.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `As tags abaixo são importadas das <a href="${settingsLink}">configurações do ${connectionName}</a>.`,
    // The paired asterisks are emphasis marks and must stay balanced around each phrase. The noun
    // is fixed in the plural: a columnCounts of 4 gives '*4 colunas*'.
    importedTagsMessage: ({columnCounts}) =>
        `Encontramos *${columnCounts} colunas* na sua planilha. Selecione *Nome* ao lado da coluna que contém os nomes das tags. Você também pode selecionar *Ativado* ao lado da coluna que define o status das tags.`,
    invalidTagNameError: 'O nome da tag não pode ser 0. Por favor, escolha outro valor.',
    notRequireTags: 'Não exigir',
    overrideMultiTagWarning: {
        prompt1: 'Você tem certeza?',
        prompt2: ' As tags existentes serão substituídas, mas você pode',
        prompt3: ' baixar um backup',
        prompt4: ' primeiro.',
        title: 'Importar tags',
    },
    requireTag: 'Exigir tag',
    requireTags: 'Exigir tags',
    requiresTag: 'Os membros devem usar tags em todas as despesas',
    subtitle: 'As tags permitem classificar os custos com mais detalhes.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Mudar os níveis de tag apagará todas as tags atuais.',
        prompt2: ' Sugerimos que você primeiro',
        prompt3: ' baixe um backup',
        prompt4: ' exportando suas tags.',
        prompt5: ' Saiba mais',
        prompt6: ' sobre os níveis de tag.',
        title: 'Alternar Níveis de Tag',
    },
    // Gives both grammatical forms and lets the caller choose; the chosen form then takes the
    // number, so other(12) gives '12 Tags'.
    tagCount: () => ({one: (count) => `${count} Tag`, other: (count) => `${count} Tags`}),
    tagLevel: {
        multiLevel: 'Tags multiníveis',
        singleLevel: 'Um só nível de tags',
    },
    tagName: 'Nome da tag',
    tagRequiredError: 'O nome da tag é obrigatório',
    tagRules: 'Regras da tag',
    trackBillable: 'Acompanhar despesas faturáveis',
    updateGLCodeFailureMessage: 'Ocorreu um erro ao atualizar o código GL, por favor, tente novamente.',
} satisfies TranslationTable['workspace']['tags'];
