namespace VEM.Rules.Battle;

/// <summary>
/// The three moments of an attack effect. The rules see each once and in this order, whatever the effect's timeline does: a
/// later signal brings the earlier ones with it, so a misplaced marker can neither double a hit nor stop the battle.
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

    /// <summary>The EX skill, the next attacker or the unison may begin.</summary>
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
