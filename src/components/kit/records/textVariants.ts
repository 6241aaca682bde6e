import { styleRecord } from '../record';

/** With a line height where a text runs over several lines; the others are as high as their letters need. */
export const textVariants = styleRecord({
  variants: {
    variant: {
      caption: { fontSize: '$xs' },
      note: { fontSize: '$xs', lineHeight: '$xs' },
      paragraph: { fontSize: '$sm', lineHeight: '$sm' },
      large: { fontSize: '$md' },
      title: { fontSize: '$lg' },
    },
  },
});
