/**
 * Message descriptor with the default English heading for the vaccines content.
 */
export const vaccinesHeader = {
  id: 'omv.containers.vaccines.vaccinesHeader',
  defaultMessage: 'COVID-19 vaccines',
};
