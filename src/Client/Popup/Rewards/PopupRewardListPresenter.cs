namespace VEM.Popup;

/// <summary>Shows what the player has received.</summary>
public class PopupRewardListPresenter(string layout) : PopupPresenterBase<PopupRewardListModel, PopupRewardListView>(layout)
{
    public PopupRewardListPresenter()
        : this("Assets/Prefabs/Popup/Common/Reward/PopupRewardListView.prefab") { }
}
