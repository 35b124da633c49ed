namespace VEM.Character;

/// <summary>One love level with its figure, its voice and its episode. It is as high as the lines that it has.</summary>
[FromTemplate]
public sealed class LoveBonusListItemView : Component
{
    VEMTextLabel levelText = null!;
    SceneObject reachedMark = null!;

    /// <summary>For the figure, the voice and the episode.</summary>
    LoveBonusLineView[] lines = [];

    /// <summary>For one, two and three lines.</summary>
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
