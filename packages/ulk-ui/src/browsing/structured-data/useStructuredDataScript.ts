import { useEffect } from "react";

/** Describes the page to search engines while the component is shown, in the terms of schema.org. */
export const useStructuredDataScript = (data: object | undefined) => {
  const json = data && JSON.stringify({ "@context": "https://schema.org", ...data });
  useEffect(() => {
    if (!json) return undefined;
    const script = document.createElement("script");
    script.type = "application/ld+json";
    script.textContent = json;
    document.head.append(script);
    return () => script.remove();
  }, [json]);
};
