import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: 'Napaść',
    assaultDescription: 'Celowy atak emocjonalny z zamiarem skrzywdzenia',
    bullying: 'Znęcanie się',
    bullyingDescription: 'Nękanie wybranej osoby, aby wymusić posłuszeństwo',
    chooseAReason: 'Wybierz powód zgłoszenia:',
    flagDescription: 'Wszystkie zgłoszone wiadomości trafią do moderatora.',
    flaggedContent: 'Ta wiadomość została zgłoszona jako naruszająca zasady społeczności, a jej treść ukryto.',
    harassment: 'Nękanie',
    harassmentDescription: 'Rasistowskie, mizoginistyczne lub inne ogólnie dyskryminujące zachowanie',
    hideMessage: 'Ukryj wiadomość',
    inconsiderate: 'Brak szacunku',
    inconsiderateDescription: 'Obraźliwe lub lekceważące sformułowania o wątpliwych intencjach',
    intimidation: 'Zastraszanie',
    intimidationDescription: 'Agresywne forsowanie swoich celów mimo uzasadnionego sprzeciwu',
    levelOneResult: 'Autor dostaje anonimowe ostrzeżenie, a wiadomość trafia do sprawdzenia.',
    levelThreeResult: 'Wiadomość zostaje usunięta z kanału i trafia do sprawdzenia, a autor dostaje anonimowe ostrzeżenie.',
    levelTwoResult: 'Wiadomość zostaje ukryta na kanale i trafia do sprawdzenia, a autor dostaje anonimowe ostrzeżenie.',
    revealMessage: 'Pokaż wiadomość',
    spam: 'Spam',
    spamDescription: 'Niechciana reklama niezwiązana z tematem',
} satisfies TranslationTable['moderation'];
