namespace VEM.Quest;

/// <summary>Lights the row of the floor that the player is looking at. Only a row that is fully lit can be touched.</summary>
public sealed class FinisSelectEffect : Component
{
    /// <summary>The distance up to which a row is fully lit. At twice this distance it is dark.</summary>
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
