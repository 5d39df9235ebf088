/*
 * Japanese texts for connecting Sage Intacct and choosing how its data is imported. Two entries
 * work as a pair: one turns a mapping key into a title, and the other places a title in a
 * sentence.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes each lookup possibly undefined, so the compiler accepts the need for a fallback.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: '部門',
    classes: 'クラス',
    locations: '場所',
    customers: '顧客',
    projects: 'プロジェクト',
};

export const intacct = {
    accountTypesDescription: 'Sage Intacctの勘定科目表は、カテゴリとしてTallivoにインポートされます。',
    addAUserDefinedDimension: 'ユーザー定義のディメンションを追加',
    addUserDefinedDimension: 'ユーザー定義のディメンションを追加',
    detailedInstructionsLink: '詳しい手順を見る',
    detailedInstructionsRestOfSentence: '（ユーザー定義のディメンションの追加）',
    dimensionExists: 'この名前のディメンションはすでに存在します。',
    displayedAsReportFieldDescription: '選択した部門は、従業員のレポートのすべての経費に適用されます。',
    displayedAsTagDescription: '従業員のレポートの経費ごとに、部門を選択できます。',
    downloadTallivoPackage: 'Sage Intacct用のTallivoパッケージをダウンロード',
    employeeDefault: 'Sage Intacct 従業員デフォルト',
    employeeDefaultDescription: '従業員にデフォルトの部門がある場合は、Sage Intacctでその従業員の経費に適用されます。',
    enterCredentials: 'Sage Intacctの認証情報を入力',
    entity: 'エンティティ',
    expenseTypes: '経費タイプ',
    expenseTypesDescription: 'Sage Intacctの経費タイプは、カテゴリとしてTallivoにインポートされます。',
    followSteps: 'Sage Intacctの接続ガイドの手順に従ってください',
    importTaxDescription: 'Sage Intacctから仕入税率をインポートします。',
    integrationName: '統合名',
    // 'departments' gives 部門, while a key not in the table gives the literal 'mappings'.
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mappings',
    prerequisitesTitle: '接続する前に...',
    removeDimension: 'ユーザー定義のディメンションを削除',
    removeDimensionPrompt: 'このユーザー定義のディメンションを削除してもよろしいですか？',
    sageIntacctSetup: 'Sage Intacctの設定',
    // Expects a finished title such as 部門, since a raw key would be displayed unchanged inside the
    // strong tag.
    toggleImportTitle: ({mappingTitle}) => `Sage Intacctの<strong>${mappingTitle}</strong>をTallivoでどう扱うかを選択してください。`,
    userDefinedDimension: 'ユーザー定義のディメンション',
    userDefinedDimensions: 'ユーザー定義のディメンション',
    // The singular is fixed text with its 1 written in; the other form is called with the count,
    // so 3 gives UDDを3件追加しました.
    userDimensionsAdded: () => ({one: 'UDDを1件追加しました', other: (count) => `UDDを${count}件追加しました`}),
} satisfies TranslationTable['workspace']['intacct'];
