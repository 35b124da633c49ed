namespace VEM.Events;

/// <summary>What each step of total damage pays, and how far the player has come.</summary>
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
