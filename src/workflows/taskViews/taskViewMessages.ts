/*
 * The text of the notice, which needs values for `taskType` and `b`.
 */
import { defineMessages } from 'react-intl';

export const taskViewMessages = defineMessages({
  unsupported: {
    id: 'app.containers.taskViews.unsupported',
    defaultMessage: '<b>{taskType}</b> is not a supported task type',
  },
});
