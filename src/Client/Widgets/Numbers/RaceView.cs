namespace VEM.Widgets;

/// <summary>The icon of a character's camp.</summary>
[FromTemplate]
public sealed class RaceView : Component
{
    Image icon = null!;

    /// <summary>The icons, by camp. The first one is never shown.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    public void UpdateRace(int race)
    {
        bool isThere = race > 0 && race < srcs.Length;
        Object.SetActive(isThere);
        if (isThere)
            icon.Sprite = srcs[race];
    }
}
