/*
 * Carries the data of a story event's top screen, with normal, hard and boss stages, tickets and
 * items gathered in one answer. The object and list fields start as empty instances, so code that
 * reads a field the answer left out finds an empty value instead of null.
 */
namespace VEM.Network.Domain;

/// <summary>
/// Implements IRequest twice, so the answer type can't be inferred from the request alone; a
/// generic call has to name the mission list or the top data.
/// </summary>
public class StoryEventRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>, IRequest<StoryEventTopRepository>;

public class StoryEventTopRepository : IResult
{
    public StoryEventTopEntity result = new();
}

public class StoryEventTopEntity : ShopEventTopEntity
{
    public int event_id;
    public int battle_batch;
    public int boss_battle_batch;
    public CostItemDataEntity[] event_item_data_list = [];
    public CostItemDataEntity boss_ticket_data = new();
    public UnlockEventBannerEntity[] unlock_adv_group_list = [];
    public EventTopUnitEntity event_top_unit = new();

    /// <summary>First the normal stages, then the hard ones.</summary>
    public StoryEventStageEntity[] normal_stage_list = [];
    /// <summary>
    /// Has the same type as the result of StoryEventBossStageListRepository, so one piece of code
    /// can show either.
    /// </summary>
    public StoryEventBossStageListEntity boss_stage_data = new();
    public DmyStageDataEntity stage_data = new();
}

/// <summary>The normal or the hard stages.</summary>
public class StoryEventStageEntity
{
    /// <summary>1 normal, 2 hard.</summary>
    public int class_type;
    /// <summary>
    /// Applies to the whole difficulty, together with unlock_condition.
    /// </summary>
    public int is_unlock;
    public string unlock_condition = "";
    public StageListEntity[] stage_list = [];
}

/// <summary>The banner of another event whose story was unlocked.</summary>
public class UnlockEventBannerEntity
{
    public int banner_id;
    public int quest_id;
}

public class DmyStageDataEntity
{
    public StageListEntity[] stage_list = [];
}

public class StoryEventNomalStageListRepository : IResult
{
    public StoryEventNomalStageListEntity result = new();
}

public class StoryEventNomalStageListEntity
{
    public StoryEventStageEntity[] contents_list = [];
}
