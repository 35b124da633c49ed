namespace VEM.Quest;

/// <summary>A row of a list of quests: a stage, or something that holds a further list, such as a chapter.</summary>
public class QuestSubListItemModel : PlainListItemModel
{
    const string NumberFirst = "<size=30>{1}</size> <voffset=-0.003em><size=20><i>{0}</i></size></voffset>";
    const string UnitFirst = "<voffset=-0.003em><size=20><i>{0}</i></size></voffset> <size=30>{1}</size>";

    public QuestSubListItemModel(int id)
        : base(id) { }

    public QuestSubListItemModel(StageListEntity stage, int questNo)
        : this(stage.stage_id)
    {
        (QuestNo, ItemNo, ItemDetail, Condition) = (questNo, stage.stage_no, stage.stage_name, stage.highest_rank);
        (IsLocked, UnlockConditionText) = (stage.is_unlock != 1, stage.unlock_condition);
        (NeedValue, IsChallengeQuest) = (stage.cost_stamina, stage.is_challenge > 0);
        EnemyPicture = stage.enemy_illust_id;
        CostItem = stage.cost_item_data is { item_id: > 0 } item ? item : null;
    }

    /// <summary>The number in the row's header, and that of its chapter or quest.</summary>
    public int ItemNo { get; init; }
    public int QuestNo { get; init; }
    public string ItemDetail { get; init; } = "";

    /// <summary>A chapter's clear status, a stage's best rank.</summary>
    public int Condition { get; init; }
    public bool IsLocked { get; init; }
    public string UnlockConditionText { get; init; } = "";

    /// <summary>The level below; a stage has none.</summary>
    public QuestSubListModel? StageList { get; init; }

    /// <summary>A stage's price in stamina.</summary>
    public int NeedValue { get; }
    public bool IsChallengeQuest { get; }

    /// <summary>Of the enemy that stands for all of a stage's; 0 for none.</summary>
    public int EnemyPicture { get; }

    /// <summary>What a challenge stage can be paid with instead.</summary>
    public UnlockCostItemEntity? CostItem { get; }

    /// <summary>Whether it is a stage that is open and has never been cleared.</summary>
    public bool IsNext => StageList is null && !IsLocked && !IsChallengeQuest && Condition == 0;

    public string GetHeaderText() =>
        StageList is null
            ? string.Format(UnitFirst, TextManager.GetText(TextType.STAGE), ItemNo)
            : string.Format(NumberFirst, TextManager.GetText(TextType.CHAPTER), ItemNo);
}
