namespace VEM.Widgets;

/// <summary>A number drawn with pictures of digits, with a unit behind it.</summary>
[FromTemplate]
public sealed class SpriteCounterView : Component
{
    /// <summary>The places, from the right.</summary>
    SpriteView[] CountSprite = [];

    /// <summary>The signs between thousands, from the right.</summary>
    [FromTemplate(Optional = true)]
    SpriteView[] CommaSprite = [];

    /// <summary>The digits from 0 to 9.</summary>
    [FromTemplate]
    Sprite[] spriteList = [];

    [FromTemplate(Optional = true)]
    SpriteView? itemUnitType;

    /// <summary>By <see cref="EventItemUnitType"/>.</summary>
    [FromTemplate(Optional = true)]
    Sprite[] itemUnitTypeSprites = [];

    /// <summary>How many digits it can show.</summary>
    public int Places => CountSprite.Length;

    public void SetCount(long count, bool isComma) => SetCount($"{count}", isComma);

    /// <summary>Shows the digits of a text; anything else in it leaves its place empty.</summary>
    public void SetCount(string count, bool isComma)
    {
        for (int i = 0; i < CountSprite.Length; i++)
        {
            bool isDigit = i < count.Length && char.IsAsciiDigit(count[^(i + 1)]);
            if (isDigit)
                CountSprite[i].SetSprite(spriteList[count[^(i + 1)] - '0']);
            CountSprite[i].Object.SetActive(isDigit);
        }
        for (int i = 0; isComma && i < CommaSprite.Length; i++)
            CommaSprite[i].Object.SetActive(i < (count.Length - 1) / 3);
    }

    public void UpdateItemUnitType(EventItemUnitType type) => UpdateItemUnitType((int)type);

    public void UpdateItemUnitType(int type)
    {
        if (type >= 0 && type < itemUnitTypeSprites.Length)
            itemUnitType?.SetSprite(itemUnitTypeSprites[type]);
    }
}
