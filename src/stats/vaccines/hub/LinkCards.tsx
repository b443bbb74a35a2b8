/*
 * Lays out a heading and a single-column list of linked cards, and exports the two styled wrappers
 * for use elsewhere.
 */
import { styled } from '@mui/material/styles';
import { Heading2, ListCard, type Message } from '@/ui';

export const PaddedSectionHeader = styled('div')({ paddingBlock: 10, '& h2': { marginBlock: 0 } });

/**
 * The minimum of 0 lets the column become narrower than its longest word or image, so that a card
 * does not widen the page.
 */
export const GridContainer = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: '0.65rem',
  marginBottom: 25,
});

export type LinkCard = {
  title: Message;
  description: Message;
  picture: string;
  /**
   * Also serves as the React key, so two cards in one list must not share a target.
   */
  to: string;
  onClick?: () => void;
};

/** A heading with a list of linked cards below it. */
export const LinkCards = ({ heading, cards }: { heading: Message; cards: LinkCard[] }) => (
  <section>
    <PaddedSectionHeader>
      <Heading2 text={heading} />
    </PaddedSectionHeader>
    <GridContainer role="list">
      {cards.map(({ title, description, picture, to, onClick }) => (
        <ListCard key={to} role="listitem">
          <ListCard.LinkWrapper noButton to={to} onClick={onClick}>
            <ListCard.Image src={picture} alt="" />
            <ListCard.Content>
              <ListCard.Title text={title} />
              <ListCard.Description text={description} />
            </ListCard.Content>
          </ListCard.LinkWrapper>
        </ListCard>
      ))}
    </GridContainer>
  </section>
);
