namespace VEM.Quest;

/// <summary>Shows what the <see cref="CaptionTicker"/> above it says, and nothing while that says nothing.</summary>
public sealed class CaptionView : Component
{
    [FromTemplate]
    SceneObject plate = null!;

    [FromTemplate]
    VEMTextLabel caption = null!;

    CaptionTicker? ticker;

    protected override void LateUpdate()
    {
        ticker ??= Object.GetInParents<CaptionTicker>();
        if (ticker is null)
            return;
        plate.SetActive(ticker.Text.Length > 0);
        caption.SetText(ticker.Text);
        caption.Alpha = ticker.Alpha;
    }
}
