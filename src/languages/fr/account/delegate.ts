/*
 * Provides the French text for letting another member act on an account and for switching between
 * accounts. Role names and descriptions live in two lookup tables, and the role functions at the
 * end of the object read them by key. The remaining functions insert an email, contact method or
 * delegator name into a sentence.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial over string keys makes a lookup possibly undefined, so the reader below has to supply a
 * fallback for unknown roles.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Complet', submitter: 'Limité'};

/**
 * Uses the same two keys as ROLE_NAMES; a role added to only one table would get a name without a
 * description, or the reverse.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Autoriser un autre membre à effectuer toutes les actions sur votre compte, en votre nom. Inclut le chat, les soumissions, les approbations, les paiements, les mises à jour des paramètres, et plus encore.',
    submitter:
        'Autoriser un autre membre à effectuer la plupart des actions sur votre compte, en votre nom. Exclut les approbations, paiements, rejets et blocages.',
};

export const delegate = {
    accessLevel: "Niveau d'accès",
    accessLevelDescription:
        "Choisissez un niveau d'accès ci-dessous. L'accès complet comme l'accès limité permettent à un Sidekar de voir toutes les conversations et toutes les dépenses.",
    addSidekar: 'Ajouter un Sidekar',
    changeAccessLevel: "Modifier le niveau d'accès",
    changesSetAside: ({email}) =>
        `Certaines modifications du compte de ${email} n'ont pas encore été envoyées. Elles le seront lorsque vous reviendrez sur ce compte.`,
    confirmSidekar: 'Confirmez votre Sidekar ci-dessous.',
    enterMagicCode: ({contactMethod}) =>
        `Veuillez entrer le code magique envoyé à ${contactMethod} pour ajouter un Sidekar. Il devrait arriver d'ici une à deux minutes.`,
    enterMagicCodeUpdate: ({contactMethod}) =>
        `Veuillez entrer le code magique envoyé à ${contactMethod} pour mettre à jour votre Sidekar.`,
    genericError: "Oups, quelque chose s'est mal passé. Veuillez réessayer.",
    makeSureItIsYou: "Assurons-nous que c'est bien vous",
    membersCanAccessYourAccount: 'Ces membres peuvent accéder à votre compte :',
    noAccessMessage: "En tant que Sidekar, vous n'avez pas accès à\ncette page. Désolé !\n",
    notAllowed: 'Pas si vite...',
    // The result contains an anchor whose target comes from CONST, so it must be rendered as HTML
    // for the link to work.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `En tant que <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">Sidekar</a> de ${accountOwnerEmail}, vous n'avez pas la permission d'entreprendre cette action. Désolé de ne pas pouvoir effectuer cette action.`,
    onBehalfOfMessage: ({delegator}) => `au nom de ${delegator}`,
    removeSidekar: 'Retirer le Sidekar',
    removeSidekarConfirmation: 'Êtes-vous sûr de vouloir retirer ce Sidekar ?',
    // The default {} lets this be called without an argument. 'submitter' gives 'Limité', while a
    // missing or unlisted role ends up undefined and ?? turns it into an empty string.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    // Same lookup and fallback as role, but against the longer descriptions.
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Accès Sidekar',
    sidekarDelegatedAccess: 'Sidekar : Accès délégué',
    sidekarDelegatedAccessDescription: "Autorisez d'autres membres à accéder à votre compte.",
    switchAccount: 'Changer de compte :',
    youCanAccessTheseAccounts: 'Vous pouvez accéder à ces comptes via le sélecteur de compte :',
} satisfies TranslationTable['delegate'];
