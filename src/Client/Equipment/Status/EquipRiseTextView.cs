namespace VEM.Equipment;

/// <summary>A value and its maximum. Each changes its colour if a preview raises it.</summary>
[FromTemplate]
public sealed class EquipRiseTextView : Component
{
    VEMTextLabel baseNum = null!;
    VEMTextLabel maxNum = null!;

    public SKColor TextDefColor { get; set; } = SKColors.White;
    public SKColor TextRiseColor { get; set; } = new(64, 240, 105);

    public void SetText(int current, int max, bool isRise = false, bool isMaxRise = false)
    {
        Write(baseNum, current, isRise);
        Write(maxNum, max, isMaxRise);
    }

    void Write(VEMTextLabel label, int value, bool isRise)
    {
        label.SetText($"{value}");
        label.SetColor(isRise ? TextRiseColor : TextDefColor);
    }
}
