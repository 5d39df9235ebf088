const stayStill = () => {};

/** Telephones buzz; a desktop has nothing to buzz with. */
export const HapticFeedback = {press: stayStill, longPress: stayStill, success: stayStill, error: stayStill};
