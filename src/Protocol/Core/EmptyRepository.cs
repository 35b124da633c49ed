namespace VEM.Network.Domain;

/// <summary>The answer of endpoints that return only the envelope.</summary>
[Endpoint(ApiName.ReadAdv)]
[Endpoint(ApiName.MainChapterList)]
[Endpoint(ApiName.TeamLoad)]
[Endpoint(ApiName.TitleTermAgree)]
[Endpoint(ApiName.FinisRecovery)]
[Endpoint(ApiName.DailySkipSisterSave)]
[Endpoint(ApiName.EnchantQuestRecoverChallengeCount)]
[Endpoint(ApiName.StampedeEventSharedRewardList)]
[Endpoint(ApiName.StampedeEventSharedRewardReceive)]
[Endpoint(ApiName.StampedeEventSharing)]
[Endpoint(ApiName.AppealMoviePlay)]
public class EmptyRepository : IResult;
