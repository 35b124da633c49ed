namespace VEM.Popup;

/// <summary>A small window that shows one text after another and closes by itself.</summary>
public class PopupSimpleTextView : Component, IView
{
    const int MotionTime = (int)(UIUtility.CommonTime * 1000);

    /// <summary>Between these the window grows with its text, so that a sentence is not broken inside a word.</summary>
    const float LeastWidth = 560;
    const float MostWidth = 900;

    [FromTemplate]
    CanvasGroup window = null!;

    [FromTemplate]
    VEMTextLabel text = null!;

    /// <summary>The window's height for each <see cref="PopupSimpleSize"/>.</summary>
    public float[] SizeList { get; set; } = [];

    /// <summary>Shows the texts, also those that are added meanwhile.</summary>
    internal async Task Show(List<PopupTextLine> lines)
    {
        PopupController.SimplePopupClose(false);
        Write(lines[0]);
        window.Alpha = 0;
        UIUtility.CommonScaleIn(window.Object);
        await Clock.Delay(MotionTime, Gone);
        for (int i = 0; i < lines.Count; i++)
        {
            Write(lines[i]);
            for (float shown = 0; shown <= lines[i].Time && !PopupController.IsSimplePopupClose; shown += Clock.Delta)
                await Clock.NextFrame(Gone);
        }
        UIUtility.CommonScaleOut(window.Object);
        await Clock.Delay(MotionTime, Gone);
        PopupController.SimplePopupClose(false);
    }

    private protected virtual void Write(PopupTextLine line)
    {
        text.SetText(line.Text);
        window.Place.Size = new Vector2(MostWidth, SizeList[(int)line.Size]);
        float spare = text.Place.Size.X - text.GetPreferredWidth();
        window.Place.Size = window.Place.Size with { X = Math.Max(LeastWidth, MostWidth - spare) };
    }
}
