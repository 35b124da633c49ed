namespace VEM.Quest;

/// <summary>The choice of sisters who help with the daily skip.</summary>
public sealed class PopupDailySkipSisterSelectModel(DailySkipSisterListEntity[] sisters)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: false)
{
    public const int ApplyMaxCount = 2;

    public IReadOnlyList<PopupDailySkipSisterSelectListItemModel> Rows { get; } =
    [.. sisters.Select(sister => new PopupDailySkipSisterSelectListItemModel(sister))];

    public IReadOnlyList<DailySkipSisterListEntity> ApplySisterList => [.. Rows.Where(row => row.IsApply).Select(row => row.Sister)];

    /// <summary>
    /// The sister whose details the player wants to open, or whom the player wants to get at the exchange; null for none.
    /// </summary>
    public PopupDailySkipSisterSelectListItemModel? Visited { get; set; }

    /// <returns>False if the player has already chosen as many sisters as can help.</returns>
    public bool Toggle(PopupDailySkipSisterSelectListItemModel row)
    {
        if (!row.IsApply && ApplySisterList.Count >= ApplyMaxCount)
            return false;
        row.IsApply = !row.IsApply;
        return true;
    }
}

[FromTemplate]
public sealed class PopupDailySkipSisterSelectView : PopupViewBase
{
    ListView listView = null!;
    CommonIconView[] icons = [];
    VEMTextLabel applyCountText = null!;

    public Observable<CustomEventData> OnClickList => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var choice = (PopupDailySkipSisterSelectModel)model;
        listView.Initialize(ListModel.OfClickable(choice.Rows));
        UpdateApplied(choice);
        return base.UpdateView(model);
    }

    public void UpdateApplied(PopupDailySkipSisterSelectModel choice)
    {
        applyCountText.SetText($"{choice.ApplySisterList.Count}/{PopupDailySkipSisterSelectModel.ApplyMaxCount}");
        icons.ShowSisters(choice.ApplySisterList);
        listView.UpdateItemViews(forceRepaint: true, vNSave: false, vN: 1);
    }
}

/// <summary>
/// Lets the player choose sisters who help with the daily skip. A tap on a sister who can't help yet leads to her details or to the
/// exchange.
/// </summary>
public sealed class PopupDailySkipSisterSelectPresenter()
    : PopupPresenterBase<PopupDailySkipSisterSelectModel, PopupDailySkipSisterSelectView>(
        "Assets/Prefabs/Popup/Quest/DailySkip/PopupDailySkipSisterSelectView.prefab"
    )
{
    protected override async Task Setup(PopupDailySkipSisterSelectModel model, PopupDailySkipSisterSelectView view)
    {
        await view.UpdateView(model);
        On(view.OnClickList.WithoutDoubles(), touch => Press(model.Rows.First(row => row.GetIdValue() == touch.Id)), Se.Select);

        void Press(PopupDailySkipSisterSelectListItemModel row)
        {
            if (row.BtnType != DailySkipSisterSelectBtnType.Apply)
            {
                model.Visited = row;
                Answer(DialogButton.Close);
            }
            else if (model.Toggle(row))
            {
                view.UpdateApplied(model);
            }
            else
            {
                OpenSimplePopup($"適用できるシスターは{PopupDailySkipSisterSelectModel.ApplyMaxCount}人までです");
            }
        }
    }
}
