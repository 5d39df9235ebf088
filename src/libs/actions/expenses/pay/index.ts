/** Paying: a report, an invoice, or a person who has not asked for it. */
export * from './cancelPayment';
export * from './payReport';
export * from './sendMoney';
