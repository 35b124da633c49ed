namespace VEM.Events;

/// <summary>A shared boss's HP as a gauge shows it: one that lives is never empty, and one that is hurt never full.</summary>
public readonly record struct WorldRaidHp(long Hp, long MaxHp)
{
    const float Sliver = 0.01f;

    public float Fill =>
        Hp <= 0 ? 0
        : Hp >= MaxHp ? 1
        : Math.Clamp((float)((double)Hp / MaxHp), Sliver, 1 - Sliver);

    public int Percent => (int)MathF.Round(Fill * 100);
}
