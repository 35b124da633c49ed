namespace VEM.Gacha;

/// <summary>
/// The card that announces a character, with her stars and a sentence that she says. For characters of the highest rarity, the card has a
/// second part with her voice.
/// </summary>
[FromTemplate]
public sealed class GachaGetCharaIntro : Component
{
    const string CardSe = "SE_2106";

    static readonly TimeSpan voiceDelay = TimeSpan.FromSeconds(1);

    SkeletonGraphic m_SkeletonUi = null!;
    Label serifText = null!;
    SceneObject m_TextRoot = null!;

    public bool IsEnd { get; private set; }

    public async Task LoadAsset(CancellationToken shown) => m_SkeletonUi.Data = await EntranceArt.LoadStaging("gacha_intro", shown);

    public void StartAnim(GachaEmissionModel result)
    {
        IsEnd = false;
        serifText.Text = result.CharaSerif ?? "";
        m_TextRoot.SetActive(false);
        Object.SetActive(true);
        SoundManager.Instance.PlaySe(CardSe);
        TrackEntry? card = m_SkeletonUi.Restart("intro_1");
        m_SkeletonUi.Skeleton?.SetSkin($"star_{result.Stars}");
        card?.Event += (_, passed) =>
        {
            if (passed.Name == "serif")
                m_TextRoot.SetActive(true);
        };
        card.Then(result.IsTop ? () => StartSecond(result.UnitId) : () => IsEnd = true);
    }

    public void DisableAnim() => Object.SetActive(false);

    void StartSecond(int unitId)
    {
        m_TextRoot.SetActive(true);
        m_SkeletonUi.Restart("intro_2").Then(() => IsEnd = true);
        // The routine ends with the card, so the voice can't overlap with that of the next character.
        StartRoutine(async stop =>
        {
            await Clock.Delay(voiceDelay, stop);
            SoundManager.Instance.PlayVoice(unitId, $"vo_c{unitId}_0044", channel: 0);
        });
    }
}
