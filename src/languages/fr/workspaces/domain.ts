/*
 * French wording for proving that a company owns a domain and then setting up SAML sign-in. The
 * user opens the DNS settings, adds a TXT record, saves, and comes back to verify; the success
 * text then points to SAML. The domain name is passed in by the caller, while help links come from
 * shared constants.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        description: ({domainName}) =>
            `<muted-text><centered-text>Le domaine <strong>${domainName}</strong> a été vérifié avec succès et vous pouvez maintenant configurer SAML et d'autres fonctionnalités de sécurité.</centered-text></muted-text>`,
        header: 'Wouhou ! Votre domaine a été vérifié',
        title: 'Domaine vérifié',
    },
    goToDomain: 'Accéder au domaine',
    notVerified: 'Non vérifié',
    retry: 'Réessayer',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Une connexion plus rapide et plus simple',
        moreSecurityAndControl: 'Plus de sécurité et de contrôle',
        onePasswordForAnything: 'Un seul mot de passe pour tout',
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> est une fonctionnalité de sécurité qui vous permet de mieux contrôler la façon dont les membres ayant une adresse e\u2011mail <strong>${domainName}</strong> se connectent à Tallivo. Pour l'activer, vous devrez confirmer que vous êtes un administrateur autorisé de l'entreprise.</muted-text>`,
        title: 'Authentification unique SAML (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) =>
            `Accédez à votre fournisseur DNS et ouvrez les paramètres DNS pour <strong>${domainName}</strong>.`,
        addTXTRecord: "Ajoutez l'enregistrement TXT suivant\u00A0:",
        // Gives the reason for the DNS steps: being able to change the settings shows ownership of
        // the domain.
        beforeProceeding: ({domainName}) =>
            `Avant de poursuivre, vérifiez que vous êtes propriétaire de <strong>${domainName}</strong> en mettant à jour ses paramètres DNS.`,
        codeFetchError: 'Impossible de récupérer le code de vérification',
        genericError: "Nous n'avons pas pu vérifier votre domaine. Veuillez réessayer et contacter Valetor si le problème persiste.",
        openTrialDNS: "Ouvrir les paramètres DNS d'essai",
        saveChanges: 'Enregistrez les modifications et revenez ici pour vérifier votre domaine.',
        title: 'Vérifier le domaine',
        warning:
            'Après vérification, tous les membres Tallivo de votre domaine recevront un e-mail indiquant que leur compte sera géré au sein de votre domaine.',
        // Takes no values but is still a function, so the help link is read when the text is
        // requested.
        youMayNeedToConsult: () =>
            `Il se peut que vous deviez consulter le service informatique de votre organisation pour terminer la vérification. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">En savoir plus</a>.`,
    },
} satisfies TranslationTable['domain'];
