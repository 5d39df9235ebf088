/*
 * Turns expense violations into French messages. Simple cases are fixed strings; the others are
 * functions that fit in limits, names or percentages and drop the optional words when a value is
 * missing. Several default their whole argument to an empty object, so they can be called with
 * nothing and still give a complete sentence. Two entries carry most of the logic: rter picks a
 * message from the state of the bank connection, the age of the transaction and the reader's role,
 * and prohibitedExpense looks its names up in the table at the top.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Maps expense type keys to French names. Partial makes a lookup typed as possibly undefined, so
 * the compiler accepts that a key may be absent and the fallback in prohibitedExpense stays
 * meaningful.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'divertissement pour adultes',
    alcohol: 'alcool',
    gambling: "jeu d'argent",
    hotelIncidentals: "frais accessoires d'hôtel",
    tobacco: 'tabac',
};

export const violations = {
    // Returns markup with a link to the page where the connection can be repaired.
    // memberBrokenConnectionError is the counterpart without a link, telling the reader to ask an
    // administrator.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Reçu en attente en raison d'une connexion bancaire rompue. Veuillez résoudre ce problème dans <a href="${workspaceCompanyCardRoute}">Cartes d'entreprise</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Toutes les étiquettes sont requises',
    autoReportedRejectedExpense: 'Cette dépense a été rejetée.',
    billableExpense: "Le statut facturable n'est plus valide",
    brokenConnection530Error: "Reçu en attente en raison d'une connexion bancaire interrompue",
    // The limit is optional: '25 €' gives "Reçu requis au-delà de 25 €", and no argument gives
    // "Reçu requis".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Reçu requis${formattedLimit ? ` au-delà de ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Catégorie non valide',
    categoryToKeep: 'Choisissez la catégorie à conserver',
    confirmDetails: 'Confirmez les détails que vous conservez',
    confirmDuplicatesInfo: 'Les doublons que vous ne conservez pas seront mis en attente pour que leur auteur les supprime.',
    // The percent sign is added here, so the value must come without one: 3 gives "Surcharge de
    // conversion de 3% appliquée".
    conversionSurcharge: ({surcharge}) => `Surcharge de conversion de ${surcharge}% appliquée`,
    // Passes the message through unchanged, so it appears in whatever language it was written in.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Tarif non valide pour cet espace de travail',
    descriptionToKeep: 'Choisissez la description à conserver',
    duplicatedTransaction: 'Doublon potentiel',
    fieldRequired: 'Les champs du rapport sont obligatoires',
    futureDate: 'Date future non autorisée',
    hold: 'Cette dépense a été mise en attente',
    invoiceMarkup: ({invoiceMarkup}) => `Majoré de ${invoiceMarkup}%`,
    isTransactionBillable: 'Indiquez si la transaction est facturable',
    isTransactionReimbursable: 'Indiquez si la transaction est remboursable',
    keepThisOne: 'Garder celle-ci',
    markAsCashToIgnore: 'Marquez comme espèces pour ignorer et demander le paiement.',
    // maxAge counts days and the noun is fixed in the plural: 90 gives "Date antérieure à 90
    // jours".
    maxAge: ({maxAge}) => `Date antérieure à ${maxAge} jours`,
    memberBrokenConnectionError:
        "Reçu en attente en raison d'une connexion bancaire défectueuse. Veuillez demander à un administrateur de l'espace de travail de résoudre le problème.",
    merchantToKeep: 'Choisissez le marchand à conserver',
    missingCategory: 'Catégorie manquante',
    missingComment: 'Description requise pour la catégorie sélectionnée',
    // Tests for truthiness, so an empty tag name gets the generic text too. With 'Projet' the
    // result is "Projet : valeur manquante".
    missingTag: ({tagName} = {}) => (tagName ? `${tagName} : valeur manquante` : 'Étiquette manquante'),
    // The type decides what the amount is compared with: a computed distance, a card transaction
    // or, for a missing or different type, the scanned receipt.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'Le montant diffère de la distance calculée';
            case 'card':
                return 'Montant supérieur à la transaction par carte';
            default:
                // The percentage carries its own trailing space, so the words stay one space apart
                // with or without it. A variance of 12 gives "Montant 12% supérieur au reçu
                // scanné"; 0 or a missing value gives "Montant supérieur au reçu scanné".
                return `Montant ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}supérieur au reçu scanné`;
        }
    },
    modifiedDate: 'La date diffère de celle du reçu scanné',
    nonTallivoworksExpense: 'Dépense non-Tallivoworks',
    none: 'Aucun',
    overAutoApprovalLimit: ({formattedLimit}) => `La dépense dépasse la limite d'approbation automatique de ${formattedLimit}`,
    // formattedLimit is used as given, so it should already hold the currency; "/personne" is
    // attached directly to it. The limit messages nearby work the same way and differ in what they
    // measure: a category, a report total, a trip or a day.
    overCategoryLimit: ({formattedLimit}) => `Montant supérieur à la limite de catégorie de ${formattedLimit}/personne`,
    overCategoryTotal: ({formattedLimit}) => `Total de la catégorie supérieur à ${formattedLimit} dans ce rapport`,
    overLimit: ({formattedLimit}) => `Montant au-delà de la limite de ${formattedLimit}/personne`,
    overLimitAttendee: ({formattedLimit}) => `Montant au-delà de la limite de ${formattedLimit}/personne`,
    overTripLimit: ({formattedLimit}) => `Montant supérieur à la limite de ${formattedLimit}/voyage`,
    perDayLimit: ({formattedLimit}) => `Montant dépassant la limite quotidienne de ${formattedLimit}/personne pour la catégorie`,
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Accepts one type, a list or nothing. 'alcohol' becomes ['alcohol'], a list is wrapped
        // and then flattened back to itself, and undefined becomes an empty list. Without flat(),
        // a list would stay nested and be looked up as a single key.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type with no entry in the table is printed under its own key instead of being dropped,
        // so the reader still sees that something was flagged.
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        // ['alcohol', 'tobacco'] gives "Dépense interdite : alcool, tabac". An empty list leaves
        // the text ending at the colon, without a trailing space.
        return `Dépense interdite :${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Reçu potentiellement généré par IA',
    receiptNotScanwisened: 'Reçu et détails de la dépense ajoutés manuellement.',
    // Covers four combinations. The category value serves merely as a flag for a category limit;
    // its name is not printed. Limit '75 €' with a category gives "Reçu requis au-delà de la
    // limite de catégorie de 75 €", and the same limit without one gives "Reçu obligatoire au-delà
    // de 75 €".
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (formattedLimit) {
            return category
                ? `Reçu requis au-delà de la limite de catégorie de ${formattedLimit}`
                : `Reçu obligatoire au-delà de ${formattedLimit}`;
        }
        // Reached when no limit text is available: the category wording still mentions a limit,
        // just without its amount.
        return category ? 'Reçu obligatoire au-delà de la limite de catégorie' : 'Reçu requis';
    },
    resolvedDuplicates: 'a résolu le doublon',
    reviewDuplicatesInfo: 'Cette dépense a des détails similaires à une autre. Veuillez vérifier les doublons pour continuer.',
    reviewRequired: 'Examen requis',
    // The checks run from most to least specific, and the first match wins. A connection problem
    // is therefore reported even for a transaction older than seven days, which would otherwise
    // get no text.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested first because this case has the same wording for administrators and members, with
        // no reconnect link. Placed after the next check, it would be lost whenever
        // brokenBankConnection is also set.
        if (rterType === 'brokenCardConnection530') {
            return "Impossible de faire correspondre automatiquement le reçu en raison d'une connexion bancaire défectueuse.";
        }
        // Either the flag or the type is enough. Administrators get a link built from
        // companyCardPageURL, so that value matters in this branch alone; members are told to ask
        // an administrator.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Connexion bancaire interrompue. <a href="${companyCardPageURL}">Reconnecter pour associer le reçu</a>`
                : 'Connexion bancaire interrompue. Demandez à un administrateur de la reconnecter pour associer le reçu.';
        }
        // After seven days there is nothing left to wait for in the messages below, so the result
        // is an empty string. Callers have to allow for a violation without text.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Reached with a working connection and a transaction not marked as older than seven days.
        // The member name is used just in the administrator's version.
        return isAdmin
            ? `Demandez à ${member} de marquer comme espèce ou attendez 7 jours et réessayez`
            : 'En attente de fusion avec la transaction par carte.';
    },
    // canEdit defaults to true, so the hint to enter the details by hand appears unless the caller
    // passes false. The hint includes its leading space, so nothing trails when it is left out.
    scanwiseFailed: ({canEdit = true} = {}) => `Échec de la numérisation du reçu.${canEdit ? ' Saisir les détails manuellement.' : ''}`,
    // Gives the same texts as missingTag under a separate key, so a change to one wording does not
    // reach the other.
    someTagLevelsRequired: ({tagName} = {}) => (tagName ? `${tagName} : valeur manquante` : 'Étiquette manquante'),
    // An empty or missing tag name becomes the generic noun, which keeps a subject in the
    // sentence: 'Projet' gives "Projet n'est plus valide", no argument gives "Étiquette n'est plus
    // valide". taxOutOfPolicy does the same with "Taxe".
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Étiquette'} n'est plus valide`,
    tagToKeep: 'Choisissez quelle étiquette conserver',
    taxAmountChanged: 'Le montant de la taxe a été modifié',
    taxCodeToKeep: 'Choisissez le code fiscal à conserver',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Taxe'} n'est plus valide`,
    taxRateChanged: 'Le taux de taxe a été modifié',
    taxRequired: 'Taux de taxe manquant',
} satisfies TranslationTable['violations'];
