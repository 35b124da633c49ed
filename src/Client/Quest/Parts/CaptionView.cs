namespace VEM.Quest;

/// <summary>Shows what the <see cref="CaptionTicker"/> above it says, and nothing while that says nothing.</summary>
public sealed class CaptionView : Component
{
    [FromTemplate]
    CanvasGroup plate = null!;

    [FromTemplate]
    VEMTextLabel caption = null!;

    CaptionTicker? ticker;

    protected override void LateUpdate()
    {
        ticker ??= Object.GetInParents<CaptionTicker>();
        if (ticker is null)
            return;
        plate.Object.SetActive(ticker.Text.Length > 0);
        plate.Alpha = ticker.Alpha;
        caption.SetText(ticker.Text);
    }
}
