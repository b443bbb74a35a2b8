import { requireQuery } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/statistics',
    answer({ query, collections }) {
      const country = requireQuery(query, 'country');
      const province = query.get('province');
      return {
        results: collections.statistics.filter(({ regionId }) =>
          province === '*' ? regionId !== country : regionId === (province ?? country),
        ),
      };
    },
  },
] satisfies Route[];
