/*
 * Stores and finds the questionnaire responses that devices report. The POST route puts a checked
 * response into `collections.responses` together with its device, and the GET route searches that
 * same list by device and id.
 */
import { requireFields, requireQuery } from '../checks';
import { Refusal, type Route } from '../route';
import { type Resource, searchReply } from '../searchReply';

export default [
  {
    method: 'POST',
    path: '/api/v1/ombrivo/response',
    answer({ body, collections }) {
      const report = requireFields(body, 'device', 'task', 'questionnaireResponse');
      const task = requireFields(report.task, 'resourceType');
      const response = requireFields(report.questionnaireResponse, 'resourceType', 'id');
      if (task.resourceType !== 'Task' || response.resourceType !== 'QuestionnaireResponse') {
        throw new Refusal(400, 'A report holds a Task and a QuestionnaireResponse');
      }
      const { responses } = collections;
      // Dropping the entry with the same id makes a repeated report replace the earlier one, even
      // if another device sent that one.
      const others = responses.filter(({ resource }) => resource.id !== response.id);
      // The search compares with text from the query, so a device sent as the number 7 is stored
      // as "7".
      const device = String(report.device);
      collections.responses = [...others, { device, resource: response as Resource }];
      return { id: response.id };
    },
  },
  {
    method: 'GET',
    path: '/api/v1/ombrivo/response',
    answer({ query, collections }) {
      const deviceId = requireQuery(query, 'deviceId');
      // Reads a repeated `_id` parameter. Without one the list is empty, and no response matches.
      const ids = query.getAll('_id');
      return searchReply(
        collections.responses
          .filter(({ device, resource }) => device === deviceId && ids.includes(resource.id))
          .map(({ resource }) => resource),
      );
    },
  },
] satisfies Route[];
