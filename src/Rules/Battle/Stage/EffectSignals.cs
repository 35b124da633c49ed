namespace VEM.Rules.Battle;

/// <summary>
/// The three signals of an attack animation. The rules get each of them once and in this order, whatever the animation sends. A later
/// signal also triggers the missing earlier ones, so a misplaced marker can't repeat a hit or block the battle.
/// </summary>
public sealed class EffectSignals
{
    readonly Fight fight;
    readonly Action?[] steps;
    int signalled;
    int done;
    bool isRunning;

    internal EffectSignals(Fight fight, Action onDamage, Action? onNext, Action onEnd)
    {
        this.fight = fight;
        steps = [onDamage, onNext, onEnd];
    }

    /// <summary>The blow lands.</summary>
    public void Damage() => Reach(1);

    /// <summary>The EX skill, the next attacker or the unison can start.</summary>
    public void Next() => Reach(2);

    public void End() => Reach(3);

    void Reach(int step)
    {
        signalled = Math.Max(signalled, step);
        if (isRunning)
            return;
        isRunning = true;
        while (done < signalled && !fight.IsOver)
            steps[done++]?.Invoke();
        isRunning = false;
    }
}
