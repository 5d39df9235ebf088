/*
 * Supplies the Japanese texts for creating a room. Each key in visibilityOptions has a matching
 * key that ends in Description, such as public_announce and public_announceDescription, so a new
 * option needs both texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const newRoomPage = {
    createRoom: 'ルームを作成',
    groupName: 'グループ名',
    pleaseEnterRoomName: 'ルーム名を入力してください',
    pleaseSelectWorkspace: 'ワークスペースを選択してください',
    roomAlreadyExistsError: 'この名前のルームはすでに存在します',
    roomName: 'ルーム名',
    roomNameInvalidError: 'ルーム名に使用できるのは小文字、数字、ハイフンのみです',
    // Separate from roomAlreadyExistsError because the name belongs to a default room found in
    // every workspace.
    roomNameReservedError: ({reservedName}) =>
        `${reservedName}はすべてのワークスペースにあるデフォルトのルームです。別の名前を選択してください。`,
    social: 'social',
    visibility: '公開範囲',
    privateDescription: '招待された人だけがこのルームを見つけられます',
    publicDescription: '誰でもこのルームを見つけられます',
    public_announceDescription: '誰でもこのルームを見つけられますが、投稿できるのは管理者のみです',
    restrictedDescription: 'ワークスペースのメンバーがこのルームを見つけられます',
    visibilityOptions: {
        private: 'プライベート',
        public: '公開',
        public_announce: '公開アナウンス',
        restricted: 'ワークスペース',
    },
} satisfies TranslationTable['newRoomPage'];
