namespace VEM.Gacha;

/// <param name="canPlayAnimation">The newest stamp comes down before the player's eyes.</param>
public sealed class PopupGachaStampCardModel(GachaStampCardDataModel card, bool canPlayAnimation)
    : PopupModel(PopupLayer.First, [new(-1, Se.Cancel)], autoHide: true)
{
    public GachaStampCardDataModel Card => card;

    /// <summary>The place of the stamp that comes down; none where none does.</summary>
    public int? Newest =>
        canPlayAnimation && card.StampCount >= 1 && card.StampCount <= card.StampRewardList.Length ? card.StampCount - 1 : null;

    /// <summary>The popup has closed because the player wants to see her.</summary>
    public int? ChosenUnitId { get; set; }
}
