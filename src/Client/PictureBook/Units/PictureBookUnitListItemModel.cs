namespace VEM.PictureBook;

/// <summary>A character's card. Its id is hers.</summary>
public sealed class PictureBookUnitListItemModel(PictureBookUnitEntity unit) : PlainListItemModel(unit.unit_id)
{
    const float UnownedColorRate = 0.3f;

    public PictureBookUnitEntity Profile => unit;
    public float ColorRate => unit.is_get > 0 ? 1 : UnownedColorRate;
    public string ThumbPath =>
        new PictureModel().SetId(unit.unit_id).SetThumbPattern(CharaThumbPattern.Default).GetThumbPath(CharaThumbType.TALL_B);
}
