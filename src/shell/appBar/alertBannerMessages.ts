/*
 * Defines the alert banner's texts, typed so that `dismiss` requires a `title` and `alerts` takes
 * no values.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

type Values = { alerts: NoMessageValues; dismiss: { title: string } };

export const alertBannerMessages = defineMessages<Values>({
  alerts: { id: 'omv.components.alertBanner.alerts', defaultMessage: 'Alerts' },
  dismiss: { id: 'omv.components.alertBanner.dismiss', defaultMessage: 'Dismiss: {title}' },
});
