/*
 * Supplies the Japanese texts for entering a distance expense: editing stops, confirming a
 * deletion, picking an address and waiting for the map. The mapPending group separates the
 * offline, preparing and failed states of the map.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: '経由地を追加',
    address: '住所',
    centerMap: '地図を中央に戻す',
    deleteWaypoint: 'ウェイポイントを削除',
    deleteWaypointConfirmation: 'このウェイポイントを削除してもよろしいですか？',
    error: {
        selectSuggestedAddress: '候補の住所を選択するか、現在地を使用してください',
    },
    mapPending: {
        errorSubtitle: '地図の読み込み中にエラーが発生しました。もう一度お試しください。',
        errorTitle: '地図のエラー',
        onlineSubtitle: '地図を準備しています。少々お待ちください',
        subtitle: 'オンラインに戻ると地図が生成されます',
        title: '保留中のマップ',
    },
    waypointDescription: {
        start: '出発地',
        stop: '目的地',
    },
} satisfies TranslationTable['distance'];
