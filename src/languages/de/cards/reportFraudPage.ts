/*
 * German texts for reporting virtual card fraud, stating that the old card is deactivated for good
 * and replaced by one with a new number.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Karte deaktivieren',
    description:
        'Wenn die Daten Ihrer virtuellen Karte gestohlen oder missbraucht wurden, deaktivieren wir Ihre bisherige Karte dauerhaft und stellen Ihnen eine neue virtuelle Karte mit neuer Nummer aus.',
    reportVirtualCardFraud: 'Betrug mit virtueller Karte melden',
    title: 'Betrug mit virtueller Karte melden',
} satisfies TranslationTable['reportFraudPage'];
