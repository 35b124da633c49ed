namespace VEM.Novel;

/// <summary>Offers the choices of a scenario until one is taken.</summary>
public sealed class ChoiceBox : Component
{
    /// <summary>Seconds in which nobody has read a choice yet: such a tap was meant for the page before it.</summary>
    const double Unread = 0.35;

    /// <summary>A <see cref="NovelButton"/> with a label in it.</summary>
    [FromTemplate]
    Template rowTemplate = null!;

    [FromTemplate]
    SceneObject rows = null!;

    readonly List<SceneObject> buttons = [];
    Choice? chosen;
    double offeredAt;

    /// <summary>Those with a text first, then those with a picture; empty while nothing is asked.</summary>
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
        if (Clock.RealNow - offeredAt > Unread)
            Select(index);
    }

    /// <returns>Null until the reader has chosen; then the choices are gone.</returns>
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
