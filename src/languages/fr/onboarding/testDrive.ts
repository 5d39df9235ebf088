/*
 * Supplies the French wording for a product trial: a banner shown during it, a modal that starts
 * it, and a message inviting someone else to join. Only the invitation varies, taking the
 * inviter's name.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Vous êtes actuellement en train de tester Tallivo',
        getStarted: 'Commencer',
        readyForTheRealThing: 'Prêt à vous lancer pour de bon ?',
    },
    // The leading # and the asterisks are Markdown-style markup, unlike the tags used in the
    // modal. The first \n ends the heading, and each \n\n opens a new paragraph. The name goes in
    // unescaped, so name 'Marie' starts the text with '# Marie vous invite'.
    employeeInviteMessage: ({name}) =>
        `# ${name} vous invite à essayer Tallivo\nBonjour ! Je viens de nous obtenir un essai de Tallivo, le moyen le plus rapide de gérer les notes de frais.\n\nVoici un *reçu de test* pour vous montrer comment ça marche :`,
    modal: {
        confirmText: 'Commencer l’essai',
        description: 'Faites une visite rapide du produit pour le prendre en main sans attendre.',
        employee: {
            description:
                "<muted-text>Offrez <strong>un essai à votre équipe aussi !</strong> Entrez ci-dessous l'e-mail de votre responsable et envoyez-lui une dépense de test.</muted-text>",
            email: "Entrez l'e-mail de votre responsable",
            error: 'Ce membre possède un espace de travail, veuillez entrer un nouveau membre pour tester.',
        },
        helpText: 'Passer',
        title: 'Essayez Tallivo',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Faites un essai de 2 minutes',
    },
} satisfies TranslationTable['testDrive'];
