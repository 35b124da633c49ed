namespace VEM.Popup;

/// <summary>Shows short texts without buttons one after the other, in one popup.</summary>
public class PopupSimpleTextPresenter : IDisposable
{
    readonly List<PopupTextLine> lines = [];
    IPopupModel? model;
    PopupSimpleTextView? view;

    protected virtual string TemplatePath => "Prefab/Popup/Common/PopupSimpleText";

    public void Construct(IPopupModel model) => this.model = model;

    /// <summary>The task ends when the popup has closed.</summary>
    public Task Show(bool immediately, SceneObject parent, string text, float waitTime, Action onCompleted) =>
        Show(parent, new PopupTextLine(text, "", waitTime), onCompleted);

    public void UpdateText(string text, float waitTime) => Add(new PopupTextLine(text, "", waitTime));

    /// <summary>A text that was already shown is not shown again.</summary>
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
            // Callers that wait for the text also continue when its layer is destroyed first.
            await view.Show(lines).IsCanceled();
        }
        onCompleted();
    }

    public void Dispose()
    {
        model?.Dispose();
        view?.Object.Destroy();
        GC.SuppressFinalize(this);
    }
}
