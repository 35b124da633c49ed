namespace VEM.Quest;

/// <summary>Which sisters help the all-skip.</summary>
public sealed class PopupDailySkipSisterSelectModel(DailySkipSisterListEntity[] sisters)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: false)
{
    public const int ApplyMaxCount = 2;

    public IReadOnlyList<PopupDailySkipSisterSelectListItemModel> Rows { get; } =
    [.. sisters.Select(sister => new PopupDailySkipSisterSelectListItemModel(sister))];

    public IReadOnlyList<DailySkipSisterListEntity> ApplySisterList => [.. Rows.Where(row => row.IsApply).Select(row => row.Sister)];

    /// <summary>She for whose detail or exchange the player has closed the popup.</summary>
    public PopupDailySkipSisterSelectListItemModel? Visited { get; set; }

    /// <returns>False for one more than may be applied.</returns>
    public bool Toggle(PopupDailySkipSisterSelectListItemModel row)
    {
        if (!row.IsApply && ApplySisterList.Count >= ApplyMaxCount)
            return false;
        row.IsApply = !row.IsApply;
        return true;
    }
}
