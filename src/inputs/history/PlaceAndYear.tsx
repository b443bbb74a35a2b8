import { type MessageDescriptor, useIntl } from 'react-intl';
import { CompositeMember } from '../questions/CompositeMember';
import type { MemberProps } from '../questions/useCompositeField';

type Props = {
  member: MemberProps;
  location: MessageDescriptor;
  locationHelp: MessageDescriptor;
  year: MessageDescriptor;
};

/**
 * The fields for place and year, which the inputs for a procedure and for a visit to a specialist
 * have in common.
 */
export function PlaceAndYear({ member, location, locationHelp, year }: Props) {
  const { formatMessage } = useIntl();
  return (
    <>
      <CompositeMember
        {...member}
        type="string"
        model=".location"
        text={`**${formatMessage(location)}**`}
        helpText={locationHelp}
      />
      <CompositeMember {...member} type="year" model=".date" text={year} />
    </>
  );
}
