/*
 * Covers room creation in Chinese: field labels, name errors and visibility choices. The keys in
 * `visibilityOptions` match the prefixes of the description keys, so `restricted` pairs with
 * `restrictedDescription`, and a new visibility needs both texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: '创建房间',
    groupName: '群组名称',
    pleaseEnterRoomName: '请输入房间名称',
    pleaseSelectWorkspace: '请选择工作区',
    roomAlreadyExistsError: '已存在同名房间',
    roomName: '房间名称',
    roomNameInvalidError: '房间名称只能包含小写字母、数字和连字符',
    // The reserved name opens the sentence and is shown exactly as passed.
    roomNameReservedError: ({reservedName}) => `${reservedName}是所有工作区的默认房间。请选择其他名称。`,
    social: 'social',
    visibility: '可见性',
    privateDescription: '受邀加入此房间的人可以找到它',
    publicDescription: '任何人都可以找到此房间',
    public_announceDescription: '任何人都可以找到此房间，但只有管理员可以发言',
    restrictedDescription: '您工作区中的人可以找到此房间',
    visibilityOptions: {
        private: '私密',
        public: '公开',
        public_announce: '公开公告',
        restricted: '工作区',
    },
} satisfies TranslationTable['newRoomPage'];
