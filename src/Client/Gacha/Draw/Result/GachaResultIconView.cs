namespace VEM.Gacha;

/// <summary>
/// The card of one drawn character. It shows her name, or the pieces that the player has received for her. If she is new and there are also
/// pieces, both alternate.
/// </summary>
[FromTemplate]
public sealed class GachaResultIconView : Component
{
    const int MaxRarity = 5;

    CommonIconView charaIconView = null!;
    Image card = null!;
    SceneObject topEffect = null!;
    SceneObject NewIcon = null!;
    Label charaName = null!;
    SpriteView pieceIcon = null!;
    Label pieceCount = null!;
    CrossFade crossFade = null!;
    CustomEventView trigger = null!;

    /// <summary>Raised when the card is clicked. The event's id is the character's id.</summary>
    public Observable<CustomEventData> OnClick => trigger.OnClick;

    /// <summary>The picture of the card for each number of stars, starting with one star.</summary>
    public Sprite[] CardSprites { get; set; } = [];

    protected override void Awake() => trigger.Initialize(CustomeEventType.Click);

    /// <summary>Shows a drawn character. The task ends when the pictures are loaded.</summary>
    public Task UpdateIcon(GachaEmissionModel result)
    {
        bool hasPieces = result.PiecePath is not null;
        trigger.UpdateView(result.UnitId, (int)ItemType.Chara);
        card.Sprite = CardSprites[result.Stars - 1];
        topEffect.SetActive(result.IsTop);
        NewIcon.SetActive(result.IsNew);
        (charaName.Text, pieceCount.Text) = (result.CharaName, $"{result.ItemCount}");
        (crossFade.item1.Alpha, crossFade.item2.Alpha) = hasPieces ? (0, 1) : (1, 0);
        crossFade.Enabled = hasPieces && result.IsNew && result.ItemCount > 0;
        string thumb = $"Assets/AssetBundles/Sprites/Chara/Thumb_005/L/chara_{result.UnitId}_2_1.png";
        Task face = charaIconView.UpdateIcon(thumb, result.UnitId, (int)ItemType.Chara, result.UnitRarity, isCommon: false);
        charaIconView.UpdateAttribute(0);
        charaIconView.UpdateRarity(result.UnitRarity, MaxRarity);
        return Task.WhenAll(face, pieceIcon.UpdateRender(result.PiecePath));
    }
}
