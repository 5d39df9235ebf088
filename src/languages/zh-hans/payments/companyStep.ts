/*
 * Labels the company details form in Simplified Chinese. The keys of incorporationTypes are codes
 * to look up, so translate their values and leave the keys alone. confirmCompanyIsNot stops
 * mid-sentence and reads on into listOfRestrictedBusinesses, so the two must still fit together
 * grammatically.
 */
import type {TranslationTable} from '@src/languages/types';

export const companyStep = {
    companyType: '公司类型',
    companyWebsite: '公司网站',
    confirmCompanyIsNot: '我确认本公司未被列入',
    headerTitle: '公司信息',
    incorporationDate: '成立日期',
    incorporationDatePlaceholder: '开始日期 (yyyy-mm-dd)',
    incorporationState: '注册州',
    incorporationTypes: {
        COOPERATIVE: '合作社',
        CORPORATION: '股份公司',
        LLC: 'LLC',
        OTHER: '其他',
        PARTNERSHIP: '合伙企业',
        SOLE_PROPRIETORSHIP: '独资企业',
    },
    industryClassification: '企业属于哪个行业？',
    industryClassificationCode: '行业分类代码',
    industryClassificationCodePlaceholder: '搜索行业分类代码',
    legalBusinessName: '企业法定名称',
    listOfRestrictedBusinesses: '受限企业名单',
    subtitle: '即将完成！为了安全起见，我们需要确认一些信息：',
    taxIDNumber: '税号',
    taxIDNumberPlaceholder: '9位数字',
} satisfies TranslationTable['companyStep'];
