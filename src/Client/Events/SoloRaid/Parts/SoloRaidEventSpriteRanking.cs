namespace VEM.Events;

/// <summary>A rank made of pictures of digits. Its colour depends on how high it is.</summary>
[FromTemplate]
public sealed class SoloRaidEventSpriteRanking : Component
{
    /// <summary>The characters in each picture of <see cref="numberSprites"/>, from left to right.</summary>
    const string Cells = "0123456789～.位%";

    /// <summary>One picture for each <see cref="NumberColorType"/>, with the characters of <see cref="Cells"/> in a row.</summary>
    [FromTemplate]
    Sprite[] numberSprites = [];

    List<Image> images = [];
    SceneObject singleDigitRoot = null!;
    SceneObject unChallengeRoot = null!;
    SceneObject entryRoot = null!;

    public void UpdateRanking(string rankText)
    {
        var look = RankLook.Of(rankText);
        unChallengeRoot.SetActive(rankText.Length == 0);
        entryRoot.SetActive(rankText == RankLook.Entry);
        singleDigitRoot.SetActive(look is { IsSingleDigit: true });
        foreach (var (place, image) in images.Index())
        {
            int cell = place < look?.Glyphs.Length ? Cells.IndexOf(look.Glyphs[place]) : -1;
            image.Object.SetActive(cell >= 0);
            if (cell < 0)
                continue;
            image.Sprite = numberSprites[(int)look!.Color];
            image.Part = new Box(new((float)cell / Cells.Length, 0), new(1f / Cells.Length, 1));
        }
    }
}
