/*
 * Collects the loading and error reports of the components below it and shows one `Loader` for all
 * of them. Reports arrive through the context, are stored in a map by name, and are reduced to one
 * loading flag and a list of errors. The children stay mounted beside the loader, because
 * unmounting them would clear their reports.
 */
import { type ComponentType, type ReactNode, useCallback, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { appCommonMessages } from '../messages/appCommonMessages';
import { LiveText } from './LiveText';
import { LoadingRegistryContext, type Status } from './loadingRegistry';
import { ManagedSection } from './ManagedSection';
import type { ReportedError } from './sectionError';

export type LoaderProps = {
  loading: boolean;
  /** The first of `errors`. */
  error?: ReportedError;
  /** All reported errors, oldest first. */
  errors?: readonly ReportedError[];
  snackBarConfig?: Record<string, unknown>;
};

type Props = {
  /** Component that covers the children while any of them reports loading or an error. */
  Loader?: ComponentType<LoaderProps>;
  snackBarConfig?: Record<string, unknown>;
  children?: ReactNode;
};

const noConfig = {};

export function LoadingStatusProvider(props: Props) {
  const { Loader = ManagedSection, snackBarConfig = noConfig, children } = props;
  const [status, replaceStatus] = useState<ReadonlyMap<string, Status>>(new Map());

  // Updates from the latest map, so several reports in one commit don't overwrite each other. The
  // stable callback matters too: `LoadingStatus` has it as an effect dependency and would
  // otherwise report again after each update.
  const setStatus = useCallback(({ name, loading, error }: Status & { name: string }) => {
    replaceStatus((latest) => new Map(latest).set(name, { loading, error }));
  }, []);
  const clearStatus = useCallback((name: string) => {
    replaceStatus((latest) => new Map([...latest].filter(([key]) => key !== name)));
  }, []);

  const reports = [...status.values()];
  const isLoading = reports.some(({ loading }) => loading);
  // Reports without an error are dropped, so `error` is undefined when none failed.
  const errors = reports.map((report) => report.error).filter(Boolean);
  const [error] = errors;

  return (
    <LoadingRegistryContext value={{ status, setStatus, clearStatus }}>
      <LiveText>
        {isLoading && <FormattedMessage {...appCommonMessages.loadingDotDotDot} />}
      </LiveText>
      {(isLoading || error) && (
        <Loader loading={isLoading} error={error} errors={errors} snackBarConfig={snackBarConfig} />
      )}
      {children}
    </LoadingRegistryContext>
  );
}
