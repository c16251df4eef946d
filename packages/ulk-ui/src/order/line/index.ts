export { OrderLine } from "./OrderLine.tsx";
