/*
 * Supplies the Japanese wording for distance rates on a workspace. The satisfies check makes a
 * missing or misspelled key a compile error while keeping the literal types of the texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'レートを追加',
    // Only the demonstrative changes with number: このレート for one rate, これらのレート for several.
    areYouSureDelete: () => ({one: 'このレートを削除してもよろしいですか？', other: 'これらのレートを削除してもよろしいですか？'}),
    centrallyManage: 'レートを一元管理し、マイルまたはキロメートルで記録して、デフォルトカテゴリを設定します。',
    deleteDistanceRate: '距離料金を削除',
    // Both forms are identical because the Japanese noun does not change with number.
    deleteRates: () => ({one: 'レートを削除', other: 'レートを削除'}),
    disableRates: () => ({one: 'レートを無効にする', other: 'レートを無効にする'}),
    distance: '距離',
    enableRate: 'レートを有効にする',
    enableRates: () => ({one: 'レートを有効にする', other: 'レートを有効にする'}),
    errors: {
        existingRateName: 'この名前の距離レートはすでに存在します',
        rateNameRequired: 'レート名は必須です',
    },
    findRate: 'レートを検索',
    oopsNotSoFast: 'おっと！お待ちください...',
    rate: 'レート',
    status: 'ステータス',
    taxFeatureNotEnabledMessage:
        '<muted-text>この機能を使うには、ワークスペースで税金を有効にする必要があります。<a href="#">さらに多くの機能</a>で変更してください。</muted-text>',
    trackTax: '税を追跡',
    unit: '単位',
    workspaceNeeds: 'ワークスペースには、有効な距離レートが1つ以上必要です。',
} satisfies TranslationTable['workspace']['distanceRates'];
