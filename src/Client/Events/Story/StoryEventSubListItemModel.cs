namespace VEM.Events;

public sealed class StoryEventSubListItemModel : PlainListItemModel
{
    /// <param name="number">The number of the stage within its tab.</param>
    public StoryEventSubListItemModel(int index, int number, StageListEntity stage)
        : base(index)
    {
        StageId = stage.stage_id;
        Heading = $"ステージ {number}";
        StageTitle = stage.stage_name;
        Rate = stage.highest_rank;
        IsUnlock = stage.is_unlock.IsSet();
        UnlockCondition = stage.unlock_condition;
        PopupText = stage.popup_text;
        (IsClear, CostCount) = (stage.is_clear.IsSet(), stage.cost_stamina);
    }

    public StoryEventSubListItemModel(int index, int number, EventBossStageListEntity boss)
        : base(index)
    {
        IsSpecial = boss.is_special.IsSet();
        Hp = boss.hp;
        MaxHp = boss.max_hp;
        StageId = boss.stage_id;
        Heading = IsSpecial ? "SPECIAL" : $"ボス {number}";
        StageTitle = boss.stage_name;
        Rate = boss.highest_rank;
        IsUnlock = boss.is_unlock.IsSet();
        UnlockCondition = boss.unlock_condition;
        PopupText = boss.popup_text;
        (IsClear, CostCount) = (boss.is_clear.IsSet(), boss.cost_item_data.cost_count);
        CostItemPath = EventItemData.PathOf(boss.cost_item_data.illust_id);
    }

    public int StageId { get; }
    public string Heading { get; }
    public string StageTitle { get; }
    public bool IsClear { get; }

    /// <summary>The best rank with which the stage was cleared.</summary>
    public int Rate { get; }
    public int CostCount { get; }

    /// <summary>The picture of the item that a battle costs; null if it costs stamina.</summary>
    public string? CostItemPath { get; }
    public bool IsUnlock { get; }
    public string UnlockCondition { get; }

    /// <summary>The message for a player who taps the stage while it is locked.</summary>
    public string PopupText { get; }

    /// <summary>Whether this is the special boss, who doesn't recover its HP between battles.</summary>
    public bool IsSpecial { get; }

    /// <summary>The HP that the special boss has left.</summary>
    public int Hp { get; }
    public int MaxHp { get; }
}
