namespace VEM.Assets;

/// <summary>The animations of the small figures.</summary>
public enum SDCharaAnimName
{
    attack = 0,
    laugh = 1,
    run = 2,
    stand = 3,
    victory = 4,
}

/// <summary>Shows a character's small figure.</summary>
[FromTemplate]
public sealed class SDCharacterView : Component
{
    SkeletonUiView? chara;

    public SkeletonUiView? Chara => chara;

    /// <summary>The id of a character that is shown immediately, for preview pictures of templates.</summary>
    public int Preview { get; set; }

    protected override void Start()
    {
        if (Preview > 0)
            UpdateChara(LoadCharacterSkeleton.GetSDCharacterSkeletonPath(Preview), 1, isLoop: true).Forget();
    }

    public async Task UpdateChara(string? path, float speed, bool isLoop)
    {
        if (chara is null || await chara.UpdateRender(path, isAdjust: false))
            return;
        chara.SetSlotsToSetupPose();
        UpdateCharaAnim(SDCharaAnimName.stand, isLoop);
        chara.SetAnimationSpeed(speed);
    }

    public void UpdateCharaAnim(SDCharaAnimName anim, bool isLoop) => chara?.SetAnimation(0, anim.ToString(), isLoop, random: false, 0);
}
