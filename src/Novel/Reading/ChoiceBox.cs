namespace VEM.Novel;

/// <summary>Shows the choices of a scenario until one is selected.</summary>
[FromTemplate]
public sealed class ChoiceBox : Component
{
    /// <summary>
    /// Taps within these seconds are ignored, and so are those that follow them in one place without a pause. They were meant for the previous
    /// page, because the choices can't have been read yet.
    /// </summary>
    const double Unread = 0.35;

    /// <summary>
    /// The seconds after which steady taps count too. Otherwise the story would seem to be stuck for a reader who always taps in one place.
    /// </summary>
    const double Read = 1.5;

    /// <summary>A <see cref="NovelButton"/> with a label in it.</summary>
    [FromTemplate]
    Template rowTemplate = null!;

    SceneObject rows = null!;

    readonly List<SceneObject> buttons = [];
    Choice? chosen;
    double offeredAt;

    /// <summary>First those with a text, then those with a picture; empty if there is no choice.</summary>
    public IReadOnlyList<Choice> Offered { get; private set; } = [];

    public event Action? Selected;

    public void Select(int index)
    {
        if (chosen is not null)
            return;
        chosen = Offered[index];
        Selected?.Invoke();
    }

    internal void Offer(IEnumerable<Choice> choices, ScenarioFiles files)
    {
        offeredAt = Clock.RealNow;
        Offered = [.. choices.OrderBy(choice => choice.Picture is not null)];
        foreach ((int index, Choice choice) in Offered.Index())
        {
            NovelButton button = choice.Picture is { } picture ? MakePicture(choice, files[picture] as Sprite) : MakeRow(choice);
            button.Clicked += () => Tap(index);
            buttons.Add(button.Object);
        }
    }

    void Tap(int index)
    {
        PointerPress press = GameLoop.Current.Input.CurrentPress;
        if (press.SeriesStart - offeredAt > Unread || press.Time - offeredAt > Read)
            Select(index);
    }

    /// <returns>The selected choice; null if there is none yet. It also hides the choices.</returns>
    internal Choice? Take()
    {
        Choice? taken = chosen;
        if (taken is not null)
            Clear();
        return taken;
    }

    internal void Clear()
    {
        buttons.ForEach(button => button.DestroyNow());
        buttons.Clear();
        (Offered, chosen) = ([], null);
    }

    NovelButton MakeRow(Choice choice)
    {
        var button = rowTemplate.Instantiate<NovelButton>(rows);
        button.Object.GetInChildren<Label>()!.Text = choice.Text;
        return button;
    }

    NovelButton MakePicture(Choice choice, Sprite? sprite)
    {
        var scene = new SceneObject(choice.Text, Object);
        var image = new Image { Sprite = sprite, CatchesHits = true };
        scene.Add(image);
        image.SetNativeSize();
        scene.Place.AnchoredPosition = choice.Position;
        return scene.Add<NovelButton>();
    }
}
