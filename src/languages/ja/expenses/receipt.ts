/*
 * Supplies the Japanese texts for adding a receipt by camera, file, drag and drop, SMS or email,
 * with the matching permission and error messages. Entries with links or contact details are
 * functions returning markup, so their tags must stay balanced when the wording changes.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: '領収書を追加',
    allowLocationFromSetting:
        '位置情報へのアクセスを許可すると、どこにいてもタイムゾーンと通貨を正確に保てます。デバイスの権限設定で位置情報へのアクセスを許可してください。',
    // The link covers just the first step, adding a phone number; the number in the second half is
    // where the receipt is sent.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">電話番号を追加</a>して、領収書を${phoneNumber}にSMSで送信</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">アプリをダウンロード</a>して、スマートフォンでスキャン</label-text>`,
    // The email appears twice, as the mailto target and as the visible link text, so both stay in
    // agreement.
    alternativeMethodsForwardReceipts: ({email}) => `<label-text>領収書を<a href="mailto:${email}">${email}</a>に転送</label-text>`,
    // This variant has no link and states the limit to US numbers within the label itself.
    alternativeMethodsTextReceipts: ({phoneNumber}) => `<label-text>領収書を${phoneNumber}にSMSで送信（米国の番号のみ）</label-text>`,
    alternativeMethodsTitle: '領収書を追加するその他の方法:',
    cameraAccess: '領収書を撮影するには、カメラへのアクセスが必要です。',
    cameraErrorMessage: '撮影中にエラーが発生しました。もう一度お試しください。',
    cameraErrorTitle: 'カメラのエラー',
    chooseFile: 'ファイルを選択',
    chooseFiles: 'ファイルを選択',
    deleteConfirmation: 'この領収書を削除してもよろしいですか？',
    deleteReceipt: '領収書を削除',
    // Takes no arguments but is still a function, so callers must invoke it to obtain the text
    // with its link from CONST.
    deniedCameraAccess: () =>
        `カメラへのアクセスがまだ許可されていません。次をご確認ください: <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">これらの手順</a>.`,
    desktopSubtitleMultiple: 'またはここにドラッグ＆ドロップ',
    desktopSubtitleSingle: 'またはここにドラッグ＆ドロップ',
    dropMessage: 'ここにファイルをドロップ',
    dropTitle: 'ドロップして追加',
    flash: 'フラッシュ',
    gallery: 'ギャラリー',
    locationAccessMessage: '位置情報へのアクセスを許可すると、どこにいてもタイムゾーンと通貨を正確に保てます。',
    locationAccessTitle: '位置情報へのアクセスを許可',
    locationErrorMessage: '位置情報へのアクセスを許可すると、どこにいてもタイムゾーンと通貨を正確に保てます。',
    locationErrorTitle: '位置情報へのアクセスを許可',
    multiScan: '連続スキャン',
    noCamera: 'カメラが応答しません。カメラを接続するか、使用中のプログラムを閉じてください。',
    fileGone: 'このウィンドウではファイルを利用できなくなりました。領収書をもう一度追加してください。',
    report: 'レポート',
    scanFailed: '販売者、日付、または金額が見つからないため、レシートをスキャンできませんでした。',
    shutter: 'シャッター',
    takePhoto: '写真を撮る',
    upload: '領収書をアップロード',
    uploadMultiple: '領収書をアップロード',
} satisfies TranslationTable['receipt'];
