namespace VEM.Vote;

// The spotlight, and the animations when the player votes for a character, who is then alone on the stage.
public sealed partial class PopuplarityTopView
{
    const int CountPlaces = 3;

    SkeletonData? countStaging;

    TimelinePlayer spotLight = null!;

    /// <summary>The animation that moves everything except the character aside, and shows confetti.</summary>
    TimelinePlayer layout = null!;

    [FromTemplate]
    public VoteShowView show { get; private set; } = null!;

    public async Task LoadSkeletonAsset() => countStaging = await VoteShowView.Load("Skeleton", "vote_anim", Gone);

    public Task CloseSpotLight() => MoveSpotLight("Close");

    /// <param name="isWide">Whether the light is wide, because the character is alone on the stage.</param>
    public Task OpenSpotLight(bool isWide) => MoveSpotLight(isWide ? "Wide" : "Open");

    Task MoveSpotLight(string clip)
    {
        spotLight.Clip = clip;
        return spotLight.PlayToEnd();
    }

    public Task SettingLayoutOut() => layout.PlayToEnd();

    public void SettingLayoutIn()
    {
        show.End();
        layout.Stop();
        spotLight.Stop();
        charaView.UpdateFace(PopuplarityRootModel.CharaFaceNomal);
    }

    public void Thank(int unitId)
    {
        charaView.UpdateFace(PopuplarityRootModel.CharaFaceVote);
        SoundManager.Instance.PlayVoice(unitId, $"vo_z{unitId}_0037", channel: 0);
    }

    public void StartVoteAnim(int before, int after)
    {
        show.Play(countStaging);
        SetAnimationCountText("count_B", before);
        SetAnimationCountText("count_A", after);
    }

    void SetAnimationCountText(string slots, int count)
    {
        string digits = $"{count}";
        for (int place = 1; place <= CountPlaces; place++)
            show.Skeleton?.SetAttachment($"{slots}_{place}", place <= digits.Length ? $"count_{digits[^place]}" : null);
    }
}
