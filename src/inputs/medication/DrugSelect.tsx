import Autocomplete from '@mui/material/Autocomplete';
import Paper, { type PaperProps } from '@mui/material/Paper';
import { styled } from '@mui/material/styles';
import { createContext, type ReactNode, type Ref, use, useState } from 'react';
import { useIntl } from 'react-intl';
import { appCommonMessages } from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import { SearchField } from '../select/SearchField';
import { drugPickerMessages } from './medicationMessages';

export type DrugOption = {
  label: string;
  onChoose: () => void;
  /** Looks like a link and keeps the menu open: the option is an action, not an answer. */
  isLink?: boolean;
};

const NoticeContext = createContext<ReactNode>(null);

// The themes set their font on MUI's components with `!important`.
const MenuPaper = styled(Paper)({ '&&': { fontFamily: 'inherit !important' } });

const Notice = styled('div')({ '&:not(:empty)': { padding: '0.75rem 1rem 0' } });

const Link = styled('span')(({ theme }) => ({ color: theme['link-text-colour'] }));

function Menu({ children, ...paper }: PaperProps) {
  return (
    <MenuPaper {...paper} elevation={6}>
      <Notice role="status">{use(NoticeContext)}</Notice>
      {children}
    </MenuPaper>
  );
}

type Props = {
  labelId: string;
  errorsId?: string;
  text: string;
  options: readonly DrugOption[];
  /** Rendered above the options. */
  notice?: ReactNode;
  disabled?: boolean;
  openOnFocus?: boolean;
  inputRef?: Ref<HTMLInputElement>;
  /** Called with the typed text. Without it the user can only choose an option. */
  onType?: (text: string) => void;
  onClear: () => void;
  onOther: () => void;
};

/**
 * A searchable select that leaves its text and the filtering of its options to the caller. The last
 * option is "Add other".
 */
export function DrugSelect(props: Props) {
  const { text, onType } = props;
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const other = {
    label: `+ ${formatMessage(drugPickerMessages.add)}`,
    onChoose: props.onOther,
    isLink: true,
  };
  const options = [...props.options, other];
  return (
    <NoticeContext value={props.notice}>
      <Autocomplete<DrugOption, false, false, true>
        freeSolo
        disablePortal
        value={null}
        inputValue={text}
        onInputChange={(_event, typed, reason) => {
          if (reason === 'input') onType?.(typed);
          if (reason === 'clear') props.onClear();
        }}
        onChange={(_event, option) => {
          if (!option || typeof option === 'string') return;
          setIsOpen(Boolean(option.isLink));
          option.onChoose();
        }}
        open={isOpen}
        onOpen={() => setIsOpen(true)}
        onClose={(_event, reason) => reason !== 'selectOption' && setIsOpen(false)}
        openOnFocus={props.openOnFocus}
        // `onChange` decides whether a choice closes the menu. Without this prop, Autocomplete moves
        // the highlight to another option when it renders again after the options have changed.
        disableCloseOnSelect
        options={options}
        filterOptions={(all) => all}
        getOptionKey={(option) => options.indexOf(option as DrugOption)}
        renderOption={({ key, ...item }, { label, isLink }) => (
          <li key={key} {...item}>
            {isLink ? <Link>{label}</Link> : label}
          </li>
        )}
        renderInput={({ id, disabled, slotProps }) => (
          <SearchField
            {...slotProps.input}
            id={id}
            disabled={disabled}
            fullWidth
            inputRef={props.inputRef}
            slotProps={{ input: { ...slotProps.htmlInput, ...ariaOf(props), readOnly: !onType } }}
            onKeyDown={({ key }) =>
              !onType && ['Backspace', 'Delete'].includes(key) && props.onClear()
            }
          />
        )}
        disabled={props.disabled}
        clearText={formatMessage(appCommonMessages.clear)}
        slots={{ paper: Menu }}
        slotProps={{ listbox: { 'aria-labelledby': props.labelId } }}
      />
    </NoticeContext>
  );
}
