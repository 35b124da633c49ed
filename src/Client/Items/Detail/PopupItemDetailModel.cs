namespace VEM.Items;

/// <summary>A thing that the player wants to know more about.</summary>
/// <param name="autoHide">Off for an opener that acts on <see cref="UseButton"/> while the popup is still there.</param>
public sealed class PopupItemDetailModel(ProductModel.DetailModel detailModel, bool autoHide = true)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide)
{
    /// <summary>The answer of a player who wants to use the item.</summary>
    public const int UseButton = DialogButton.Yes;

    public ProductModel.DetailModel DetailModel => detailModel;

    /// <summary>Whether a pack may be opened from here.</summary>
    public bool IsUseGroupItem { get; init; }

    /// <summary>The gacha that a ticket leads to; 0 for none.</summary>
    public int GachaId { get; init; }

    /// <summary>Whether it can be drunk or eaten from here.</summary>
    public bool RefillsStamina { get; init; }

    /// <summary>Whether the player holds enough of a pack for one use.</summary>
    public bool IsCost { get; init; }

    /// <summary>What a pack holds; none until somebody has asked the server.</summary>
    public GroupItemDetailEntity? ItemDetailEntity { get; set; }

    public bool OffersUse => (detailModel.Reward.IsGroupItem && IsUseGroupItem) || GachaId > 0 || RefillsStamina;
    public bool CanUse => IsCost || ItemDetailEntity is not { distribution_type: > 0 };
}
