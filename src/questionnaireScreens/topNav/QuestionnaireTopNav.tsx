import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import type { ReactNode, Ref } from 'react';
import type { FieldPath } from '@/core/forms';
import { belowHeader, TopBar } from '@/ui';
import { HelpMenu } from './HelpMenu';
import { besideMenu, inHighWindow } from './highWindow';
import { OfflineBanner } from './OfflineBanner';
import { PercentComplete } from './PercentComplete';
import { barHeight, type TopNavBars } from './topNavBottom';
import { topNavMessages } from './topNavMessages';

const Sticky = styled('div')(({ theme }) => ({
  [inHighWindow]: { position: 'sticky' },
  zIndex: theme.zIndex.appBar - 1,
}));

// Light, so that it stands apart from the screen's header above it.
const Bar = styled(TopBar)(({ theme }) => ({
  backgroundColor: theme.palette.background.paper,
  color: theme.palette.text.primary,
  '& .MuiToolbar-root': { gap: theme.spacing(3), minHeight: barHeight, height: barHeight },
  [theme.breakpoints.down('md')]: { boxShadow: 'none' },
}));

const Title = styled('div')(({ theme }) => ({
  flex: '1 1 0',
  overflow: 'hidden',
  fontSize: theme.typography.h6.fontSize,
  fontWeight: 'bold',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
}));

/** Shown instead of a missing title, so that the line keeps its height. */
const wordJoiner = '\u2060';

type Props = TopNavBars & {
  ref?: Ref<HTMLDivElement>;
  title?: string;
  form: FieldPath;
  /** Defaults to the percentage of the form that is complete. */
  percentage?: number;
  /** Another row below the bar, which also stays visible while the page scrolls. */
  children?: ReactNode;
};

/** Title, progress and help of a paged questionnaire. */
export function QuestionnaireTopNav(props: Props) {
  const { title, form, percentage, showOfflineBanner, hasGlobalHeader = true, children } = props;
  const isWide = useMediaQuery(besideMenu);
  return (
    <Sticky ref={props.ref} style={{ top: hasGlobalHeader ? belowHeader : 0 }}>
      <div aria-live="polite">{showOfflineBanner && <OfflineBanner />}</div>
      <Bar component="div" position="static" maxWidth="lg" elevation={2}>
        <Title>{title || wordJoiner}</Title>
        {isWide && (
          <PercentComplete
            form={form}
            percentage={percentage}
            message={topNavMessages.percentComplete}
          />
        )}
        <HelpMenu />
      </Bar>
      {children}
    </Sticky>
  );
}
