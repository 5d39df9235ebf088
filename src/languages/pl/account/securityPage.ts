import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Wróć do strony bezpieczeństwa',
    subtitle: 'Włącz uwierzytelnianie dwuskładnikowe, aby chronić swoje konto.',
    title: 'Opcje bezpieczeństwa',
} satisfies TranslationTable['securityPage'];
