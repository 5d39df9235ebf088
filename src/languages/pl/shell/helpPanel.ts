/*
 * Polish help texts for the main areas of the app: inbox, chats, reports, workspaces and account.
 * Each area has a title, a summary and a further tip, so a panel can show the short text first and
 * the rest on request.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * showMore is the one entry shared by the areas. The texts describe visible details, such as the
 * green and red dots in the inbox or the plus button next to the message field, so they need
 * updating when those parts of the interface change. A new area should bring the same three keys
 * as the others.
 */
export const helpPanel = {
    showMore: 'Pokaż więcej',
    inbox: {
        title: 'Skrzynka',
        summary:
            'Do skrzynki trafia wszystko, co inni do Ciebie piszą i o co Cię proszą. Zielona kropka oznacza, że coś na Ciebie czeka, a czerwona, że coś poszło nie tak.',
        more: 'Przypnij czat, aby był zawsze na górze. W trybie skupienia skrzynka pokazuje tylko to, co nieprzeczytane lub wymaga Twojej uwagi.',
    },
    chats: {
        title: 'Czaty',
        summary: 'Pisz tu do innych i twórz wydatki bez wychodzenia z czatu: przycisk plus obok pola podpowie, co można w nim zrobić.',
        more: 'Najedź na wiadomość, aby zareagować, odpowiedzieć w wątku lub poprawić swój tekst.',
    },
    reports: {
        title: 'Raporty',
        summary: 'Znajdź dowolny wydatek, raport lub czat. Filtry zawężają listę, a często używane wyszukiwanie możesz zapisać.',
        more: 'Zaznacz kilka wierszy, aby je razem zatwierdzić, opłacić, przenieść lub wyeksportować.',
    },
    workspaces: {
        title: 'Przestrzenie robocze',
        summary: 'Przestrzeń robocza skupia osoby, kategorie i zasady firmy lub zespołu.',
        more: 'Otwórz ją, aby zaprosić członków, połączyć księgowość lub ustalić, kto co zatwierdza.',
    },
    account: {
        title: 'Konto',
        summary: 'Tu znajdziesz swój profil, preferencje, zabezpieczenia i portfel.',
        more: 'Dodaj drugą metodę kontaktu, aby móc się zalogować, gdy stracisz dostęp do pierwszej.',
    },
} satisfies TranslationTable['helpPanel'];
