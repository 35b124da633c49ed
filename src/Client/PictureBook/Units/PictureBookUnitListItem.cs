namespace VEM.PictureBook;

/// <summary>A character in the list. The row's id is the character's.</summary>
public sealed class PictureBookUnitListItemModel(PictureBookUnitEntity unit) : PlainListItemModel(unit.unit_id)
{
    const float UnownedColorRate = 0.3f;

    public PictureBookUnitEntity Profile => unit;
    public float ColorRate => unit.is_get.IsSet() ? 1 : UnownedColorRate;
    public string ThumbPath =>
        new PictureModel().SetId(unit.unit_id).SetThumbPattern(CharaThumbPattern.Default).GetThumbPath(CharaThumbType.TALL_B);
}

/// <summary>
/// The tall card of a character. It shows no values, unlike the cards in the list of the player's own characters, and her names are below
/// it.
/// </summary>
[FromTemplate]
public sealed class PictureBookUnitListItemView : ListItemViewBase<PictureBookUnitListItemModel>
{
    TallIconView icon = null!;
    RarityView stars = null!;
    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;

    protected override void Draw(PictureBookUnitListItemModel row)
    {
        PictureBookUnitEntity unit = row.Profile;
        icon.UpdateIcon(row.ThumbPath, unit.unit_id, (int)ItemType.Chara, unit.rarity, isCommon: false).Forget();
        icon.UpdateElementsHide();
        icon.UpdateColorRate(row.ColorRate);
        icon.SetNotice(unit.notice_flg.IsSet());
        stars.UpdateRarity(unit.rarity, unit.max_rarity, isForceActive: false);
        nickNameText.SetText(unit.unit_name);
        nameText.SetText(unit.character_name);
    }
}
