export { AnimatePresence, motion, MotionGlobalConfig } from "motion/react-sync";
