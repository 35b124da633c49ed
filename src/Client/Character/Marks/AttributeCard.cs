namespace VEM.Character;

/// <summary>The card behind a unit's icon in battle, in the colours of an attribute.</summary>
[FromTemplate]
public sealed class AttributeCard : Component
{
    Image card = null!;

    /// <param name="attribute">0 shows the blank card.</param>
    /// <param name="blend">The card's blend mode; null keeps the template's.</param>
    public void Initialize(int attribute, SKBlendMode? blend = null)
    {
        card.Sprite = GameManager.Existing?.ResourceManager.GetAttributreCard(attribute);
        card.Blend = blend ?? card.Blend;
    }

    /// <param name="color">Red in the lowest byte, then green, blue and alpha.</param>
    public void SetAttributeCardColor(uint color) =>
        card.Color = new SKColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
}
