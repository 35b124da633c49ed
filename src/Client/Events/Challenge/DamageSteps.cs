namespace VEM.Events;

/// <summary>The steps of a stage whose result is damage, lowest first, and the one on which the player stands.</summary>
public sealed class DamageSteps
{
    public const int NoStep = -1;

    DamageSteps(EnchantQuestHpStepData[] steps, int myStep)
    {
        MyStep = myStep;
        Marks = [.. steps.Select(step => new EnchantQuestStepListItemModel(step.step, steps[^1].step, myStep, step.is_reach > 0))];
        CenterIndex = Math.Max(0, Array.FindIndex(steps, step => step.step == myStep));
    }

    public IReadOnlyList<EnchantQuestStepListItemModel> Marks { get; }
    public int MyStep { get; }

    /// <summary>The position of the player's step, or else of the first.</summary>
    public int CenterIndex { get; }

    /// <summary>The player stands on the last step that the server counts as reached, or else on the first.</summary>
    public static DamageSteps ByReach(EnchantQuestHpStepData[] steps) =>
        new(steps, steps.LastOrDefault(step => step.is_reach > 0)?.step ?? 1);

    /// <summary>The player stands below the first step that needs more than this damage.</summary>
    public static DamageSteps ByDamage(EnchantQuestHpStepData[] steps, long damage) =>
        new(steps, steps.TakeWhile(step => step.need_total_damage <= damage).LastOrDefault()?.step ?? NoStep);
}
