namespace VEM.Vote;

/// <summary>
/// The view of the vote's result. The template contains the winners. Events in the animations make them appear, and play their voices.
/// </summary>
[FromTemplate]
public sealed class PopuplarityResultView : SubViewBase
{
    const string CharacterCue = "ch_";

    /// <summary>The animations: one for each place, beginning with the first place, and then one for the finale.</summary>
    SkeletonData?[] stagings = [];
    bool isFinale;

    VoteWinnerView[] winners = [];

    [FromTemplate]
    public VoteShowView show { get; private set; } = null!;

    public int Places => winners.Length;

    public override void Initialize()
    {
        show.Initialize();
        show.OnCue.Subscribe(Follow);
    }

    public async Task Load()
    {
        stagings = await Task.WhenAll(
            Enumerable.Range(1, Places + 1).Select(number => VoteShowView.Load("Result/Skeleton", $"vote_result_anim_0{number}", Gone))
        );
        await Task.WhenAll(winners.Select(winner => winner.Load()));
    }

    public void PlayPlace(int place)
    {
        HideAllCharacterView();
        show.Play(stagings[place - 1]);
    }

    public void PlayFinale(string animation)
    {
        isFinale = true;
        HideAllCharacterView();
        show.Play(stagings[^1], animation);
    }

    void HideAllCharacterView()
    {
        foreach (VoteWinnerView winner in winners)
            winner.Object.SetActive(false);
    }

    void Follow(string cue)
    {
        if (cue.Contains(CharacterCue))
            Array.Find(winners, winner => cue == $"{CharacterCue}{winner.UnitId}")?.Appear(isFinale);
        else if (int.TryParse(SkeletonUiView.CharacterIdIn(cue), out int speaker))
            SoundManager.Instance.PlayVoice(speaker, cue, channel: 0);
    }
}
