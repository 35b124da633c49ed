namespace VEM.Network.Domain;

/// <summary>Requests a stage, for all kinds of quests.</summary>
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

public class QuestStageDetailRepository : IResult
{
    public QuestStageDetailResultEntity result = new();
}
