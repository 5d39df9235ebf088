/*
 * French steps for unblocking a login whose emails have been suspended: check the address, let our
 * mail domain through, then contact support. The step texts contain HTML tags, so they must be
 * rendered as markup and keep their tags balanced.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}) =>
        `<strong>Confirmez que ${login} est orthographié correctement et qu'il s'agit d'une adresse e-mail réelle et valide.</strong> Les alias d'e-mail tels que "${EXAMPLE_ALIAS}" doivent avoir accès à leur propre boîte de réception pour être un identifiant Tallivo valide.`,
    ensureYourEmailClient: () =>
        `<strong>Assurez-vous que votre messagerie accepte les e-mails de ${MAIL_DOMAIN}.</strong> Vous trouverez des instructions sur la manière de réaliser cette étape <a href="${CONST.SET_NOTIFICATION_LINK}">ici</a> mais vous aurez peut-être besoin de l'aide de votre service informatique pour configurer vos paramètres de messagerie.`,
    // The same constant fills the link target and the visible text, so the two can't drift apart.
    onceTheAbove: () =>
        `Une fois les étapes ci-dessus terminées, veuillez contacter <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> pour débloquer votre connexion.`,
    // Introduces the steps, so it reads first even though its key sorts last.
    ourEmailProvider: ({login}) =>
        `Notre fournisseur de messagerie a temporairement suspendu les emails vers ${login} en raison de problèmes de livraison. Pour débloquer votre connexion, veuillez suivre ces étapes :`,
} satisfies TranslationTable['emailDeliveryFailurePage'];
