namespace VEM.Missions;

/// <summary>A trophy and what it takes. Only its icon answers.</summary>
public sealed class PopupTrophyListItemView : ListItemViewBase<PopupTrophyListItemModel>
{
    [FromTemplate]
    CommonIconView itemIcon = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    [FromTemplate]
    VEMTextLabel stageText = null!;

    [FromTemplate]
    SceneObject completeRoot = null!;

    public override Observable<CustomEventData> OnClick => itemIcon.OnClick;

    public override void Initialize(CustomeEventType[] events) => itemIcon.Initialize(events);

    protected override void Draw(PopupTrophyListItemModel model)
    {
        itemIcon.UpdateReward(model.Reward, model.GetIdValue()).Forget();
        itemName.SetText(model.Reward.Name);
        bodyText.SetText(model.Score);
        stageText.SetText(model.StageClass);
        completeRoot.SetActive(model.IsPossession);
    }
}
