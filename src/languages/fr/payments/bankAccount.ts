/*
 * Supplies the French wording for connecting a business bank account, either through an online
 * bank login or by typing the details. General labels and guidance sit at the top level, and
 * messages for rejected input or unavailable accounts are grouped under error. Most values are
 * constant strings; the functions build text around a postal code sample or a route given by the
 * caller.
 */
import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check compares this object with the bankAccount section of the shared table while
 * keeping its own inferred type. It also gives the destructured parameters below their types,
 * which is why they carry no annotations. Some keys occur twice on purpose: accountNumber and
 * routingNumber are field labels here, and error messages inside error.
 */
export const bankAccount = {
    accountEnding: 'Compte se terminant par',
    accountNumber: 'Numéro de compte',
    addBankAccount: 'Ajouter un compte bancaire',
    bankInfo: 'Infos bancaires',
    checkHelpLine: "Votre numéro d'acheminement et votre numéro de compte se trouvent sur un chèque pour le compte.",
    chooseAnAccount: 'Choisissez un compte',
    chooseAnAccountBelow: 'Choisissez un compte ci-dessous',
    confirmBankInfo: 'Confirmer les informations bancaires',
    connectManually: 'Connecter manuellement',
    connectOnlineWithPlaid: 'Connectez-vous à votre banque',
    desktopConnection:
        'Remarque : Pour vous connecter à Chase, Wells Fargo, Capital One ou Bank of America, veuillez cliquer ici pour terminer ce processus dans un navigateur.',
    error: {
        accountNumber: 'Veuillez entrer un numéro de compte valide',
        address: 'Veuillez entrer une adresse valide',
        addressCity: 'Veuillez entrer une ville valide',
        addressState: 'Veuillez sélectionner un état valide',
        addressStreet: 'Veuillez entrer une adresse de rue valide',
        age: 'Doit avoir plus de 18 ans',
        companyName: "Veuillez entrer un nom d'entreprise valide",
        companyType: "Veuillez sélectionner un type d'entreprise valide",
        deletePaymentBankAccount:
            'Ce compte bancaire ne peut pas être supprimé car il est utilisé pour les paiements par carte Tallivo. Si vous souhaitez toujours supprimer ce compte, veuillez contacter Valetor.',
        dob: 'Veuillez sélectionner une date de naissance valide',
        email: 'Veuillez entrer une adresse e-mail valide',
        firstName: 'Veuillez entrer un prénom valide',
        fullName: 'Veuillez entrer un nom complet valide',
        incorporationDateFuture: 'La date de constitution ne peut pas être dans le futur.',
        incorporationState: 'Veuillez sélectionner un état valide',
        industryCode: 'Veuillez entrer un code de classification industrielle valide à six chiffres',
        lastName: 'Veuillez entrer un nom de famille valide',
        noBankAccountAvailable: "Désolé, aucun compte bancaire n'est disponible.",
        noBankAccountSelected: 'Veuillez choisir un compte',
        noDefaultDepositAccountOrDebitCardAvailable: 'Veuillez ajouter un compte de dépôt par défaut ou une carte de débit',
        ownershipPercentage: 'Veuillez entrer un nombre en pourcentage valide',
        phoneNumber: 'Veuillez entrer un numéro de téléphone valide',
        restrictedBusiness: "Veuillez confirmer que l'entreprise ne figure pas sur la liste des entreprises restreintes.",
        routingAndAccountNumberCannotBeSame: "Les numéros d'acheminement et de compte ne peuvent pas correspondre.",
        routingNumber: "Veuillez entrer un numéro d'acheminement valide",
        ssnLast4: 'Veuillez entrer les 4 derniers chiffres valides du SSN',
        taxID: "Veuillez entrer un numéro d'identification fiscale valide",
        tooManyAttempts:
            "En raison d'un nombre élevé de tentatives de connexion, cette option a été désactivée pendant 24 heures. Veuillez réessayer plus tard ou entrer les détails manuellement à la place.",
        validationAmounts:
            'Les montants de validation que vous avez saisis sont incorrects. Veuillez vérifier votre relevé bancaire et réessayer.',
        website: 'Veuillez entrer un site web valide',
        youNeedToSelectAnOption: 'Veuillez sélectionner une option pour continuer',
        // The expected format is read from the US entry of the shared postal code data, so the
        // message follows that data when it changes. The country is fixed: the caller cannot ask
        // for another one's samples. Because this is a function, the lookup happens on each call
        // and not while the module loads, and callers must invoke it, unlike the plain strings
        // beside it.
        zipCode: () => `Veuillez entrer un code postal valide en utilisant le format : ${COUNTRY_ZIP_REGEX_DATA.US.samples}`,
    },
    hasBeenThrottledError:
        "Une erreur s'est produite lors de l'ajout de votre compte bancaire. Veuillez attendre quelques minutes et réessayer.",
    // The route becomes the href of the link to the workspace settings, so it must be a complete
    // link target. The text names USD outright, so it fits only a workspace whose currency is
    // something else.
    hasCurrencyError: ({workspaceRoute}) =>
        `Oups ! Il semble que la devise de votre espace de travail soit différente de l'USD. Pour continuer, veuillez aller sur <a href="${workspaceRoute}">vos paramètres d'espace de travail</a> pour le régler sur USD et réessayer.`,
    // Meant for a user whose main login is a phone number: the link leads to the place where an
    // email address can be added. The route is placed in the href unchanged, and the anchor tags
    // must survive any rewording for the link to work.
    hasPhoneLoginError: ({contactMethodRoute}) =>
        `Pour connecter un compte bancaire, veuillez <a href="${contactMethodRoute}">ajouter une adresse e-mail comme identifiant principal</a> et réessayer. Vous pouvez ajouter votre numéro de téléphone comme identifiant secondaire.`,
    letsDoubleCheck: 'Vérifions que tout est correct.',
    manuallyAdd: 'Ajoutez manuellement votre compte bancaire',
    plaidBodyCopy: "Offrez à vos employés un moyen plus simple de payer les dépenses de l'entreprise, et de se faire rembourser.",
    routingNumber: "Numéro d'acheminement",
    thisBankAccount: 'Ce compte bancaire sera utilisé pour les paiements professionnels sur votre espace de travail.',
    toGetStarted:
        'Ajoutez un compte bancaire pour rembourser les dépenses, émettre des cartes Tallivo, collecter les paiements de factures et payer les factures, le tout depuis un seul endroit.',
    yourDataIsSecure: 'Vos données sont sécurisées',
} satisfies TranslationTable['bankAccount'];
