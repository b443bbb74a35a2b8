/*
 * Renders the buttons below a wizard page. The callbacks that are present decide which buttons
 * appear: without `onPrev` there is no back button, and without `onNext` the submit button takes
 * the place of the next button.
 */
import { styled } from '@mui/material/styles';
import { appCommonMessages, Button, glyphs } from '@/ui';
import { questionnaireBottomNavMessages } from '../body/questionnaireBottomNavMessages';

const Bar = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  gap: theme.spacing(2),
  marginTop: 'auto',
  paddingBlock: theme.spacing(2),
  '& > *': { maxWidth: 300 },
}));

type Props = {
  /** Absent on the first page. */
  onPrev?: () => void;
  /** Absent on the last page, which offers to submit. */
  onNext?: () => void;
  /**
   * Used only when `onNext` is absent.
   */
  onSubmit: () => void;
};

/**
 * The different keys make React replace the button on the last page, so that the focus on Next
 * does not carry over to Submit.
 */
export const WizardNav = ({ onPrev, onNext, onSubmit }: Props) => (
  <Bar className="qnr-bottom-nav">
    {onPrev && (
      <Button.Secondary
        centered
        startIcon={<Button.Icon icon={glyphs.chevronLeft} />}
        text={questionnaireBottomNavMessages.backButton}
        onClick={onPrev}
      />
    )}
    {onNext ? (
      <Button.Primary
        key="next"
        centered
        endIcon={<Button.Icon icon={glyphs.chevronRight} />}
        text={appCommonMessages.nextButton}
        onClick={onNext}
      />
    ) : (
      <Button.Primary key="submit" centered text={appCommonMessages.submit} onClick={onSubmit} />
    )}
  </Bar>
);
