namespace VEM.Widgets;

/// <summary>A row of lights of which the first ones are on.</summary>
[FromTemplate]
public sealed class LimitView : Component
{
    Image[] icons = [];

    /// <summary>Off and on.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    public void UpdateView(int limit)
    {
        for (int i = 0; i < icons.Length; i++)
            icons[i].Sprite = srcs[i < limit ? 1 : 0];
    }
}
