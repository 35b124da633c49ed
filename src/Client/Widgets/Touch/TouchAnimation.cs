namespace VEM.Widgets;

/// <summary>Plays an effect wherever a press begins.</summary>
[FromTemplate]
public sealed class TouchAnimation : Component
{
    /// <summary>The effect. It plays whenever it is shown.</summary>
    Place rect = null!;

    protected override void Update()
    {
        PointerInput input = GameLoop.Current.Input;
        if (!input.WentDown)
            return;
        rect.Object.SetActive(false);
        rect.Object.SetActive(true);
        rect.Position = new Vector3(input.Position, rect.Position.Z);
    }
}
