namespace VEM.Quest;

/// <summary>
/// The settings of the daily skip. It runs one stage of every quest in which the player has cleared a stage. Of the quests for single
/// attributes, it runs only the chosen one.
/// </summary>
public sealed class PopupDailySkipSettingModel : PopupModel
{
    /// <summary>The id of the button with which the player goes on to the choice of sisters. The popup closes with it.</summary>
    public const int SistersButton = 3;

    /// <param name="carried">The stages that were chosen when the popup was last open.</param>
    public PopupDailySkipSettingModel(QuestDailySkipDataEntity data, IReadOnlyList<DailySkipCheckListItemModel> carried)
        : base(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: false)
    {
        Data = data;
        Rows = [.. data.quest_list.Select(RowOf).OrderBy(row => row.IsAttribute)];

        DailySkipQuestListItemModel RowOf(DailySkipQuestDataEntity stage)
        {
            DailySkipCheckListItemModel? before = carried.FirstOrDefault(each => each.StageId == stage.stage_id);
            var row = new DailySkipQuestListItemModel(stage, before?.Count ?? stage.skip_count);
            row.IsSelect = before is not null || row is { IsCleared: true, IsAttribute: false };
            return row;
        }
    }

    public QuestDailySkipDataEntity Data { get; }
    public IReadOnlyList<DailySkipQuestListItemModel> Rows { get; }

    /// <summary>Whether an attribute is chosen, or there is none to choose because none has a stage that can be run.</summary>
    public bool IsSelectLimit => Attributes.Any(row => row.IsSelect) || !Attributes.Any(row => row.CanRun);
    public bool CanAccept => IsSelectLimit && Running.Any();

    public string BodyText =>
        !IsSelectLimit ? "<color=#FF6969>上限解放素材クエストの属性を選択していません</color>"
        : CanAccept ? "上記の内容でスキップを行います。"
        : "スキップできるステージがありません。";

    IEnumerable<DailySkipQuestListItemModel> Attributes => Rows.Where(row => row.IsAttribute);
    IEnumerable<DailySkipQuestListItemModel> Running => Rows.Where(row => row is { IsSelect: true, ChallengeCount: > 0 });

    public void UpdateSelectItem(DailySkipQuestListItemModel chosen)
    {
        foreach (DailySkipQuestListItemModel row in Attributes)
            row.IsSelect = row == chosen;
    }

    public DailySkipCheckListItemModel[] GetSkipDataList() =>
        [.. Running.Select(row => new DailySkipCheckListItemModel(row.Stage, row.ChallengeCount))];
}
