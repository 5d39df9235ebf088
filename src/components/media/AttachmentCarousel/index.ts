export {AttachmentCarousel} from './AttachmentCarousel';
export {useAttachmentErrors} from './useAttachmentErrors';
export {useCarouselArrows} from './useCarouselArrows';
