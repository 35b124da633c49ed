namespace VEM.Quest;

/// <summary>Shows the caption of the <see cref="CaptionTicker"/> that contains it. It is hidden while there is no caption.</summary>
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
