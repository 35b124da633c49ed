namespace VEM.Network.Domain;

/// <summary>
/// The period of an event, a banner or an announcement. Each end is a date and time. If it isn't a valid date, the period is open at that
/// end.
/// </summary>
public class EventScheduleEntity : PeriodEntity;
