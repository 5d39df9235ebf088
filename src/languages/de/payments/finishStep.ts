import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: 'Aktivieren Sie die Zwei-Faktor-Authentifizierung (2FA), um Betrug zu verhindern',
    iHaveA: 'Ich habe eine Frage.',
    letsFinish: 'Lass uns im Chat fertig werden!',
    secure: 'Sichern Sie Ihr Konto',
    thanksFor:
        'Danke für diese Angaben. Ein Support-Mitarbeiter prüft sie jetzt. Wir melden uns, falls wir noch etwas von Ihnen brauchen. Bis dahin können Sie sich bei Fragen jederzeit an uns wenden.',
    weTake: 'Wir nehmen Ihre Sicherheit ernst. Bitte richten Sie jetzt 2FA ein, um Ihr Konto zusätzlich zu schützen.',
} satisfies TranslationTable['finishStep'];
