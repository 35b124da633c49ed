namespace VEM.Popup;

public enum PopupDisplaySettingButtons
{
    CloseBtn = 0,
    Cansel = 1,
    OK = 2,
}

/// <summary>The panels of the popup. The values are the ids of their tabs.</summary>
public enum DisplaySettingTabUpdateType
{
    Sort = 0,
    Filter = 1,
}

/// <summary>The settings of a list while the player edits them.</summary>
public sealed class PopupDisplaySettingModel(DisplayChoices choices, ListSettings settings, PopupLayer layer)
    : PopupModel(layer, PopupButtons.CrossNoYes, autoHide: true)
{
    public DisplayChoices Choices => choices;
    public ListSettings Settings { get; private set; } = settings;
    public TabModel TabModel { get; } = TabModel.Of(["ソート", "フィルター"], (int)DisplaySettingTabUpdateType.Sort);

    public void SetSortType(int sortType) => Settings = Settings with { SortType = sortType };

    public void SetFilter(FilterFlags filter) => Settings = Settings with { Filter = filter };
}
