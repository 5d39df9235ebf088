/*
 * Supplies the Italian text for a Docusign step in which a debit authorisation is filled in
 * through a link and the signed copy is then uploaded. The values are plain strings, so looking up
 * a key gives finished text.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check reports a missing or misspelled key at compile time, yet keeps the object's
 * own inferred type for importers.
 */
export const docusignStep = {
    pleaseComplete:
        'Compila il modulo di autorizzazione ACH con il link Docusign qui sotto, poi carica qui la copia firmata, così potremo prelevare i fondi direttamente dal tuo conto bancario',
    pleaseCompleteTheBusinessAccount: "Compila l'accordo di addebito diretto della richiesta di conto aziendale",
    pleaseCompleteTheDirect:
        "Compila l'accordo di addebito diretto con il link Docusign qui sotto, poi carica qui la copia firmata, così potremo prelevare i fondi direttamente dal tuo conto bancario.",
    pleaseUpload: 'Carica il modulo DEFT e la pagina delle firme Docusign',
    pleaseUploadTheDirect: 'Carica gli accordi di addebito diretto e la pagina delle firme Docusign',
    subheader: 'Modulo Docusign',
    takeMeTo: 'Portami a Docusign',
    uploadAdditional: 'Carica documentazione aggiuntiva',
} satisfies TranslationTable['docusignStep'];
