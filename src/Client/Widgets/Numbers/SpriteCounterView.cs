namespace VEM.Widgets;

/// <summary>A number drawn with pictures of digits, followed by a unit.</summary>
[FromTemplate]
public sealed class SpriteCounterView : Component
{
    /// <summary>The digits of the number, from right to left.</summary>
    SpriteView[] CountSprite = [];

    /// <summary>The thousands separators, from right to left.</summary>
    [FromTemplate(Optional = true)]
    SpriteView[] CommaSprite = [];

    /// <summary>The pictures of the digits from 0 to 9.</summary>
    [FromTemplate]
    Sprite[] spriteList = [];

    [FromTemplate(Optional = true)]
    SpriteView? itemUnitType;

    /// <summary>The pictures of the units, by <see cref="EventItemUnitType"/>.</summary>
    [FromTemplate(Optional = true)]
    Sprite[] itemUnitTypeSprites = [];

    /// <summary>The number of digits that fit.</summary>
    public int Places => CountSprite.Length;

    public void SetCount(long count, bool isComma) => SetCount($"{count}", isComma);

    /// <summary>Shows the digits of a text. For any other character the position stays empty.</summary>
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
