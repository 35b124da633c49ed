namespace VEM.Character;

/// <summary>
/// One love level with its status bonus, its voice line and its episode. The row's height depends on how many of these there are.
/// </summary>
[FromTemplate]
public sealed class LoveBonusListItemView : Component
{
    VEMTextLabel levelText = null!;
    SceneObject reachedMark = null!;

    /// <summary>The lines for the status bonus, the voice line and the episode.</summary>
    LoveBonusLineView[] lines = [];

    /// <summary>The row's heights with one, two and three lines.</summary>
    [FromTemplate]
    float[] heights = [];

    public void UpdateView(LoveLvListEntity level, bool isReached)
    {
        var bonus = LoveBonus.Of(level);
        string?[] texts = [bonus.StatusLines.FirstOrDefault(), bonus.Voices.FirstOrDefault(), bonus.Episodes.FirstOrDefault()];
        reachedMark.SetActive(isReached);
        levelText.SetText($"{level.love_lv}");
        foreach ((LoveBonusLineView line, string? text) in lines.Zip(texts))
            line.UpdateView(text);
        Place.Size = Place.Size with { Y = heights[Math.Max(1, texts.Count(text => text is not null)) - 1] };
    }
}
