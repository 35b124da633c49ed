namespace VEM.Network.Domain;

[Endpoint(ApiName.ThemeEventStageDetail)]
public class ThemeEventStageDetailRepository : IResult
{
    public ThemeEventStageDetailEntity result = new();
}

public class ThemeEventStageDetailEntity : EventStageDetailEntity;
