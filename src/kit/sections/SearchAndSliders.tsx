/*
 * Shows a search field, two sliders, a phone field and an e-mail field, with the values of the
 * enabled ones held in state here. A search term comes in through `onSearch`, the matches go to
 * `found`, and from there they return to the field as its options and as the count in its message.
 * The visible questions are plain spans that name their controls by id, so those ids must match
 * and be unique on the page.
 */
import Stack from '@mui/material/Stack';
import { type ComponentProps, useState } from 'react';
import { EmailSuggestionField, Heading2, Heading3, PhoneField, SearchSelect, Slider } from '@/ui';

/**
 * Value and label are the same text, so the labels have to differ for the options to be told
 * apart.
 */
const vaccines = [
  'Influenza vaccine',
  'Measles vaccine',
  'Tetanus booster',
  'Vaccine against COVID-19',
].map((label) => ({ value: label, label }));

export default function SearchAndSliders() {
  // Starts with the full list, so there are options before the first search. Each search filters
  // `vaccines` and not `found`, or a narrow term would lose options for good: 'MEASLES' leaves
  // one, 'vaccine' then finds three, and an empty term brings back all four.
  const [found, setFound] = useState(vaccines);
  const [vaccine, setVaccine] = useState<(typeof vaccines)[number] | null>();
  // Has no initial number, because 0 is a valid answer on this scale and would look like one that
  // was given.
  const [tiredness, setTiredness] = useState<number>();
  // Takes its type from the field's own prop, so the two cannot drift apart.
  const [phone, setPhone] = useState<ComponentProps<typeof PhoneField>['value']>();
  const [email, setEmail] = useState('');
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Search, sliders and contact fields" />
      <Heading3 text="SearchSelect" />
      <span id="kit-vaccine">Which vaccine did you get?</span>
      <SearchSelect
        aria-labelledby="kit-vaccine"
        options={found}
        value={vaccine}
        onSearch={(term) =>
          setFound(vaccines.filter(({ label }) => label.toLowerCase().includes(term.toLowerCase())))
        }
        onSelect={setVaccine}
        placeholderMessage="Name of the vaccine"
        clearButtonMessage="Clear the vaccine"
        searchButtonMessage="Search for vaccines"
        searchResultsMessage={`${found.length} found`}
      />

      <Heading3 text="Slider" />
      <span id="kit-tiredness">How tired are you?</span>
      <Slider
        aria-labelledby="kit-tiredness"
        min={0}
        max={10}
        value={tiredness}
        onChange={setTiredness}
      >
        <Slider.Tooltip />
        <Slider.Ticks />
      </Slider>
      <Slider aria-label="A disabled slider" value={30} onChange={() => {}} disabled>
        <Slider.Ticks numberOfTicks={5} />
      </Slider>

      <Heading3 text="PhoneField" />
      <PhoneField aria-label="Your phone number" value={phone} onChange={setPhone} />

      <Heading3 text="EmailSuggestionField" />
      <EmailSuggestionField
        aria-label="Your e-mail address"
        placeholder="ann@gmial.com"
        value={email}
        onChange={setEmail}
        suggestionText="Did you mean"
      />
    </Stack>
  );
}
