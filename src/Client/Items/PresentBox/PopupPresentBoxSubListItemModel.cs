using System.Globalization;

namespace VEM.Items;

/// <summary>A present that waits, or one that was received.</summary>
public sealed class PopupPresentBoxSubListItemModel : PlainListItemModel
{
    public PopupPresentBoxSubListItemModel(PresentBoxReciveItemEntity present)
        : this(present, present.present_box_id, present.present_date) => ReciveLimit = present.receive_limit_text;

    public PopupPresentBoxSubListItemModel(PresentBoxHistoryItemEntity present)
        : this(present, 0, present.receive_date) => IsReceived = true;

    PopupPresentBoxSubListItemModel(PresentBoxItemEntity present, int presentBoxId, string date)
        : base(presentBoxId)
    {
        (Reward, ItemType, Detail) = (RewardDetail.Of(present), (PresentBoxKindFilterType)present.present_type, present.detail);
        Schedule = DateTime.TryParse(date, CultureInfo.InvariantCulture, out DateTime parsed) ? parsed : null;
    }

    public int PresentBoxId => GetIdValue();
    public RewardDetail Reward { get; }
    public PresentBoxKindFilterType ItemType { get; }
    public bool IsReceived { get; }

    /// <summary>Why it was sent.</summary>
    public string Detail { get; }

    /// <summary>How long it still waits; "" for one that does not end.</summary>
    public string ReciveLimit { get; } = "";

    /// <summary>When it came, or when it was received.</summary>
    public DateTime? Schedule { get; }
}
