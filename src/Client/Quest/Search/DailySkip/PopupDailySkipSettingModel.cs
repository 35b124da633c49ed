namespace VEM.Quest;

/// <summary>
/// The settings of the daily skip. It runs one stage in each quest that has a cleared stage, but of the attributes' quests only in the
/// chosen one.
/// </summary>
public sealed class PopupDailySkipSettingModel : PopupModel
{
    /// <summary>The answer with which the popup closes if the player wants to choose sisters.</summary>
    public const int SistersButton = 3;

    /// <param name="carried">The stages that were chosen when the popup was open last.</param>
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

    /// <summary>Whether an attribute is chosen, or none could be run anyway.</summary>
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
