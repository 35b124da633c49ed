namespace VEM.Network.Domain;

/// <summary>The answer of endpoints that say nothing beyond the envelope.</summary>
[Endpoint(ApiName.ReadAdv)]
[Endpoint(ApiName.MainChapterList)]
[Endpoint(ApiName.TeamLoad)]
[Endpoint(ApiName.TitleTermAgree)]
public class EmptyRepository : IResult;
