namespace VEM.Events;

/// <summary>The characters and sisters with a bonus in an event. Sisters have a tab of their own, if there are any.</summary>
/// <param name="eventType">Determines the sentence above the list.</param>
public sealed class PopupEventEffectCharaListModel(
    IReadOnlyList<QuestEventEffectUnitData> characters,
    IReadOnlyList<QuestEventEffectUnitData> sisters,
    QuestEventType eventType = QuestEventType.None
) : ReadingPopupModel(Se.Cancel)
{
    public TabModel TabModel { get; } = TabModel.Of(sisters.Count > 0 ? ["Orvane", "シスター"] : ["Orvane"], selected: 0);

    UnitType Shown => (UnitType)TabModel.GetSelectedTabValue();

    public ListModel Rows => PopupEventEffectCharaSubListItemModel.ListOf(Shown == UnitType.Sister ? sisters : characters, Shown);

    /// <summary>An exception that is added to the explanation in <see cref="Attention"/>, such as "except for bosses".</summary>
    public string Exception { get; init; } = "";

    /// <summary>The sentence that explains how the bonus works.</summary>
    public string Attention => Rule + Exception;

    string Rule =>
        eventType switch
        {
            QuestEventType.StoryEvent => "特効キャラを編成しステージをクリアまたはスキップすることで特効効果が発揮されます",
            QuestEventType.WorldRaidEvent when Shown == UnitType.Chara => "",
            QuestEventType.SubdueEvent or QuestEventType.WorldRaidEvent or QuestEventType.SoloRaidEvent =>
                "特効キャラを編成しステージをクリアすることで特効効果が発揮されます",
            QuestEventType.BoxGachaEvent => "特効キャラを編成し任務のステージをクリアまたはスキップすることで特効効果が発揮されます",
            _ => "",
        };
}

[FromTemplate]
public sealed class PopupEventEffectCharaListView : PopupViewBase
{
    ListView effectCharaList = null!;
    VEMTextLabel attention = null!;
    TabView tabView = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateList(PopupEventEffectCharaListModel model)
    {
        tabView.Show(model.TabModel);
        attention.SetText(model.Attention);
        effectCharaList.Show(model.Rows, fromTop: false);
    }
}

public sealed class PopupEventEffectCharaListPresenter()
    : PopupPresenterBase<PopupEventEffectCharaListModel, PopupEventEffectCharaListView>(
        "Assets/Prefabs/Popup/Quest/Event/PopupEventEffectCharaListView.prefab"
    )
{
    protected override Task Setup(PopupEventEffectCharaListModel model, PopupEventEffectCharaListView view)
    {
        On(view.OnClickTab, model.TabModel.SetSelectedTabValue, Se.Select);
        Bind(model.TabModel.SelectedTab, _ => view.UpdateList(model));
        return view.UpdateView(model);
    }
}
