namespace VEM.Quest;

/// <summary>The surroundings of a tower, which scroll with the list of floors: the sky, the clouds, the ground and the roof.</summary>
public sealed class FinisTowerBg : Component
{
    const float PageHeight = 720;

    /// <summary>How much faster the clouds move than the sky. They come back after <see cref="CloudRound"/> units.</summary>
    const float CloudSpeed = 1.2f;
    const float CloudRound = 1100;
    const float ShootingStarFrom = 0.7f;

    /// <summary>How many floors away a part of the tower must be to be out of sight.</summary>
    const float Sight = 3.6f;

    int pageCount = 1;
    int top;
    int cloudLine;
    TowerClimb? climb;

    /// <summary>The pictures of the sky, from the ground up.</summary>
    [FromTemplate]
    SpriteView[] pages = [];

    [FromTemplate]
    SceneObject[] pageRoots = [];

    [FromTemplate]
    SceneObject[] clouds = [];

    /// <summary>
    /// The animators for the clouds' colours at each height. They have one state for the extra tower, and one for all others.
    /// </summary>
    [FromTemplate]
    Animator[] cloudColors = [];

    [FromTemplate]
    SceneObject shootingStar = null!;

    [FromTemplate]
    SceneObject groundRoot = null!;

    [FromTemplate]
    SpriteView groundImage = null!;

    [FromTemplate]
    SceneObject roofRoot = null!;

    [FromTemplate]
    SpriteView roofImage = null!;

    [FromTemplate]
    SceneObject topCloud = null!;

    /// <summary>Hides the upper floors until the player has seen the animation that unlocks them.</summary>
    [FromTemplate]
    SceneObject veil = null!;

    /// <summary>Prepares the tower's background and loads its pictures. Missing ones are left out.</summary>
    public Task Initialize(TowerClimb followed, FinisQuestListModel tower)
    {
        TowerLook look = tower.Look;
        climb = followed;
        top = tower.TowerTopNum;
        cloudLine = tower.CloudLine;
        pageCount = look.Pages.Length;
        veil.SetActive(tower.UpperFloorOpenEvent);
        foreach (Animator tint in cloudColors)
            tint.Play(look.Tower == eFinisGateType.Extra ? "Extra" : "Sky");
        foreach (SpriteView unused in pages.Skip(pageCount))
            unused.UpdateToBlank();
        return Task.WhenAll([
            .. pages.Zip(look.Pages, (page, path) => page.UpdateRender(path)),
            groundImage.UpdateRender(look.Ground),
            roofImage.UpdateRender(look.Roof),
        ]);
    }

    /// <summary>Releases the pictures, which are large, while the tower isn't shown.</summary>
    public void Release()
    {
        foreach (SpriteView picture in pages.Append(groundImage).Append(roofImage))
            picture.UpdateToBlank();
    }

    protected override void LateUpdate()
    {
        if (climb is null)
            return;
        (float height, float share) = (climb.Height, climb.Share);
        for (int page = 0; page < pageRoots.Length; page++)
        {
            float above = page - share * (pageCount - 1);
            Put(pageRoots[page], MathF.Round(above * PageHeight), isSeen: Math.Abs(above) < 1);
        }
        for (int cloud = 0; cloud < clouds.Length; cloud++)
        {
            float way = share * (pageCount - 1) * PageHeight * CloudSpeed + cloud * CloudRound / clouds.Length;
            Put(clouds[cloud], CloudRound / 2 - way % CloudRound, isSeen: true);
        }
        foreach (Animator tint in cloudColors)
            (tint.Speed, tint.NormalizedTime) = (0, Math.Min(share, 0.99f));
        shootingStar.SetActive(share > ShootingStarFrom);
        PutAtFloor(groundRoot, 1 - height);
        PutAtFloor(roofRoot, top - height);
        PutAtFloor(topCloud, cloudLine - height);
    }

    static void PutAtFloor(SceneObject part, float floorsAbove) =>
        Put(part, floorsAbove * TowerClimb.Pitch, isSeen: Math.Abs(floorsAbove) < Sight);

    static void Put(SceneObject part, float y, bool isSeen)
    {
        part.SetActive(isSeen);
        part.Place.AnchoredPosition = part.Place.AnchoredPosition with { Y = y };
    }
}
