import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Dezaktywuj kartę',
    description:
        'Jeśli dane Twojej karty wirtualnej zostały skradzione lub ujawnione, trwale dezaktywujemy tę kartę i wydamy Ci nową, z nowym numerem.',
    reportVirtualCardFraud: 'Zgłoś oszustwo na karcie wirtualnej',
    title: 'Zgłoś oszustwo na karcie wirtualnej',
} satisfies TranslationTable['reportFraudPage'];
