namespace VEM.Gacha;

/// <summary>
/// A drawn character in front of her own background. If she has two forms, she transforms first. Then she waits beside her name.
/// </summary>
[FromTemplate]
public sealed class GachaGetCharaAnim : Component
{
    const int CutCount = 4;
    const string FinalFormEvent = "normal_start";
    const string ChangeSe = "SE_2107";
    const string GeneralChangeSe = "SE_2110";
    const string AppearSe = "SE_2108";

    SkeletonGraphic chara_first = null!;
    SkeletonGraphic chara_nomal = null!;
    SkeletonGraphic Change_effect = null!;
    TimelinePlayer stage = null!;
    Image backdrop = null!;
    Image crest = null!;
    PictureSwarm[] motifs = [];

    /// <summary>Whether the character has reached her waiting pose.</summary>
    public bool IsEnd { get; private set; }

    static bool IsAdultRating => GameManager.Existing?.GameRating != GameRatingType.general;

    public async Task LoadAsset(CancellationToken shown) => Change_effect.Data = await EntranceArt.LoadStaging("transform_eff", shown);

    public void StartAnim(EntranceArt art, int cutType)
    {
        IsEnd = false;
        Dress(art);
        Object.SetActive(true);
        if (art.First is not null)
        {
            Transform($"cut_{Math.Clamp(cutType, 1, CutCount)}");
            return;
        }
        SoundManager.Instance.PlaySe(AppearSe);
        Wait(clip: "Enter");
    }

    /// <summary>Shows the waiting pose, even if the transformation hasn't ended.</summary>
    public void StartAnim_wait()
    {
        if (!IsEnd)
            Wait(clip: "Settle");
    }

    /// <summary>Hides the character, and releases her pictures.</summary>
    public void DisableAnim()
    {
        stage.Stop();
        Object.SetActive(false);
        Dress(EntranceArt.None);
    }

    void Dress(EntranceArt art)
    {
        (chara_first.Data, chara_nomal.Data) = (art.First, art.Final);
        (backdrop.Sprite, crest.Sprite) = (art.Backdrop, art.Crest);
        foreach (PictureSwarm swarm in motifs)
            swarm.Sprite = art.Motif;
    }

    void Transform(string cut)
    {
        Show(first: true, final: false, effect: true);
        TrackEntry? first = chara_first.Restart(cut);
        float meeting = first?.Animation.Events.FirstOrDefault(passed => passed.Name == FinalFormEvent)?.Time ?? 0;
        chara_nomal.Restart(cut).Then(StartOutAnim);
        PlayEffect(cut);
        // With the general rating, start when the final form appears, and leave out everything before.
        float start = IsAdultRating ? 0 : meeting;
        stage.Play("Change");
        stage.Time = start;
        chara_first.Update(start);
        Change_effect.Update(start);
        if (start >= meeting)
            ShowFinalForm(start);
        else
            first!.Event += (entry, _) => ShowFinalForm(entry.AnimationTime);
    }

    /// <param name="time">
    /// The time that the first form's animation has reached. The final form's animation was stopped while it was hidden, so it jumps to
    /// this time.
    /// </param>
    void ShowFinalForm(float time)
    {
        if (chara_nomal.Object.ActiveSelf)
            return;
        chara_nomal.Object.SetActive(true);
        chara_nomal.Update(time);
    }

    void StartOutAnim()
    {
        Show(first: false, final: true, effect: true);
        PlayEffect("cut_out");
        chara_nomal.Restart("cut_out").Then(StartAnim_wait);
    }

    void PlayEffect(string animation) => Change_effect.Restart(animation)?.Event += (_, passed) => Hear(passed.Name);

    void Hear(string cue)
    {
        if (cue == ChangeSe)
            SoundManager.Instance.PlaySe(IsAdultRating ? ChangeSe : GeneralChangeSe);
        if (cue != AppearSe)
            return;
        SoundManager.Instance.PlaySe(AppearSe);
        stage.Play("Reveal");
    }

    void Wait(string clip)
    {
        IsEnd = true;
        Show(first: false, final: true, effect: false);
        chara_nomal.Restart("wait_45F", loop: true);
        stage.Play(clip);
    }

    void Show(bool first, bool final, bool effect)
    {
        chara_first.Object.SetActive(first);
        chara_nomal.Object.SetActive(final);
        Change_effect.Object.SetActive(effect);
    }
}
