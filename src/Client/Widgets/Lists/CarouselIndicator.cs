namespace VEM.Widgets;

/// <summary>The dots that show how many pages there are, and which of them is open. A single page has no dots.</summary>
public sealed class CarouselIndicator : Component
{
    readonly List<SceneObject> indicator_On = [];
    readonly List<SceneObject> indicator_Off = [];

    /// <summary>One dot, with a child "on" and a child "off".</summary>
    [FromTemplate]
    Template BaseIndicator = null!;

    /// <summary>Whether there are fewer than two pages.</summary>
    public bool IsFew { get; private set; }

    /// <param name="isNotDefaltSizeOver">
    /// Whether the row of dots keeps its width if it has no room for all dots. Otherwise it becomes wider.
    /// </param>
    public void CreateIndicator(int createCount, bool isNotDefaltSizeOver)
    {
        IsFew = createCount < 2;
        Object.SetActive(!IsFew);
        if (IsFew || createCount == indicator_On.Count)
            return;
        Clear();
        for (int i = 0; i < createCount; i++)
        {
            SceneObject dot = BaseIndicator.Instantiate(Object);
            indicator_On.Add(dot.Child("on")!);
            indicator_Off.Add(dot.Child("off")!);
        }
        Vector2 size = Place.Size;
        float width = BaseIndicator.Size.X * createCount;
        if (!isNotDefaltSizeOver || size.X > width)
            Place.Size = size with { X = width };
    }

    void Clear()
    {
        foreach (SceneObject on in indicator_On)
            on.Parent!.DestroyNow();
        indicator_On.Clear();
        indicator_Off.Clear();
    }

    /// <summary>Highlights the dot of a page. If there is no such page, no dot is highlighted.</summary>
    public void SetIndicator(int selectIndex)
    {
        for (int i = 0; i < indicator_On.Count; i++)
        {
            indicator_On[i].SetActive(i == selectIndex);
            indicator_Off[i].SetActive(i != selectIndex);
        }
    }
}
