/*
 * Renders the row of buttons below a page and turns a press into a page number or a call to save
 * and exit. It keeps no page state of its own: the caller changes `page`, and the buttons follow
 * from it.
 */
import { styled } from '@mui/material/styles';
import { appCommonMessages, Button, glyphs } from '@/ui';
import { questionnaireBottomNavMessages } from '../body/questionnaireBottomNavMessages';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(4),
}));

/**
 * The auto margin pushes Next to the end of the row, even on page 0, where there is no Back
 * button.
 */
const End = styled('div')({ marginInlineStart: 'auto' });

type Props = {
  page: number;
  /** Number of question pages. The last one has a Next button too, which opens the review. */
  totalPages: number;
  /**
   * Receives `page - 1` or `page + 1`. With 5 question pages, Next on page 4 passes 5, the review,
   * where Next is no longer shown.
   */
  handleChangePage: (page: number) => void;
  handleSaveAndExit?: () => void;
};

export function PageNavButtons({ page, totalPages, handleChangePage, handleSaveAndExit }: Props) {
  return (
    <Row>
      {page > 0 && (
        <Button.Secondary
          startIcon={<Button.Icon icon={glyphs.chevronLeft} />}
          text={questionnaireBottomNavMessages.backButton}
          onClick={() => handleChangePage(page - 1)}
        />
      )}
      {handleSaveAndExit && (
        <Button.Secondary
          text={questionnaireBottomNavMessages.saveAndCloseButton}
          onClick={handleSaveAndExit}
        />
      )}
      {page < totalPages && (
        <End>
          <Button.Primary
            endIcon={<Button.Icon icon={glyphs.chevronRight} />}
            text={appCommonMessages.nextButton}
            onClick={() => handleChangePage(page + 1)}
          />
        </End>
      )}
    </Row>
  );
}
