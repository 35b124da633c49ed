namespace VEM.Widgets;

/// <summary>Shows a number as a row of icons. For example, the first three icons are lit for 3.</summary>
[FromTemplate]
public sealed class LimitView : Component
{
    Image[] icons = [];

    /// <summary>The pictures of an icon: first unlit, then lit.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    public void UpdateView(int limit)
    {
        for (int i = 0; i < icons.Length; i++)
            icons[i].Sprite = srcs[i < limit ? 1 : 0];
    }
}
