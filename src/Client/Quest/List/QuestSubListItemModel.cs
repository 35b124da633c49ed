namespace VEM.Quest;

/// <summary>A row in a list of quests: a stage, or something that contains another list, such as a chapter.</summary>
public class QuestSubListItemModel : PlainListItemModel
{
    const string NumberFirst = "<size=30>{1}</size> <voffset=-0.003em><size=20><i>{0}</i></size></voffset>";
    const string UnitFirst = "<voffset=-0.003em><size=20><i>{0}</i></size></voffset> <size=30>{1}</size>";

    public QuestSubListItemModel(int id)
        : base(id) { }

    public QuestSubListItemModel(StageListEntity stage, int questNo)
        : this(stage.stage_id)
    {
        QuestNo = questNo;
        ItemNo = stage.stage_no;
        ItemDetail = stage.stage_name;
        Condition = stage.highest_rank;
        (IsLocked, UnlockConditionText) = (stage.is_unlock != 1, stage.unlock_condition);
        (NeedValue, IsChallengeQuest) = (stage.cost_stamina, stage.is_challenge.IsSet());
        EnemyPicture = stage.enemy_illust_id;
        CostItem = stage.cost_item_data is { item_id: > 0 } item ? item : null;
    }

    /// <summary>The number in the row's header. <see cref="QuestNo"/> is the number of the chapter or quest.</summary>
    public int ItemNo { get; init; }
    public int QuestNo { get; init; }
    public string ItemDetail { get; init; } = "";

    /// <summary>The clear status of a chapter, or the best rank of a stage.</summary>
    public int Condition { get; init; }
    public bool IsLocked { get; init; }
    public string UnlockConditionText { get; init; } = "";

    /// <summary>The list that this row contains; null for a stage.</summary>
    public QuestSubListModel? StageList { get; init; }

    /// <summary>The stamina that a stage costs.</summary>
    public int NeedValue { get; }
    public bool IsChallengeQuest { get; }

    /// <summary>The picture id of the enemy that represents the stage; 0 for none.</summary>
    public int EnemyPicture { get; }

    /// <summary>The item that a challenge stage can cost instead of stamina; null for none.</summary>
    public UnlockCostItemEntity? CostItem { get; }

    /// <summary>Whether the row is an unlocked stage that has never been cleared. Challenge stages don't count.</summary>
    public bool IsNext => StageList is null && !IsLocked && !IsChallengeQuest && Condition == 0;

    public string GetHeaderText() =>
        StageList is null
            ? string.Format(UnitFirst, TextManager.GetText(TextType.STAGE), ItemNo)
            : string.Format(NumberFirst, TextManager.GetText(TextType.CHAPTER), ItemNo);
}
