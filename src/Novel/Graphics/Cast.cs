namespace VEM.Novel;

enum Side
{
    Any,
    Left,
    Middle,
    Right,
}

/// <summary>
/// The characters on the stage. Their positions are chosen automatically: a speaking character enters, and the others make room. If there
/// are more than three, the one who has been silent longest leaves.
/// </summary>
sealed class Cast(LayerSet layers, ScenarioConfig config)
{
    public const float StepTime = 0.3f;

    const int Most = 3;
    const float Stride = 70;

    /// <summary>The distance between characters, by their number.</summary>
    static readonly float[] gaps = [0, 0, 480, 390];

    readonly List<string> leftToRight = [];
    readonly List<string> silentLongestFirst = [];

    public string[] Names => [.. leftToRight];

    /// <summary>The colour of the light in the scene.</summary>
    public SKColor Ambient
    {
        get;
        set
        {
            field = value;
            foreach (GraphicObject figure in Figures)
                figure.Ambient = value;
        }
    } = SKColors.White;

    /// <summary>Whether a still is shown. Then all characters leave, and speakers are only heard.</summary>
    public bool IsBehindStill
    {
        get;
        set
        {
            field = value;
            if (value)
                Leave(Names);
        }
    }

    IEnumerable<GraphicObject> Figures => leftToRight.Select(layers.Find).OfType<GraphicObject>();

    /// <returns>Null while a still is shown.</returns>
    public GraphicObject? Show(string name, GraphicInfo figure, LayerInfo layer, Side side)
    {
        if (IsBehindStill)
            return null;
        // A gesture may have removed a character.
        Forget([.. leftToRight.Where(each => layers.Find(each) is null)]);
        bool isNew = !leftToRight.Contains(name);
        TakePlace(name, side);
        GraphicObject shown = layers.Draw(name, figure, layer, StepTime);
        shown.Ambient = Ambient;
        if (isNew)
        {
            float x = PlaceOf(name);
            shown.Glide(x == 0 ? new Vector2(0, -Stride / 3) : new Vector2(x + MathF.Sign(x) * Stride, 0), 0);
        }
        if (isNew || side != Side.Any)
            Arrange();
        return shown;
    }

    void TakePlace(string name, Side side)
    {
        int place = leftToRight.IndexOf(name);
        if (place < 0 && leftToRight.Count == Most)
        {
            place = leftToRight.IndexOf(silentLongestFirst[0]);
            Dismiss([silentLongestFirst[0]]);
        }
        Forget([name]);
        place = side switch
        {
            Side.Left => 0,
            Side.Middle => (leftToRight.Count + 1) / 2,
            Side.Any when place >= 0 => place,
            _ => leftToRight.Count,
        };
        leftToRight.Insert(place, name);
        silentLongestFirst.Add(name);
    }

    public void Leave(string[] names)
    {
        Dismiss(names);
        Arrange();
    }

    /// <summary>
    /// Moves the speaker to the front and darkens the others. If none of them is speaking, all are lit; so they are while the reader skips,
    /// because they would flicker.
    /// </summary>
    public void Light(string speaker)
    {
        bool isHere = leftToRight.Contains(speaker);
        foreach (GraphicObject figure in Figures)
            figure.Dim(isHere && !config.IsSkip && figure.Object.Name != speaker);
        if (isHere)
            layers.Find(speaker)?.Object.SetAsLastSibling();
    }

    void Dismiss(string[] names)
    {
        foreach (GraphicObject figure in names.Select(layers.Find).OfType<GraphicObject>())
        {
            figure.Glide(figure.Position + new Vector2(MathF.Sign(figure.Position.X) * Stride, 0), StepTime);
            layers.Remove(figure.Object.Name, StepTime * 2 / 3);
        }
        Forget(names);
    }

    void Forget(string[] names)
    {
        leftToRight.RemoveAll(names.Contains);
        silentLongestFirst.RemoveAll(names.Contains);
    }

    void Arrange()
    {
        foreach (GraphicObject figure in Figures)
            figure.Glide(new Vector2(PlaceOf(figure.Object.Name), 0), config.Seconds(StepTime));
    }

    float PlaceOf(string name) => (leftToRight.IndexOf(name) - (leftToRight.Count - 1) / 2f) * gaps[leftToRight.Count];
}
