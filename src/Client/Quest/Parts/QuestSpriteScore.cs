namespace VEM.Quest;

/// <summary>A score in pictures of digits. One that has too many of them shows as all nines.</summary>
[FromTemplate]
public sealed class QuestSpriteScore : Component
{
    SpriteCounterView digits = null!;

    public void UpdateScore(long scoreValue) =>
        digits.SetCount(Math.Clamp(scoreValue, 0, (long)Math.Pow(10, digits.Places) - 1), isComma: false);
}
