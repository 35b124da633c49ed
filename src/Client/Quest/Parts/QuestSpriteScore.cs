namespace VEM.Quest;

/// <summary>A score made of pictures of digits. If it has too many digits, only nines are shown.</summary>
[FromTemplate]
public sealed class QuestSpriteScore : Component
{
    SpriteCounterView digits = null!;

    public void UpdateScore(long scoreValue) =>
        digits.SetCount(Math.Clamp(scoreValue, 0, (long)Math.Pow(10, digits.Places) - 1), isComma: false);
}
