import type {TranslationTable} from '@src/languages/types';

export const signerInfoStep = {
    PDSandFSG: 'PDS + FSG Offenlegungsunterlagen',
    PDSandFSGDescription: () =>
        'Unsere Partnerschaft mit Corpay nutzt eine API-Verbindung, um von deren umfangreichem Netzwerk internationaler Bankpartner zu profitieren und Global Reimbursements in Tallivo zu ermöglichen. Gemäß australischen Vorschriften stellen wir Ihnen Corpays Financial Services Guide (FSG) und Product Disclosure Statement (PDS) zur Verfügung.\n\nBitte lesen Sie die FSG- und PDS-Dokumente sorgfältig, da sie vollständige Details und wichtige Informationen zu den von Corpay angebotenen Produkten und Dienstleistungen enthalten. Bewahren Sie diese Dokumente für spätere Referenz auf.\n',
    areYouDirector: ({companyName}) => `Sind Sie Direktor bei ${companyName}?`,
    chooseFile: 'Datei auswählen',
    codiceFiscale: 'Codice Fiscale',
    codiceFiscaleDescription: 'Codice Fiscale der Unterzeichner, bevollmächtigten Nutzer und wirtschaftlich Berechtigten.',
    enterOneEmail: ({companyName}) => `Geben Sie die E-Mail-Adresse des Direktors bei ${companyName} ein.`,
    enterSignerInfo: 'Unterschriftsberechtigte Person eingeben',
    enterTwoEmails: ({companyName}) => `Geben Sie die E-Mails von zwei Direktoren bei ${companyName} ein.`,
    error: {
        emailsMustBeDifferent: 'Die E-Mail-Adressen müssen sich unterscheiden',
    },
    fullName: 'Vollständiger amtlicher Name',
    hangTight: 'Bitte warten...',
    id: 'Ausweis',
    isConnecting: ({bankAccountLastFour, currency}) =>
        `verbindet ein Geschäftskonto in ${currency} mit der Endung ${bankAccountLastFour} mit Tallivo, um Mitarbeitende in ${currency} zu bezahlen. Der nächste Schritt erfordert Informationen eines unterschriftsberechtigten Direktors.`,
    jobTitle: 'Position',
    legalName: 'Amtlicher Name',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    personalAddress: 'Nachweis der Privatadresse (z. B. Nebenkostenabrechnung)',
    pleaseUpload: 'Bitte laden Sie unten weitere Unterlagen hoch, damit wir Sie als Direktor des Unternehmens verifizieren können.',
    proofOf: 'Nachweis der Privatadresse',
    proofOfDirectors: 'Nachweis des/der Direktors/Direktoren',
    proofOfDirectorsDescription: 'Beispiele: Oncorp-Unternehmensprofil oder Handelsregisterauszug.',
    regulationRequiresOneMoreDirector: 'Die Vorschriften verlangen mindestens einen weiteren Direktor als Unterzeichner.',
    regulationRequiresUs:
        'Wir sind gesetzlich verpflichtet zu prüfen, ob der Unterzeichner befugt ist, im Namen des Unternehmens zu handeln.',
    sendReminder: 'Erinnerung senden',
    signerInfo: 'Unterzeichnerinformationen',
    thisStep: 'Dieser Schritt ist abgeschlossen',
    uploadID: 'Ausweis und Adressnachweis hochladen',
    weAreWaiting: 'Wir warten darauf, dass die anderen ihre Identität als Direktoren des Unternehmens verifizieren.',
    whatsYourDOB: 'Wie lautet Ihr Geburtsdatum?',
    whatsYourJobTitle: 'Welche Position haben Sie?',
    whatsYourName: 'Wie lautet Ihr amtlicher Name?',
} satisfies TranslationTable['signerInfoStep'];
