/*
 * Simplified Chinese texts for managing a workspace's tags: creating, editing, importing from a
 * spreadsheet and switching between single and multiple levels. Most entries are plain strings;
 * the functions insert links, names or counts, and several return markup. Numbered prompt entries
 * are pieces of one sentence, so their order, leading spaces and punctuation matter when any of
 * them is reworded.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const tags = {
    addTag: '添加标签',
    approverDescription: '审批人',
    cannotDeleteOrDisableAllTags: {
        description: '由于您的工作区需要标签，至少必须启用一个标签。',
        title: '无法删除或禁用所有标签',
    },
    cannotMakeAllTagsOptional: {
        description: '至少需要保留一个标签为必填项，因为您的工作区设置要求使用标签。',
        title: '无法将所有标签设为可选',
    },
    cannotMakeTagListRequired: {
        description: '仅当工作区配置了多个标签级别时，才可将标签列表设为必填项。',
        title: '无法将标签列表设为必填',
    },
    configureMultiLevelTags: '配置用于多级标签的标签列表。',
    customTagName: '自定义标签名称',
    deleteFailureMessage: '删除标签时发生错误，请重试',
    deleteTag: '删除标签',
    deleteTagConfirmation: '您确定要删除此标签吗？',
    deleteTags: '删除标签',
    deleteTagsConfirmation: '您确定要删除这些标签吗？',
    // Two links with different sources: the explanation of dependent tags comes from a constant,
    // the import page from the caller, because it differs by workspace.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>您使用的是<a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">从属标签</a>。您可以<a href="${importSpreadsheetLink}">重新导入电子表格</a>来更新标签。</muted-text>`,
    disableTag: '禁用标签',
    disableTags: '禁用标签',
    editTag: '编辑标签',
    editTags: '编辑标签',
    emptyTags: {
        subtitle: '添加标签来跟踪项目、地点、部门等。',
        // Unlike the plain subtitle above, this carries a link and centring tags, so it needs a
        // renderer that understands markup.
        subtitleHTML: () =>
            `<muted-text><centered-text>导入电子表格，为跟踪项目、地点、部门等添加标签。<a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">了解有关</a>标签文件格式的更多信息。</centered-text></muted-text>`,
        // Meant for tags that come from an accounting connection; it points to the accounting page
        // because changes are made there.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>您的标签目前是从会计连接导入的。请前往<a href="${accountingPageURL}">会计</a>进行更改。</centered-text></muted-text>`,
        title: '您尚未创建任何标签',
    },
    enableTag: '启用标签',
    enableTags: '启用标签',
    existingTagError: '具有此名称的标签已存在',
    findTag: '查找标签',
    genericFailureMessage: '更新标签时发生错误，请重试。',
    glCode: 'GL代码',
    importMultiLevelTags: {
        firstRowTitle: '第一行是各标签列表的标题',
        glAdjacentColumn: '相邻列中有GL代码',
        independentTags: '这些是独立标签',
    },
    importMultiLevelTagsSupportingText: '这是您的标签预览。确认无误后，点击下方导入。',
    importTags: '导入标签',
    importTagsSupportingText: '使用一种或多种标签为费用编码。',
    // Both values go into the markup as they are, without escaping here.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `以下标签导入自您的<a href="${settingsLink}">${connectionName}设置</a>。`,
    // The asterisks are part of the returned text: a columnCounts of 3 gives "*3 列*".
    importedTagsMessage: ({columnCounts}) =>
        `我们在您的电子表格中找到了*${columnCounts} 列*。在包含标签名称的列旁边选择*名称*。您还可以在设置标签状态的列旁边选择*已启用*。`,
    invalidTagNameError: '标签名称不能为0。请选择其他值。',
    notRequireTags: '不需要',
    overrideMultiTagWarning: {
        prompt1: '您确定吗？',
        prompt2: ' 现有标签将被覆盖，但您可以先',
        prompt3: ' 下载备份',
        prompt4: ' 再继续。',
        title: '导入标签',
    },
    requireTag: '需要标签',
    requireTags: '需要标签',
    requiresTag: '成员必须标记所有费用',
    subtitle: '标签让成本归类更细致。',
    switchSingleToMultiLevelTagWarning: {
        prompt1: '切换标签级别将清除所有当前标签。',
        prompt2: '我们建议您首先',
        prompt3: '下载备份',
        prompt4: '，即导出您的标签。',
        prompt5: '详细了解',
        prompt6: '标签级别。',
        title: '切换标签级别',
    },
    // Gives both plural forms instead of choosing one. The singular is fixed, while the other form
    // is a function that still needs the number: 3 becomes "3 个标签".
    tagCount: () => ({one: '1 个标签', other: (count) => `${count} 个标签`}),
    tagLevel: {
        multiLevel: '多级标签',
        singleLevel: '单级标签',
    },
    tagName: '标签名称',
    tagRequiredError: '标签名称是必需的',
    tagRules: '标签规则',
    trackBillable: '跟踪可计费费用',
    updateGLCodeFailureMessage: '更新总账代码时发生错误，请重试。',
} satisfies TranslationTable['workspace']['tags'];
