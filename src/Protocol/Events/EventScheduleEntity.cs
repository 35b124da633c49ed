namespace VEM.Network.Domain;

/// <summary>
/// The period of an event, a banner or an announcement. Each end is a date and time on its own: one that is no date
/// stays open.
/// </summary>
public class EventScheduleEntity : PeriodEntity;
