/*
 * Turns a waiting present or a history entry into one kind of row, and draws it. Both public
 * constructors pass their shared data to the private one and then add what differs: the time
 * limit, or the mark that the present was received. The view uses that mark to show either the
 * button or the received sign.
 */
using System.Globalization;

namespace VEM.Items;

/// <summary>A present that can be received, or one from the history.</summary>
public sealed class PopupPresentBoxSubListItemModel : PlainListItemModel
{
    public PopupPresentBoxSubListItemModel(PresentBoxReciveItemEntity present)
        : this(present, present.present_box_id, present.present_date) => ReciveLimit = present.receive_limit_text;

    /// <summary>
    /// A history entry gets the id 0, as it has no present left to request.
    /// </summary>
    public PopupPresentBoxSubListItemModel(PresentBoxHistoryItemEntity present)
        : this(present, 0, present.receive_date) => IsReceived = true;

    PopupPresentBoxSubListItemModel(PresentBoxItemEntity present, int presentBoxId, string date)
        : base(presentBoxId)
    {
        Reward = RewardDetail.Of(present);
        ItemType = (PresentBoxKindFilterType)present.present_type;
        Detail = present.detail;
        // A date that cannot be parsed becomes null instead of throwing, and the row then hides
        // its date label.
        Schedule = DateTime.TryParse(date, CultureInfo.InvariantCulture, out DateTime parsed) ? parsed : null;
    }

    /// <summary>
    /// The id given to the base class doubles as the key for receiving this one present.
    /// </summary>
    public int PresentBoxId => GetIdValue();
    public RewardDetail Reward { get; }
    public PresentBoxKindFilterType ItemType { get; }
    public bool IsReceived { get; }

    /// <summary>The reason why the present was sent.</summary>
    public string Detail { get; }

    /// <summary>How long the present can still be received; "" if there is no limit.</summary>
    public string ReciveLimit { get; } = "";

    /// <summary>When the present was sent or, in the history, when it was received.</summary>
    public DateTime? Schedule { get; }
}

[FromTemplate]
public sealed class PopupPresentBoxSubListItemView : ButtonRowView<PopupPresentBoxSubListItemModel>
{
    VEMTextLabel itemName = null!;
    VEMTextLabel detail = null!;
    VEMTextLabel schedule = null!;
    SceneObject limitRoot = null!;
    VEMTextLabel LimitText = null!;
    SceneObject receivedMark = null!;

    protected override void Draw(PopupPresentBoxSubListItemModel present)
    {
        itemName.SetText($"{present.Reward.Name}×{present.Reward.Count}");
        detail.SetText(present.Detail);
        schedule.SetTextOrHide(present.Schedule?.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture));
        // An empty limit text hides the whole block, not just the label.
        limitRoot.SetActive(present.ReciveLimit.Length > 0);
        LimitText.SetText(present.ReciveLimit);
        button.Object.SetActive(!present.IsReceived);
        receivedMark.SetActive(present.IsReceived);
        // The name already carries the amount, as in "name×3", so the icon gets a count of 0. The
        // update is not awaited, so Draw can return before the picture is there.
        iconView.UpdateReward(present.Reward with { Count = 0 }, present.PresentBoxId).Forget();
    }
}
