using System.Globalization;

namespace VEM.Items;

public sealed class PopupPresentBoxSubListItemView : ButtonRowView<PopupPresentBoxSubListItemModel>
{
    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    VEMTextLabel detail = null!;

    [FromTemplate]
    VEMTextLabel schedule = null!;

    [FromTemplate]
    SceneObject limitRoot = null!;

    [FromTemplate]
    VEMTextLabel LimitText = null!;

    [FromTemplate]
    SceneObject receivedMark = null!;

    protected override void Draw(PopupPresentBoxSubListItemModel present)
    {
        itemName.SetText($"{present.Reward.Name}×{present.Reward.Count}");
        detail.SetText(present.Detail);
        schedule.SetTextOrHide(present.Schedule?.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture));
        limitRoot.SetActive(present.ReciveLimit.Length > 0);
        LimitText.SetText(present.ReciveLimit);
        button.Object.SetActive(!present.IsReceived);
        receivedMark.SetActive(present.IsReceived);
        iconView.UpdateReward(present.Reward with { Count = 0 }, present.PresentBoxId).Forget();
    }
}
