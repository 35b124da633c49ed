namespace VEM.Events;

/// <summary>
/// The shared HP of a boss, for a gauge. While the boss is alive, the gauge is never empty; once it is hurt, the gauge is never full.
/// </summary>
public readonly record struct WorldRaidHp(long Hp, long MaxHp)
{
    const float Sliver = 0.01f;

    public float Fill =>
        Hp <= 0 ? 0
        : Hp >= MaxHp ? 1
        : Math.Clamp((float)((double)Hp / MaxHp), Sliver, 1 - Sliver);

    public int Percent => (int)MathF.Round(Fill * 100);
}
