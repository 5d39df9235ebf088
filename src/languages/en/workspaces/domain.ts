/*
 * Supplies the English wording for proving ownership of a domain through a DNS TXT record and for
 * the SAML sign-in that this unlocks. Fixed sentences are plain strings, while those that need a
 * domain name or a help address are functions returning finished text. The link constants are read
 * when such a function runs, not when the module loads.
 */
import CONST from '@src/constants/CONST';

export const domain = {
    domainVerified: {
        // The tags are part of the message, so the result must be rendered as markup; shown as
        // plain text, they would be visible.
        description: ({domainName}: {domainName: string}) =>
            `<muted-text><centered-text>The domain <strong>${domainName}</strong> has been successfully verified and you can now set up SAML and other security features.</centered-text></muted-text>`,
        header: 'Wooo! Your domain has been verified',
        title: 'Domain verified',
    },
    goToDomain: 'Go to domain',
    notVerified: 'Not verified',
    retry: 'Retry',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Faster and easier login',
        moreSecurityAndControl: 'More security and control',
        onePasswordForAnything: 'One password for everything',
        // Draws on two sources: the domain comes from the caller and the link target from CONST.
        subtitle: ({domainName}: {domainName: string}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> is a security feature that gives you more control over how members with <strong>${domainName}</strong> emails log into Tallivo. To enable it, you'll need to verify yourself as an authorized company admin.</muted-text>`,
        title: 'SAML Single Sign-On (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}: {domainName: string}) =>
            `Access your DNS provider and open DNS settings for <strong>${domainName}</strong>.`,
        addTXTRecord: 'Add the following TXT record:',
        beforeProceeding: ({domainName}: {domainName: string}) =>
            `Before proceeding, verify that you own <strong>${domainName}</strong> by updating its DNS settings.`,
        codeFetchError: 'Couldn’t fetch verification code',
        genericError: "We couldn't verify your domain. Please try again and reach out to Valetor if the problem persists.",
        openTrialDNS: 'Open trial DNS settings',
        saveChanges: 'Save changes and return here to verify your domain.',
        title: 'Verify domain',
        warning:
            'After verification, all Tallivo members on your domain will receive an email that their account will be managed under your domain.',
        // Takes no argument but must still be called; using the property itself would give a
        // function, not text.
        youMayNeedToConsult: () =>
            `You may need to consult your organization's IT department to complete verification. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Learn more</a>.`,
    },
};
