namespace VEM.Network.Domain;

/// <summary>Saves the progress in the tutorial.</summary>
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
