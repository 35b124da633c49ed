namespace VEM.Events;

/// <summary>The mark of one step in a <see cref="StepStripView"/>.</summary>
/// <param name="StepMaxNum">The number of the last step of the strip.</param>
/// <param name="MyStep">The number of the step that the player has reached last; -1 for none.</param>
/// <param name="IsReached">Whether the server marks this step as reached.</param>
public sealed record EnchantQuestStepListItemModel(int StepNum, int StepMaxNum, int MyStep, bool IsReached)
{
    /// <summary>Whether this is the step that the player has reached last.</summary>
    public bool IsReach => StepNum == MyStep;
}

/// <summary>The mark of a step, with the line that leads to the next one.</summary>
[FromTemplate]
public sealed class EnchantQuestStepListItemView : Component
{
    SceneObject defaultIcon = null!;
    SceneObject reachIcon = null!;
    SceneObject line = null!;

    /// <summary>Covers the line if the player has got further than this step.</summary>
    SceneObject passedLine = null!;

    VEMTextLabel num = null!;
    VEMTextLabel reachNum = null!;
    TimelinePlayer arrival = null!;

    /// <summary>The scale of the mark if the player has reached this step, and no higher one.</summary>
    public float ReachScale { get; set; } = 1;

    /// <param name="mark">The step to show; null hides the mark.</param>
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

    /// <summary>Plays the animation of a reached step: its mark leaps, and the line to the next one lights up.</summary>
    public void PlayArrival() => arrival.Play();
}
