namespace VEM.Widgets;

/// <summary>The mark of a camp.</summary>
[FromTemplate]
public sealed class RaceView : Component
{
    Image icon = null!;

    /// <summary>By camp; the first is never shown.</summary>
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
