namespace VEM.Quest;

/// <summary>Lights a floor's row as it comes before the player's eyes. Only the row that is fully lit takes touches.</summary>
public sealed class FinisSelectEffect : Component
{
    /// <summary>It is fully lit within so many units, and dark from twice as many.</summary>
    const float Near = 50;

    TowerClimb? climb;

    [FromTemplate]
    CanvasGroup[] selectFloorCanvas = [];

    public int Floor { get; set; }

    protected override void LateUpdate()
    {
        climb ??= Object.GetInParents<TowerClimb>();
        float alpha = climb is null ? 1 : Math.Clamp(2 - Math.Abs(climb.Height - Floor) * TowerClimb.Pitch / Near, 0, 1);
        foreach (CanvasGroup lit in selectFloorCanvas)
        {
            lit.Object.SetActive(alpha > 0);
            (lit.Alpha, lit.CatchesHits) = (alpha, alpha == 1);
        }
    }
}
