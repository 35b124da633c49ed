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

/// <summary>One mark of a step strip, with the line that leads to the next.</summary>
[FromTemplate]
public sealed class EnchantQuestStepListItemView : Component
{
    SceneObject defaultIcon = null!;
    SceneObject reachIcon = null!;
    SceneObject line = null!;

    /// <summary>Lies on the line where the player has come along.</summary>
    SceneObject passedLine = null!;

    VEMTextLabel num = null!;
    VEMTextLabel reachNum = null!;
    TimelinePlayer arrival = null!;

    /// <summary>The size of the player's own step.</summary>
    public float ReachScale { get; set; } = 1;

    /// <param name="mark">Null hides it.</param>
    public void UpdateView(EnchantQuestStepListItemModel? mark)
    {
        arrival.Stop();
        Object.SetActive(mark is not null);
        if (mark is null)
            return;
        defaultIcon.SetActive(!mark.IsReached);
        reachIcon.SetActive(mark.IsReached);
        reachIcon.Place.LocalScale = Vector3.One * (mark.IsReach ? ReachScale : 1);
        line.SetActive(mark.StepNum < mark.StepMaxNum);
        passedLine.SetActive(mark.IsReached && !mark.IsReach);
        num.SetText($"{mark.StepNum}");
        reachNum.SetText($"{mark.StepNum}");
    }

    /// <summary>Lets a reached mark leap, and light the way to the next.</summary>
    public void PlayArrival() => arrival.Play();
}
