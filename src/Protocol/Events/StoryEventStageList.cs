/*
 * Holds the answers of two list calls, one for a story event's stages by difficulty and one for
 * its boss stages. The Endpoint attribute sits on the answer type and ties it to an ApiName, so an
 * answer type needs the entry that matches its content.
 */
namespace VEM.Network.Domain;

[Endpoint(ApiName.StoryEventNomalList)]
public class StoryEventNomalStageListRepository : IResult
{
    public StoryEventNomalStageListEntity result = new();
}

public class StoryEventNomalStageListEntity
{
    /// <summary>
    /// Each entry carries its own class_type, so a reader can tell the difficulties apart without
    /// relying on their position.
    /// </summary>
    public StoryEventStageEntity[] contents_list = [];
}

/// <summary>The stages of one difficulty: 1 normal, 2 hard.</summary>
public class StoryEventStageEntity
{
    public int class_type;
    public int is_unlock;
    public string unlock_condition = "";
    public StageListEntity[] stage_list = [];
}

[Endpoint(ApiName.StoryEventBossList)]
public class StoryEventBossStageListRepository : IResult
{
    public StoryEventBossStageListEntity result = new();
}

public class StoryEventBossStageListEntity
{
    public EventBossStageListEntity[] stage_list = [];
    /// <summary>
    /// Stands beside the stages and belongs to the list as a whole; a stage's own cost is in its
    /// cost_item_data.
    /// </summary>
    public CostItemDataEntity cost_item_data = new();
}

public class EventBossStageListEntity
{
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public EventCostItemDataEntity cost_item_data = new();

    /// <summary>A raid boss, shown with its HP.</summary>
    public int is_special;
    public int is_challenge;
    public int effective_count;
    public int daily_limit_count;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;

    /// <summary>Shown at a tap on the locked stage.</summary>
    public string popup_text = "";
    /// <summary>
    /// An int, so it ends at 2,147,483,647, while the HP of a world raid boss are a long.
    /// </summary>
    public int hp;
    public int max_hp;
}
