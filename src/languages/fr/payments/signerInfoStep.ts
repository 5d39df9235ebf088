/*
 * Supplies the French wording for identifying the people who sign for a company, chiefly its
 * directors. It covers signer details, requests for one or two director emails, document uploads,
 * and waiting or reminder states. Functions are used where a company, currency or account ending
 * must appear in the text.
 */
import type {TranslationTable} from '@src/languages/types';

export const signerInfoStep = {
    PDSandFSG: "Documents d'information PDS + FSG",
    // Takes no arguments and returns a fixed text, yet it must be called like the other functions
    // here. The \n\n separates the two paragraphs.
    PDSandFSGDescription: () =>
        'Notre partenariat avec Corpay exploite une connexion API afin de tirer parti de leur vaste réseau de partenaires bancaires internationaux pour alimenter les Remboursements internationaux dans Tallivo. Conformément à la réglementation australienne, nous vous fournissons le Financial Services Guide (FSG) et le Product Disclosure Statement (PDS) de Corpay.\n\nVeuillez lire attentivement les documents FSG et PDS, car ils contiennent des informations complètes et importantes sur les produits et services offerts par Corpay. Conservez ces documents pour référence ultérieure.\n',
    // The company name is placed after 'chez' without any change.
    areYouDirector: ({companyName}) => `Êtes-vous un directeur chez ${companyName} ?`,
    chooseFile: 'Choisir un fichier',
    codiceFiscale: 'Codice Fiscale',
    codiceFiscaleDescription: 'Codice Fiscale des signataires, des utilisateurs autorisés et des bénéficiaires effectifs.',
    // Used when one director's email is enough; the two-email variant below goes with
    // error.emailsMustBeDifferent, since two addresses can clash.
    enterOneEmail: ({companyName}) => `Entrez l'email du directeur chez ${companyName}`,
    enterSignerInfo: 'Entrer les informations du signataire',
    // Asks for both addresses in one prompt, naming the company once.
    enterTwoEmails: ({companyName}) => `Entrez les e-mails de deux directeurs chez ${companyName}`,
    error: {
        emailsMustBeDifferent: 'Les e-mails doivent être différents',
    },
    fullName: 'Nom légal complet',
    hangTight: 'Un peu de patience...',
    id: "Pièce d'identité",
    // The text opens on a lower-case verb, so a subject such as a person's name must come before
    // it. The currency appears twice: with 'AUD' and '6789' it begins 'connecte un compte bancaire
    // professionnel en AUD se terminant par 6789'.
    isConnecting: ({bankAccountLastFour, currency}) =>
        `connecte un compte bancaire professionnel en ${currency} se terminant par ${bankAccountLastFour} à Tallivo pour payer les employés en ${currency}. L'étape suivante nécessite les informations d’un signataire, tel qu’un directeur.`,
    jobTitle: 'Fonction',
    legalName: 'Nom légal',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    personalAddress: "Justificatif de domicile (par exemple, une facture d'énergie)",
    pleaseUpload:
        "Veuillez déposer ci-dessous des documents supplémentaires pour nous aider à vérifier votre identité en tant que directeur de l'entreprise.",
    proofOf: 'Justificatif de domicile',
    proofOfDirectors: 'Justificatif du ou des directeurs',
    proofOfDirectorsDescription: "Exemples : profil d'entreprise Oncorp ou extrait d'immatriculation.",
    regulationRequiresOneMoreDirector: 'La réglementation exige au moins un autre directeur en tant que signataire.',
    regulationRequiresUs: "La réglementation nous oblige à vérifier que le signataire est habilité à agir au nom de l'entreprise.",
    sendReminder: 'Envoyer un rappel',
    signerInfo: 'Informations sur le signataire',
    thisStep: 'Cette étape est terminée',
    uploadID: "Déposez une pièce d'identité et un justificatif de domicile",
    weAreWaiting: "Nous attendons que d'autres vérifient leur identité en tant que directeurs de l'entreprise.",
    whatsYourDOB: 'Quelle est votre date de naissance ?',
    whatsYourJobTitle: 'Quelle est votre fonction ?',
    whatsYourName: 'Quel est votre nom légal ?',
} satisfies TranslationTable['signerInfoStep'];
