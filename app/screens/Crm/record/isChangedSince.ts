import equal from 'fast-deep-equal';
import type { Form } from '@/app/components/form';

/** Whether something was changed while these values were being saved: it is not among them. */
export function isChangedSince<Values extends { img: string }>(form: Form<Values>, sent: Values) {
  const values = form.getValues();
  // A hidden field was not sent.
  return !equal({ ...values, ...sent }, values) || Boolean(form.uploads.runningOf('img'));
}
