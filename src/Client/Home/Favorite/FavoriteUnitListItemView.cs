namespace VEM.Home;

/// <summary>A card in the list of characters. The first card lets the game choose.</summary>
[FromTemplate]
public sealed class FavoriteUnitListItemView : ListItemViewBase<FavoritUnitModel>
{
    SpriteView unitSprite = null!;
    Image raritySprite = null!;

    /// <summary>The frames of the cards, by rarity. The first one is for the card that lets the game choose.</summary>
    [FromTemplate]
    Sprite[] raritySprites = null!;

    VEMTextLabel nameText = null!;
    SceneObject postRoot = null!;
    VEMTextLabel postLabelText = null!;

    int shown;

    protected override void Draw(FavoritUnitModel unit)
    {
        bool isSomebody = unit.UnitId != 0;
        raritySprite.Sprite = raritySprites[Math.Clamp(unit.Rarity, 0, raritySprites.Length - 1)];
        nameText.SetText(isSomebody ? unit.CharacterName : "おまかせ");
        postRoot.SetActive(isSomebody && unit.Post != HomeFavoritePosition.None);
        postLabelText.SetText(unit.Post.GetPostLabel());
        if (isSomebody)
            unitSprite.UpdateRender(unit.GetIllustPath(), keepActive: shown == unit.UnitId).Forget();
        else
            unitSprite.UpdateToBlank();
        shown = unit.UnitId;
    }
}
