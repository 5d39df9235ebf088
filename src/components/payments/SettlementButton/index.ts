export {AnimatedSettlementButton, DoneButton} from './AnimatedSettlementButton';
export {PaymentOptions} from './PaymentOptions';
export type {PaymentHandler} from './PaymentOptions';
export {SettlementButton} from './SettlementButton';
export type {SettlementButtonProps} from './SettlementButton';
export {usePaymentAnimations} from './usePaymentAnimations';
