import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Rozumiem, dziękuję!',
    description: 'Trwale dezaktywowaliśmy Twoją dotychczasową kartę. Gdy wrócisz do danych karty, będzie tam czekać nowa karta wirtualna.',
    title: 'Oszustwo zostało zgłoszone',
} satisfies TranslationTable['reportFraudConfirmationPage'];
