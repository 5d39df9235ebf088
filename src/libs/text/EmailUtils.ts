const ZERO_WIDTH_SPACE = '\u200B';

export const EmailUtils = {
    trimMailTo: (address: string) => address.replace(/mailto:/i, ''),

    /** Lets a long address break before its dots and its "@". */
    prefixMailSeparatorsWithBreakOpportunities: (email: string) => email.replace(/[.@]/g, `${ZERO_WIDTH_SPACE}$&`),
};
