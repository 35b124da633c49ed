namespace VEM.Popup;

/// <summary>
/// The settings for sorting and filtering a list. One tab has a button for each sort order, the other one a row of toggles for each group
/// of filters.
/// </summary>
[FromTemplate]
public sealed class PopupDisplaySettingView : PopupViewBase
{
    readonly List<FilterGroupView> rows = [];
    IReadOnlyList<SortChoice> sorts = [];

    TabView tabView = null!;
    VEMRadioButtonGroup SortViews = null!;
    Grid sortGrid = null!;
    SceneObject FilterViews = null!;

    /// <summary>The parent of the rows.</summary>
    VerticalLayout rowRoot = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    ButtonWrapper resetButton = null!;

    bool hasReset;

    /// <summary>The window's height without its panels.</summary>
    public float FrameHeight { get; set; }

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>Raised when the player chooses a sort order, with its type.</summary>
    public Observable<int> OnClickSort => SortViews.OnSelectedChanged.Select(group => sorts[group.SelectedIndex].SortType);

    /// <summary>Raised when the player switches a toggle, with its row.</summary>
    public Observable<FilterGroupView> OnClickFilter => rows.Select(row => row.OnChange).Merge();
    public Observable<Unit> OnClickReset => resetButton.OnClick;

    /// <summary>Creates the contents of both panels, and makes the window just high enough for them.</summary>
    public void Offer(DisplayChoices choices, ListSettings settings)
    {
        (sorts, hasReset) = (choices.Sorts, choices.HasReset);
        SortViews.CreatObjects([.. sorts.Select(sort => new VEMRadioButtonData(sort.SortType, sort.Label))]);
        SortViews.SetNotSelected();
        if (sorts.ToList().FindIndex(sort => sort.SortType == settings.SortType) is >= 0 and var chosen)
            SortViews.UpdateSelected(chosen);
        foreach (FilterGroup group in choices.Groups)
        {
            rows.Add(rowTemplate.Instantiate<FilterGroupView>(rowRoot.Object));
            rows[^1].Offer(group);
        }
        UpdateFillterValue(settings.Filter);
        window.Place.Size = window.Place.Size with { Y = FrameHeight + Math.Max(SortHeight, FilterHeight) };
    }

    float SortHeight => MathF.Ceiling((float)sorts.Count / sortGrid.Columns) * (sortGrid.Cell!.Value.Y + sortGrid.Gap.Y);
    float FilterHeight => rows.Sum(row => row.Place.Size.Y + rowRoot.Spacing);

    public void UpdateFillterValue(FilterFlags filter)
    {
        foreach (FilterGroupView row in rows)
            row.Show(filter);
    }

    public void UpdateTab(TabModel tabModel)
    {
        tabView.Show(tabModel);
        bool isFilter = tabModel.GetSelectedTabValue() == (int)DisplaySettingTabUpdateType.Filter;
        SortViews.Object.SetActive(!isFilter);
        FilterViews.SetActive(isFilter);
        resetButton.Object.SetActive(isFilter && hasReset);
    }
}
