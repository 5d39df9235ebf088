/** The words of the service that sentences mention: roles, kinds of booking, fields. */
const CODE_WORDS: Partial<Record<string, string>> = {
    admin: '管理者',
    auditor: '監査人',
    member: 'メンバー',
    user: 'メンバー',
    email: 'メール',
    phone: '電話',
    'phone number': '電話',
    air: 'フライト',
    flight: 'フライト',
    hotel: 'ホテル',
    car: 'レンタカー',
    rail: '鉄道',
    train: '鉄道',
    category: 'カテゴリ',
    tag: 'タグ',
    name: '名前',
    rate: 'レート',
    unit: '単位',
    currency: '通貨',
    enabled: '有効状態',
    'gl code': 'GLコード',
    defaultcategory: 'デフォルトカテゴリ',
    'default category': 'デフォルトカテゴリ',
    distance: '距離',
    'per diem international': '日当',
};

/**
 * Lookup ignores case, so "Phone Number" gives 電話. A word with no entry comes back unchanged in
 * its original spelling, which keeps a sentence complete though partly untranslated.
 */
function inJapanese(word: string) {
    return CODE_WORDS[word.toLowerCase()] ?? word;
}

/**
 * An empty list gives an empty string and a single name stands alone. Otherwise と goes before the
 * last name: A, B and C become "A、BとC".
 */
function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join('、')}と${names.at(-1)}`;
}

export {inJapanese, joinNames};
