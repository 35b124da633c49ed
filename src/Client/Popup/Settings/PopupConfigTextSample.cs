namespace VEM.Popup;

/// <summary>A preview of the text settings. A line is typed out, stays for a while, and starts again.</summary>
[FromTemplate]
public sealed class PopupConfigTextSample : Component
{
    const float SlowestChar = 0.1f;

    Graphic AlphaImage = null!;
    VEMTextLabel novelText = null!;

    float timeCharSend;
    float waitTime;
    float typed;
    float waited;

    /// <summary>Shows the values of the text settings, in the order of their rows.</summary>
    public void SetValues(IReadOnlyList<int> values)
    {
        waitTime = PopupConfigSliderViewTime.TimeFor(values[(int)PopupConfigTextContentType.AutoSpeed]);
        timeCharSend = SlowestChar * (1 - values[(int)PopupConfigTextContentType.TextSpeed] / 100f);
        AlphaImage.Alpha = values[(int)PopupConfigTextContentType.WindowAlpha] / 100f;
    }

    protected override void Update()
    {
        int length = novelText.Text.Length;
        if (typed >= length)
        {
            waited += Clock.RealDelta;
            if (waited < waitTime)
                return;
            typed = waited = 0;
        }
        typed = timeCharSend > 0 ? Math.Min(length, typed + Clock.RealDelta / timeCharSend) : length;
        novelText.VisibleLength = (int)typed;
    }
}
