namespace VEM.Gacha;

/// <summary>The cut-in with characters' faces in the movie of a gacha draw. It is a sequence of pictures.</summary>
[FromTemplate]
public sealed class GachaCutinAnim : Component
{
    const int CountMax = 35;
    const int ImagesASecond = 30;

    Image sprite = null!;

    Sprite[] spriteList = [];

    /// <summary>Loads the pictures. If one of them is missing, nothing is shown.</summary>
    /// <param name="type">The number of characters in the cut-in.</param>
    /// <param name="shown">Releases the pictures when it is cancelled.</param>
    public async Task SetData(int type, CancellationToken shown)
    {
        var assets = new BattleLoadManager(shown);
        Sprite?[] pages = await Task.WhenAll(Enumerable.Range(0, CountMax).Select(page => assets.Load<Sprite>(PathOf(type, page))));
        spriteList = pages.Contains(null) ? [] : [.. pages.OfType<Sprite>()];
    }

    public async Task PlayCutin(CancellationToken stop)
    {
        double start = Clock.Now;
        for (int page = 0; page < spriteList.Length; page = (int)((Clock.Now - start) * ImagesASecond))
        {
            sprite.Sprite = spriteList[page];
            Object.SetActive(true);
            await Clock.NextFrame(stop);
        }
        SoftReset();
    }

    public void SoftReset()
    {
        (spriteList, sprite.Sprite) = ([], null);
        Object.SetActive(false);
    }

    static string PathOf(int type, int page) =>
        $"{EntranceArt.Folder}/Cutin/FHD_c5_01_ci-{type}_png/FHD_c5_0{type}_ci-{type}_{page:00000}.png";
}
