/*
 * Wraps a theme event's stage detail, whose members come from EventStageDetailEntity.
 */
namespace VEM.Network.Domain;

public class ThemeEventStageDetailRepository : IResult
{
    public ThemeEventStageDetailEntity result = new();
}

public class ThemeEventStageDetailEntity : EventStageDetailEntity;
