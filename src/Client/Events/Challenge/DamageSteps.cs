namespace VEM.Events;

/// <summary>The reward steps of a damage challenge, lowest first, and the step that the player has reached.</summary>
public sealed class DamageSteps
{
    public const int NoStep = -1;

    DamageSteps(EnchantQuestHpStepData[] steps, int myStep)
    {
        MyStep = myStep;
        Marks = [.. steps.Select(step => new EnchantQuestStepListItemModel(step.step, steps[^1].step, myStep, step.is_reach.IsSet()))];
        CenterIndex = Math.Max(0, Array.FindIndex(steps, step => step.step == myStep));
    }

    public IReadOnlyList<EnchantQuestStepListItemModel> Marks { get; }
    public int MyStep { get; }

    /// <summary>The position of the step that the player has reached; 0 if there is none.</summary>
    public int CenterIndex { get; }

    /// <summary>Returns the steps. The player's step is the last one that the server marks as reached, or else the first.</summary>
    public static DamageSteps ByReach(EnchantQuestHpStepData[] steps) =>
        new(steps, steps.LastOrDefault(step => step.is_reach.IsSet())?.step ?? 1);

    /// <summary>
    /// Returns the steps. The player's step is the last one for which this damage is enough; there is none if it isn't enough for the
    /// first.
    /// </summary>
    public static DamageSteps ByDamage(EnchantQuestHpStepData[] steps, long damage) =>
        new(steps, steps.TakeWhile(step => step.need_total_damage <= damage).LastOrDefault()?.step ?? NoStep);
}
