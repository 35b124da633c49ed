namespace VEM.Events;

public sealed class PopupEnchantQuestRewardListView : PopupViewBase
{
    [FromTemplate]
    ListView rewardList = null!;

    [FromTemplate]
    TabView tabView = null!;

    /// <summary>Rows added to the player's when the list scrolls to it, so that the next steps are seen too.</summary>
    public int SetPositionOffset { get; set; }

    public Observable<CustomEventData> OnClickList => rewardList.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateList(PopupEnchantQuestRewardListModel model)
    {
        tabView.Show(model.TabModel);
        rewardList.Show(model.CurrentListModel, fromTop: true);
        rewardList.SetScrollPosition(model.MyStepIndex + SetPositionOffset, model.CurrentListModel.ListItems.Count, isHorizontal: false);
    }

    public override void Dispose()
    {
        base.Dispose();
        rewardList.Dispose();
        tabView.Dispose();
    }
}
