namespace VEM.Events;

/// <summary>A rank in pictures of digits, whose colour tells how high it is.</summary>
[FromTemplate]
public sealed class SoloRaidEventSpriteRanking : Component
{
    /// <summary>The cells of a strip, from the left.</summary>
    const string Cells = "0123456789～.位%";

    /// <summary>A strip for each <see cref="NumberColorType"/>.</summary>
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
