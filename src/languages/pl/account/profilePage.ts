import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: 'Wystąpił błąd podczas przesyłania awatara. Spróbuj ponownie.',
    changePicture: 'Zmień zdjęcie',
    emailAddress: 'Adres e-mail',
    invalidFileMessage: 'Nieprawidłowy plik. Wybierz inny obraz.',
    offline: 'Offline',
    online: 'Online',
    preferredPronouns: 'Preferowane zaimki',
    privateSection: {
        subtitle: 'Te dane są używane do podróży i płatności. Nigdy nie pojawią się w Twoim profilu publicznym.',
        title: 'Dane prywatne',
    },
    profile: 'Profil',
    profileAvatar: 'Awatar profilu',
    publicSection: {
        subtitle: 'Te dane są widoczne w Twoim profilu publicznym. Każdy może je zobaczyć.',
        title: 'Dane publiczne',
    },
    selectYourPronouns: 'Wybierz swoje zaimki',
    selfSelectYourPronoun: 'Podaj własny zaimek',
    setMyTimezoneAutomatically: 'Ustaw strefę czasową automatycznie',
    syncing: 'Synchronizacja',
    timezone: 'Strefa czasowa',
} satisfies TranslationTable['profilePage'];
