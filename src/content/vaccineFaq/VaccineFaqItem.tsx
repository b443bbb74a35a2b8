/*
 * Shows one question as an accordion whose body renders the answer from Markdown. The accordion's
 * click is passed on with the question's title, so one handler can serve several items.
 */
import { styled } from '@mui/material/styles';
import { Accordion } from '@/ui';
import { VaccineMarkdownText } from './VaccineMarkdownText';

const Item = styled('div')({ marginBottom: 20 });
const Answer = styled('div')({ padding: '10px 10px 0' });

type Props = {
  title: string;
  /** Markdown. */
  content: string;
  /** Called each time the question is opened or closed. */
  onClick?: (title: string) => void;
};

export const VaccineFaqItem = ({ title, content, onClick }: Props) => (
  <Item>
    <Accordion title={title} onClick={() => onClick?.(title)}>
      <Answer>
        <VaccineMarkdownText text={content} />
      </Answer>
    </Accordion>
  </Item>
);
