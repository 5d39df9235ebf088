import type {TranslationTable} from '@src/languages/types';

export const docusignStep = {
    pleaseComplete:
        'Bitte füllen Sie das ACH-Autorisierungsformular über den Docusign-Link unten aus und laden Sie die unterschriebene Fassung hier hoch, damit wir Beträge direkt von Ihrem Bankkonto abbuchen können',
    pleaseCompleteTheBusinessAccount: 'Bitte füllen Sie den Antrag für ein Geschäftskonto und die Vereinbarung zum Lastschrifteinzug aus.',
    pleaseCompleteTheDirect:
        'Bitte füllen Sie die Lastschriftvereinbarung über den Docusign-Link unten aus und laden Sie die unterschriebene Fassung hier hoch, damit wir Beträge direkt von Ihrem Bankkonto abbuchen können.',
    pleaseUpload: 'Bitte laden Sie das DEFT-Formular und die unterschriebene Docusign-Seite hoch.',
    pleaseUploadTheDirect: 'Bitte laden Sie die Lastschriftvereinbarung und die unterschriebene Docusign-Seite hoch',
    subheader: 'Docusign-Formular',
    takeMeTo: 'Zu Docusign',
    uploadAdditional: 'Weitere Unterlagen hochladen',
} satisfies TranslationTable['docusignStep'];
