/*
 * Asks for the name of a specialist and the place and year of the last visit, and on request for
 * the kind of specialist. The fields write to models relative to the `Fieldset`, so they end up in
 * a single answer.
 */
import { Fieldset } from '@/core/forms';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { MemberColumns } from '../questions/MemberColumns';
import { useCompositeField } from '../questions/useCompositeField';
import { PlaceAndYear } from './PlaceAndYear';
import { specialistMessages as messages } from './specialistMessages';

/**
 * `specifyType` adds the field for `.type` below the columns. Without it the field is not
 * rendered.
 */
export function SpecialistInput(props: InputProps & { specifyType?: boolean }) {
  // The shared props are spread before each field's own, so a field can override them.
  const { member } = useCompositeField(props);
  return (
    <InputParts {...props}>
      <Fieldset model={props.model}>
        <MemberColumns>
          <CompositeMember
            {...member}
            type="string"
            model=".name"
            text={messages.doctorName}
            messages={{ requiredSpecialistName: appCommonMessages.required }}
          />
          <PlaceAndYear
            member={member}
            location={messages.location}
            locationHelp={messages.locationHelpText}
            year={messages.yearLastVisited}
          />
        </MemberColumns>
        {props.specifyType && (
          <CompositeMember {...member} type="string" model=".type" text={messages.specialistType} />
        )}
      </Fieldset>
    </InputParts>
  );
}
