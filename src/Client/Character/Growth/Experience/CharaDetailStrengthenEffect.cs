namespace VEM.Character;

/// <summary>An effect that is hidden except while its timeline plays.</summary>
[FromTemplate]
public sealed class CharaDetailStrengthenEffect : Component
{
    TimelinePlayer director = null!;

    public async Task PlayAsync()
    {
        Object.SetActive(true);
        await director.PlayToEnd();
        if (!IsDestroyed)
            Object.SetActive(false);
    }
}
