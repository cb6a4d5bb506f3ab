/** Fills the `${name}` placeholders of a kit text, as those of every other text are filled. */
export { formatLabel as template } from '@core/format';
