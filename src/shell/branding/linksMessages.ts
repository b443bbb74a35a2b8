import { defineMessages } from 'react-intl';

export const linksMessages = defineMessages({
  collectionNotice: {
    id: 'app.containers.Links.solvaneHealthCollectionNotice',
    defaultMessage: 'Collection Notice',
  },
});
