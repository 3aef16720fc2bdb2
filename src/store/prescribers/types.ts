export type PrescriptionDashboardData = { totalPrescriptionBadgeCount?: number };
