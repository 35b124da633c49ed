/*
 * Lists the bonus items of a draw by specialising the general reward list popup. The model
 * supplies the title, message and rows, while the presenter only adds a delay.
 */
namespace VEM.Gacha;

public sealed class PopupGachaReceiveExtraItemModel : PopupRewardListModel
{
    public PopupGachaReceiveExtraItemModel(IEnumerable<RewardDetail> items)
    {
        SetText("おまけ獲得", "ガチャのおまけを受け取りました。");
        SetRows(items);
    }
}

/// <summary>Lists the bonus items of a gacha draw.</summary>
public sealed class PopupGachaReceiveExtraItemPresenter : PopupRewardListPresenter
{
    static readonly TimeSpan glance = TimeSpan.FromSeconds(1);

    protected override Task Setup(PopupRewardListModel model, PopupRewardListView view)
    {
        // The popup stays open during this one-second wait, which the stop token can cancel.
        view.StayOpenDuring(stop => Clock.Delay(glance, stop));
        return base.Setup(model, view);
    }
}
