/*
 * Walks through ordering a physical card: legal name, phone number, delivery address and
 * confirmation. The delivery time of two to three working days is fixed in the text.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: '地址',
    addressMessage: '请输入您的送货地址。',
    city: '城市',
    confirmMessage: '请确认以下信息。',
    country: '国家',
    estimatedDeliveryMessage: '您的实体卡将在2-3个工作日内送达。',
    getPhysicalCard: '获取实体卡',
    header: '获取实体卡',
    legalFirstName: '法定名字',
    legalLastName: '法定姓氏',
    legalName: '法定姓名',
    nameMessage: '请输入您的名字和姓氏，它们将印在卡片上。',
    next: '下一步',
    phoneMessage: '请输入您的电话号码。',
    phoneNumber: '电话号码',
    shipCard: '寄送卡片',
    state: '州',
    streetAddress: '街道地址',
    zipPostcode: '邮政编码',
} satisfies TranslationTable['getPhysicalCard'];
