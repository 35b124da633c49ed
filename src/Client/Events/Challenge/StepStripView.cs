namespace VEM.Events;

/// <summary>
/// The steps of a stage in a line. If there isn't enough room for all, those around the step that the player has reached are shown.
/// </summary>
[FromTemplate]
public sealed class StepStripView : Component
{
    const int StepsBehind = 3;
    const int BeatMs = 130;

    IReadOnlyList<EnchantQuestStepListItemModel> shown = [];

    List<EnchantQuestStepListItemView> marks = [];

    public void Show(DamageSteps steps)
    {
        StopRoutines();
        int first = Math.Clamp(steps.CenterIndex - StepsBehind, 0, Math.Max(0, steps.Marks.Count - marks.Count));
        shown = [.. steps.Marks.Skip(first).Take(marks.Count)];
        foreach (var (place, mark) in marks.Index())
            mark.UpdateView(shown.ElementAtOrDefault(place));
    }

    /// <summary>Plays an animation along the steps that the player has reached. Call it for a stage that was just fought.</summary>
    public void PlayAdvance()
    {
        if (!Object.IsActive)
            return;
        StartRoutine(async stop =>
        {
            foreach (var (mark, _) in marks.Zip(shown.TakeWhile(step => step.IsReached)))
            {
                mark.PlayArrival();
                await Clock.Delay(BeatMs, stop);
            }
        });
    }
}
