type Property<R> = {
  read: (resource: R) => unknown;
  write: (resource: R, value: never) => void;
};

type WrapperClass = new (...args: never[]) => { readonly resource: object };
type RawOf<C extends WrapperClass> = InstanceType<C>['resource'];

/**
 * Returns a base class for a wrapper, with a getter and a setter for each property. `elements`
 * lists properties that are fields of the resource with the same name. `properties` defines how
 * each other property is read and written, for example in an extension.
 *
 *   class Patient extends withProperties(DomainResource<RawPatient>, ['gender', 'birthDate'], {
 *     isOmv: extensionProperty(PATIENT_IS_OMV_EXT_URL, 'valueBoolean'),
 *   }) {}
 */
export function withProperties<
  C extends WrapperClass,
  E extends keyof RawOf<C>,
  P extends Record<string, Property<RawOf<C>>>,
>(base: C, elements: readonly E[], properties: P) {
  class WithProperties extends (base as WrapperClass) {}

  const define = (name: PropertyKey, { read, write }: Property<RawOf<C>>) =>
    Object.defineProperty(WithProperties.prototype, name, {
      configurable: true,
      get(this: InstanceType<C>) {
        return read(this.resource);
      },
      set(this: InstanceType<C>, value: never) {
        write(this.resource, value);
      },
    });

  for (const name of elements) {
    define(name, {
      read: (resource) => resource[name],
      write: (resource, value) => {
        resource[name] = value;
      },
    });
  }
  for (const [name, property] of Object.entries(properties)) define(name, property);

  return WithProperties as unknown as new (
    ...args: ConstructorParameters<C>
  ) => InstanceType<C> & { [N in E]: RawOf<C>[N] } & { [N in keyof P]: ReturnType<P[N]['read']> };
}
