/*
 * Chinese wording for importing a spreadsheet, from choosing a file and mapping columns to
 * reporting what was added. Some entries carry markup that must stay balanced when edited.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet: '<muted-link>选择要导入的电子表格文件。支持的格式：.csv、.txt、.xls和.xlsx。</muted-link>',
    // The function form reads the help link from the constants when called; the plain variant
    // above lists the file formats directly instead.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>选择要导入的电子表格文件。<a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">详细了解</a>支持的文件格式。</muted-link>`,
    column: ({name}) => `${name}列`,
    downloadCSV: '下载CSV',
    downloadFailed: '下载失败',
    dragAndDrop: '<muted-link>将电子表格拖放到此处，或在下方选择文件。支持的格式：.csv、.txt、.xls和.xlsx。</muted-link>',
    dragAndDropMultiLevelTag: () =>
        `<muted-link>将电子表格拖放到此处，或在下方选择文件。<a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">详细了解</a>支持的文件格式。</muted-link>`,
    emptyMappedField: ({fieldName}) => `哎呀！字段“${fieldName}”包含空值。请检查后重试。`,
    fieldNotMapped: ({fieldName}) => `哎呀！必填字段“${fieldName}”尚未映射。请检查后重试。`,
    fileContainsHeader: '文件包含列标题',
    import: '导入电子表格',
    importCategoriesSuccessfulDescription: ({categories}) => `已添加${categories}个类别。`,
    importDescription: '点击下方每个导入列旁的下拉菜单，选择要从电子表格映射的字段。',
    importFailedDescription: '请确保所有字段填写正确，然后重试。如果问题仍然存在，请联系Valetor。',
    importFailedTitle: '导入失败',
    // Returns plural forms rather than a finished string: one is fixed text for a single member,
    // and other is a function that receives the count. Both must repeat that existing members keep
    // their roles and get no invitation.
    importMemberConfirmation: () => ({
        one: '本次上传将添加1名新的工作区成员，请确认以下信息。现有成员的角色不会更新，也不会收到邀请消息。',
        other: (count) => `本次上传将添加${count}名新的工作区成员，请确认以下信息。现有成员的角色不会更新，也不会收到邀请消息。`,
    }),
    // Builds the result from whichever counts are non-zero, so an unchanged group goes
    // unmentioned. For added 2 and updated 1 it gives “已添加2名成员，已更新1名成员。”; for added 2 and updated
    // 0 just “已添加2名成员。”.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // A zero or missing count yields an empty string, which filter(Boolean) removes so that no
        // stray comma is joined in.
        const parts = [added ? `已添加${added}名成员` : '', updated ? `已更新${updated}名成员` : ''].filter(Boolean);
        return parts.length ? `${parts.join('，')}。` : '没有添加或更新任何成员。';
    },
    importMultiLevelTagsSuccessfulDescription: '已添加多级标签。',
    importPerDiemRatesSuccessfulDescription: ({rates}) => `已添加${rates}个每日津贴费率。`,
    importSpreadsheet: '导入电子表格',
    importSpreadsheetLibraryError: '无法加载电子表格模块。请检查网络连接后重试。',
    importSuccessfulTitle: '导入成功',
    importTagsSuccessfulDescription: ({tags}) => `已添加${tags}个标签。`,
    invalidFileMessage: '您上传的文件为空或包含无效数据。请确保文件格式正确且包含所需信息，然后重新上传。',
    invalidMappedField: ({fieldName, value}) => `哎呀！字段“${fieldName}”的值不能是“${value}”。请检查后重试。`,
    roles: {approveTo: '转交给', ignore: '忽略', submitTo: '提交给'},
    singleFieldMultipleColumns: ({fieldName}) => `哎呀！您将同一字段“${fieldName}”映射到了多列。请检查后重试。`,
    sizeNotMet: '文件大小必须大于0字节',
    upload: '上传电子表格',
} satisfies TranslationTable['spreadsheet'];
