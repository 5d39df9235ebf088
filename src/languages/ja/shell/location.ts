/*
 * Japanese texts for finding the current location.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * `please`, `allowPermission` and `tryAgain` are fragments that join in that order into one
 * sentence, so none can be reworded alone.
 */
export const location = {
    allowPermission: '設定で位置情報へのアクセスを許可',
    notFound: '現在地を取得できませんでした。もう一度試すか、住所を手動で入力してください。',
    permissionDenied: '位置情報へのアクセスが拒否されているようです。',
    please: 'お手数ですが、',
    tryAgain: 'してから、もう一度お試しください。',
    useCurrent: '現在地を使用',
} satisfies TranslationTable['location'];
