/*
 * Guides identity verification in Simplified Chinese, covering consent, camera and microphone
 * access, and rejected documents or selfies. The failure texts name distinct causes, such as a
 * poor image, a screenshot instead of the original, or a face that doesn't match. acceptTerms ends
 * mid-sentence, so a document name has to follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const onfidoStep = {
    acceptTerms: '继续申请激活Tallivo钱包，即表示您确认已阅读、理解并接受',
    butFirst: '不过先要办点手续。请阅读下一步的法律条款，准备好后点击“接受”。',
    cameraPermissionsNotGranted: '启用相机权限',
    cameraRequestMessage: '我们需要访问您的相机以完成银行账户验证。请通过设置 > New Tallivo 启用。',
    documentNeedsBetterQuality: '您的身份证似乎已损坏或缺少安全特征。请上传一张未损坏且完全可见的身份证原始图像。',
    facialScan: 'Onfido的面部扫描政策和授权书',
    genericError: '处理此步骤时发生错误。请重试。',
    imageNeedsBetterQuality: '您的身份证图像质量有问题。请上传一张新的图像，确保您的整个身份证清晰可见。',
    letsVerifyIdentity: '请验证您的身份',
    microphonePermissionsNotGranted: '启用麦克风权限',
    microphoneRequestMessage: '我们需要访问您的麦克风以完成银行账户验证。请通过设置 > New Tallivo 启用。',
    originalDocumentNeeded: '请上传您的身份证原件照片，而不是截图或扫描图像。',
    selfieIssue: '您的自拍/视频有问题。请上传实时自拍/视频。',
    selfieNotLive: '您的自拍/视频似乎不是实时照片/视频。请上传实时自拍/视频。',
    selfieNotMatching: '您的自拍/视频与您的身份证不匹配。请上传一张能清晰看到您面部的新自拍/视频。',
    tryAgain: '重试',
    verifyIdentity: '验证身份',
} satisfies TranslationTable['onfidoStep'];
