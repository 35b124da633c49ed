namespace VEM.Events;

/// <summary>The theme of an event, and the characters that match it.</summary>
public sealed class PopupEventThemeCharaListModel(ThemeEventDataModel data) : ReadingPopupModel
{
    public IReadOnlyList<ThemeData> ThemeDataList => data.ThemeDataList;
    public ListModel SubListModel { get; } = ListModel.OfClickable(data.ThemeUnitDataList.Select(Row));

    static PopupEventEffectCharaSubListItemModel Row(ThemeUnitEntity unit, int place) =>
        new(place, UnitType.Chara, unit.unit_id, unit.unit_name, unit.character_name)
        {
            IsHave = unit.is_possession.IsSet(),
            EffectText = string.Join("・", (unit.effect_list ?? []).Select(effect => effect.effect_rate_text)),
        };
}

[FromTemplate]
public sealed class PopupEventThemeCharaListView : PopupViewBase
{
    ThemeTagRowView themeTag = null!;
    ListView effectCharaList = null!;

    public override Task UpdateView(IModel model)
    {
        var theme = (PopupEventThemeCharaListModel)model;
        effectCharaList.Show(theme.SubListModel, fromTop: true);
        return Task.WhenAll(themeTag.Show(theme.ThemeDataList), base.UpdateView(model));
    }
}

public sealed class PopupEventThemeCharaListPresenter()
    : PopupPresenterBase<PopupEventThemeCharaListModel, PopupEventThemeCharaListView>(
        "Assets/Prefabs/Popup/Quest/Theme/PopupEventThemeCharaListView.prefab"
    );
