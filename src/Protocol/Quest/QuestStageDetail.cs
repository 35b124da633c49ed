namespace VEM.Network.Domain;

/// <summary>Requests a stage, for all kinds of quests.</summary>
[Endpoint(ApiName.MainStageDetail)]
[Endpoint(ApiName.SearchQuestStageDetail)]
[Endpoint(ApiName.PracticeQuestStageDetail)]
[Endpoint(ApiName.FinisStageDetail)]
[Endpoint(ApiName.ExtraFinisStageDetail)]
[Endpoint(ApiName.TutorialStageDetail)]
[Endpoint(ApiName.SubdueEventStageDetail)]
[Endpoint(ApiName.StoryEventStageDetail)]
[Endpoint(ApiName.StampedeEventStageDetail)]
[Endpoint(ApiName.CampStageDetail)]
[Endpoint(ApiName.BossRushEventStageDetail)]
[Endpoint(ApiName.EnchantQuestStageDetail)]
[Endpoint(ApiName.ThemeEventStageDetail)]
public class QuestStageDetailRequestEntity
    : IRequest<BossRushQuestStageDetailRepository>,
        IRequest<EnchantQuestStageDetailRepository>,
        IRequest<QuestCampStageDetailRepostiry>,
        IRequest<QuestStageDetailRepository>,
        IRequest<SubdueEventStageDetailRepository>,
        IRequest<ThemeEventStageDetailRepository>
{
    public int quest_id;
    public long stage_id;
}

[Endpoint(ApiName.MainStageDetail)]
[Endpoint(ApiName.SearchQuestStageDetail)]
[Endpoint(ApiName.PracticeQuestStageDetail)]
[Endpoint(ApiName.FinisStageDetail)]
[Endpoint(ApiName.ExtraFinisStageDetail)]
[Endpoint(ApiName.TutorialStageDetail)]
[Endpoint(ApiName.StoryEventStageDetail)]
[Endpoint(ApiName.StampedeEventStageDetail)]
public class QuestStageDetailRepository : IResult
{
    public QuestStageDetailResultEntity result = new();
}
