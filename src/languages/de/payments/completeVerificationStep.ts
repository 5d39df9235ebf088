import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Ich bestätige, dass die angegebenen Informationen wahr und korrekt sind.',
    certifyTrueAndAccurateError: 'Bitte bestätigen Sie, dass die Angaben wahr und korrekt sind.',
    completeVerification: 'Überprüfung abschließen',
    confirmAgreements: 'Bitte bestätigen Sie die folgenden Vereinbarungen.',
    isAuthorizedToUseBankAccount: 'Ich bin berechtigt, dieses Geschäftskonto für Geschäftsausgaben zu verwenden.',
    isAuthorizedToUseBankAccountError: 'Sie müssen eine leitende Person mit der Berechtigung sein, das Geschäftskonto zu führen.',
    termsAndConditions: 'Allgemeine Geschäftsbedingungen',
} satisfies TranslationTable['completeVerificationStep'];
