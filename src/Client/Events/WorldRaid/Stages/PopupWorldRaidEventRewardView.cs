namespace VEM.Events;

[FromTemplate]
public sealed class PopupWorldRaidEventRewardView : PopupViewBase
{
    const float RowHeight = 148;

    ListView listView = null!;
    VEMTextLabel bodyText = null!;
    SceneObject sparkles = null!;

    public Observable<CustomEventData> OnClickItemIcon => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var rewards = (PopupWorldRaidEventRewardListModel)model;
        bodyText.SetText(rewards.IsGiven ? "ボスの討伐報酬を受け取りました！" : "ボスが討伐されると、全員が受け取れます");
        sparkles.SetActive(rewards.IsGiven);
        if (rewards.SubListModel.ListItems.Count <= listView.Column)
            window.Place.Size -= new Vector2(0, RowHeight);
        listView.Initialize(rewards.SubListModel);
        return base.UpdateView(model);
    }
}
