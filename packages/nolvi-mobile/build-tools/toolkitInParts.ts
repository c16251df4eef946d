import type { Plugin } from "vite";

/** A component that needs only its own element, and the helper that makes it. */
const component =
  /^const (Ion\w+) = \/\*@__PURE__\*\/ (create(?:Routing|InlineOverlay)?Component)\([^]*?\);$/gm;
/** Others of the toolkit look for this one. */
const sharedComponents = ["IonTab"];

const importLine = /^import .*;$/gm;
const rest = "./index.js?rest";

const getParts = (code: string) =>
  Array.from(code.matchAll(component), ([declaration, name = "", helper = ""]) => ({
    declaration,
    name,
    helper,
  })).filter(({ name }) => !sharedComponents.includes(name));
type Part = ReturnType<typeof getParts>[number];

const writeDoor = (parts: Part[]) =>
  [
    `export * from "${rest}";`,
    ...parts.map(({ name }) => `export { ${name} } from "./index.js?${name}";`),
  ].join("\n");

const writePart = (code: string, { declaration, name, helper }: Part) =>
  [
    ...(code.match(importLine) ?? []),
    helper !== "createComponent" && `import { ${helper} } from "${rest}";`,
    declaration,
    `export { ${name} };`,
  ]
    .filter(Boolean)
    .join("\n");

/** What is left, written so that the build sees which of it nobody uses. */
const writeRest = (code: string, parts: Part[]) => {
  const names = new Set(parts.map(({ name }) => name));
  const helpers = new Set(parts.map(({ helper }) => helper));
  helpers.delete("createComponent");
  return parts
    .reduce((text, { declaration }) => text.replace(declaration, ""), code)
    .replace(/^export \{([^}]*)\};$/m, (_line, list: string) => {
      const left = list.split(",").filter((name) => !names.has(name.trim()));
      return `export { ${[...left, ...helpers].join(",")} };`;
    })
    .replace(
      / = (?=(React\.(memo|createContext)|createForwardRef|createReactComponent)\()/g,
      " = /*@__PURE__*/ ",
    )
    .replace(/ extends React\.(\w+)/g, " extends React_$1")
    .concat(
      '\nimport { Component as React_Component, PureComponent as React_PureComponent } from "react";',
    );
};

/**
 * The toolkit has all its components in one file, and the first load would bring those of every page.
 * Here each becomes a file of its own, and comes with the page that uses it.
 */
export const toolkitInParts = (): Plugin => ({
  name: "toolkit-in-parts",
  apply: "build",
  transform: {
    filter: { id: /@ionic\/react\/dist\/index\.js/ },
    handler: (code, id) => {
      const parts = getParts(code);
      const query = id.split("?")[1];
      if (!query) return writeDoor(parts);
      const part = parts.find(({ name }) => name === query);
      return part ? writePart(code, part) : writeRest(code, parts);
    },
  },
});
