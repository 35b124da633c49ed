namespace VEM.Events;

/// <summary>One mark of a step strip.</summary>
/// <param name="StepMaxNum">The number of the strip's last step.</param>
/// <param name="MyStep">The step on which the player stands; -1 for none.</param>
/// <param name="IsReached">Whether the server counts this step as reached.</param>
public sealed record EnchantQuestStepListItemModel(int StepNum, int StepMaxNum, int MyStep, bool IsReached)
{
    /// <summary>Whether this is the player's step.</summary>
    public bool IsReach => StepNum == MyStep;
}
