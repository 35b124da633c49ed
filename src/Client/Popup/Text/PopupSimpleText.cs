namespace VEM.Popup;

public interface IPopupSimpleTextModel : IPopupModel;

/// <summary>The model of short texts: only the layer on which they are shown.</summary>
public sealed class PopupSimpleTextModel(PopupLayer layer) : ModelBase, IPopupSimpleTextModel
{
    public PopupLayer Layer => layer;
    public int[] ButtonIds => [];
    public bool AutoHide => false;
}

/// <summary>A small window that shows one text after another and closes by itself.</summary>
[FromTemplate]
public class PopupSimpleTextView : Component, IView
{
    const int MotionTime = (int)(UIUtility.CommonTime * 1000);

    /// <summary>The limits of the window's width. Within them, the window is as wide as its text.</summary>
    const float LeastWidth = 560;
    const float MostWidth = 900;

    CanvasGroup window = null!;
    VEMTextLabel text = null!;

    /// <summary>The window's height for each <see cref="PopupSimpleSize"/>.</summary>
    public float[] SizeList { get; set; } = [];

    /// <summary>
    /// Shows the texts, including those that are added meanwhile. If a text is added while the window closes, it opens again.
    /// </summary>
    internal async Task Show(List<PopupTextLine> lines)
    {
        PopupController.SimplePopupClose(false);
        while (lines.Count > 0)
        {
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
            lines.Clear();
            UIUtility.CommonScaleOut(window.Object);
            await Clock.Delay(MotionTime, Gone);
            PopupController.SimplePopupClose(false);
        }
    }

    private protected virtual void Write(PopupTextLine line)
    {
        text.SetText(line.Text);
        window.Place.Size = new Vector2(MostWidth, SizeList[(int)line.Size]);
        float spare = text.Place.Size.X - text.GetPreferredWidth();
        window.Place.Size = window.Place.Size with { X = Math.Max(LeastWidth, MostWidth - spare) };
    }
}

/// <summary>Shows short texts without buttons one after the other, in one popup.</summary>
public class PopupSimpleTextPresenter : IDisposable
{
    readonly List<PopupTextLine> lines = [];
    IPopupModel? model;
    PopupSimpleTextView? view;

    protected virtual string TemplatePath => "Prefab/Popup/Common/PopupSimpleText";

    public void Construct(IPopupModel model) => this.model = model;

    /// <summary>Shows a text. The task ends when the popup has closed.</summary>
    public Task Show(bool immediately, SceneObject parent, string text, float waitTime, Action onCompleted) =>
        Show(parent, new PopupTextLine(text, "", waitTime), onCompleted);

    public void UpdateText(string text, float waitTime) => Add(new PopupTextLine(text, "", waitTime));

    /// <summary>Adds a text, unless the same one has already been shown since the window opened.</summary>
    private protected void Add(PopupTextLine line)
    {
        if (lines.All(each => each.Text != line.Text))
            lines.Add(line);
    }

    private protected async Task Show(SceneObject parent, PopupTextLine first, Action onCompleted)
    {
        Add(first);
        if (Templates.Get(TemplatePath) is { } template)
        {
            view = template.Instantiate<PopupSimpleTextView>(parent);
            view.Place.LocalScale = new Vector3(1.25f);
            // Don't throw an exception if the layer is destroyed meanwhile: the callers must continue.
            await view.Show(lines).IsCanceled();
        }
        onCompleted();
    }

    public void Dispose()
    {
        model?.Dispose();
        view?.Object.Destroy();
    }
}
