namespace VEM.Network.Domain;

/// <summary>Saves how far the tutorial has come.</summary>
[Endpoint(ApiName.TutorialUpdate)]
public class TutorialUpdateRequest : IRequest<TutorialUpdateRepository>
{
    public int tutorial_id;
}

[Endpoint(ApiName.TutorialUpdate)]
public class TutorialUpdateRepository : IResult
{
    public TutorialUpdateEntity result = new();
}

public class TutorialUpdateEntity
{
    public int tutorial_id;
}
