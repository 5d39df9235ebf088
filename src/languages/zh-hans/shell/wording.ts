const CODE_WORDS = new Map([
    ['admin', '管理员'],
    ['auditor', '审计员'],
    ['member', '成员'],
    ['user', '成员'],
    ['car', '租车'],
    ['flight', '航班'],
    ['hotel', '酒店'],
    ['rail', '火车'],
    ['train', '火车'],
    ['category', '类别'],
    ['tag', '标签'],
    ['name', '名称'],
    ['gl code', 'GL代码'],
    ['rate', '费率'],
    ['unit', '单位'],
    ['defaultcategory', '默认类别'],
    ['default category', '默认类别'],
    ['enabled', '启用状态'],
    ['distance', '距离'],
    ['per diem international', '每日津贴'],
]);
/** The Chinese for an English code word that a parameter carries into a sentence; any other value stays. */
function inChinese(word: string) {
    return CODE_WORDS.get(word.toLowerCase()) ?? word;
}

function joinNames(names: readonly string[]) {
    return names.length < 2 ? names.join('') : `${names.slice(0, -1).join('、')}和${names.at(-1)}`;
}
export {inChinese, joinNames};
