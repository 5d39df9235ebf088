/*
 * Japanese wording for identity verification with an ID document, a selfie and a facial scan. It
 * also covers missing camera or microphone access and the reasons an image can be rejected, with
 * the rejection messages asking for a suitable new upload.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The three selfie messages are not interchangeable: selfieIssue is a general problem,
 * selfieNotLive a capture that seems not to be live, and selfieNotMatching a face that differs
 * from the ID.
 */
export const onfidoStep = {
    acceptTerms: 'Tallivoウォレットの有効化を続行することで、次の内容を読み、理解し、同意したことを確認します',
    butFirst: 'その前に、次のステップで規約をお読みいただき、よろしければ「同意する」をクリックしてください。',
    cameraPermissionsNotGranted: 'カメラへのアクセスを有効にする',
    cameraRequestMessage: '銀行口座の確認を完了するには、カメラへのアクセスが必要です。設定 > New Tallivoから有効にしてください。',
    documentNeedsBetterQuality:
        'IDが破損しているか、偽造防止の特徴を確認できません。破損のないIDの全体が写った、加工していない画像をアップロードしてください。',
    facialScan: 'Onfidoの顔スキャンに関するポリシーと同意書',
    genericError: 'このステップの処理中にエラーが発生しました。もう一度お試しください。',
    imageNeedsBetterQuality: 'IDの画質に問題があります。ID全体がはっきり写った新しい画像をアップロードしてください。',
    letsVerifyIdentity: '本人確認を行いましょう',
    microphonePermissionsNotGranted: 'マイクへのアクセスを有効にする',
    microphoneRequestMessage: '銀行口座の確認を完了するには、マイクへのアクセスが必要です。設定 > New Tallivoから有効にしてください。',
    originalDocumentNeeded: 'スクリーンショットやスキャン画像ではなく、IDの原本を撮影した画像をアップロードしてください。',
    selfieIssue: '自撮り写真または動画に問題があります。その場で撮影したものをアップロードしてください。',
    selfieNotLive: '自撮り写真または動画が、その場で撮影されたものではないようです。その場で撮影したものをアップロードしてください。',
    selfieNotMatching: '自撮り写真または動画がIDと一致しません。顔がはっきり写ったものをアップロードし直してください。',
    tryAgain: '再試行',
    verifyIdentity: '本人確認を行う',
} satisfies TranslationTable['onfidoStep'];
