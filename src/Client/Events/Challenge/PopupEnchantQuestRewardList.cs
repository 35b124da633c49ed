namespace VEM.Events;

/// <summary>The rewards for damage on one or more stages, with a tab for each stage.</summary>
public sealed class PopupEnchantQuestRewardListModel(IReadOnlyList<EnchantRewardListItemModel> stages)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    readonly ListModel[] rewardList = [.. stages.Select(stage => stage.Rows())];

    public TabModel TabModel { get; } = TabModel.Of([.. stages.Select(stage => stage.StageName)], selected: 0);
    public ListModel CurrentListModel => rewardList[TabModel.GetSelectedTabValue()];
    public int MyStepIndex => stages[TabModel.GetSelectedTabValue()].MyStepIndex;
}

[FromTemplate]
public sealed class PopupEnchantQuestRewardListView : PopupViewBase
{
    ListView rewardList = null!;
    TabView tabView = null!;

    /// <summary>
    /// How many rows the list scrolls beyond the step that the player has reached, so that the steps around it are visible.
    /// </summary>
    public int SetPositionOffset { get; set; }

    public Observable<CustomEventData> OnClickList => rewardList.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateList(PopupEnchantQuestRewardListModel model)
    {
        tabView.Show(model.TabModel);
        rewardList.Show(model.CurrentListModel, fromTop: true);
        rewardList.SetScrollPosition(model.MyStepIndex + SetPositionOffset, model.CurrentListModel.ListItems.Count, isHorizontal: false);
    }
}

/// <summary>Shows the rewards for each step of total damage, and the step that the player has reached.</summary>
public sealed class PopupEnchantQuestRewardListPresenter()
    : PopupPresenterBase<PopupEnchantQuestRewardListModel, PopupEnchantQuestRewardListView>(
        "Assets/Prefabs/Popup/Quest/Challenge/PopupEnchantQuestRewardListView.prefab"
    )
{
    protected override Task Setup(PopupEnchantQuestRewardListModel model, PopupEnchantQuestRewardListView view)
    {
        On(view.OnClickTab, ShowTab, Se.Select);
        On(
            view.OnClickList,
            touch => OpenRewardDetail(PopupEnchantQuestRewardListItemModel.Touched(model.CurrentListModel, touch)),
            Se.Select
        );
        view.UpdateList(model);
        return view.UpdateView(model);

        void ShowTab(int tab)
        {
            model.TabModel.SetSelectedTabValue(tab);
            view.UpdateList(model);
        }
    }
}
