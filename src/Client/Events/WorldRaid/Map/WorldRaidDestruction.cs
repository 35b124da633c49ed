namespace VEM.Events;

/// <summary>
/// The animation of a boss's defeat by one of five characters, chosen at random. The first tap shows how to skip it, the second one skips
/// it.
/// </summary>
[FromTemplate]
public sealed class WorldRaidDestruction : Component
{
    const int FramesToBlow = 50;
    const int FramesToBurst = 15;

    static readonly (string Blow, string Burst)[] sounds =
    [
        ("SE_0005", "SE_0605"),
        ("SE_0012", "SE_0602"),
        ("SE_0015", "SE_0605"),
        ("SE_0014", "SE_0604"),
        ("SE_0004", "SE_0604"),
    ];

    TimelinePlayer[] m_PlayerCharas = [];
    ButtonWrapper m_AnimSkipTouch = null!;
    SceneObject skipBtn = null!;

    protected override void Awake() => m_AnimSkipTouch.OnClick.Subscribe(_ => HideDirecte());

    protected override void OnEnable()
    {
        int index = Chance.Random.Next(m_PlayerCharas.Length);
        foreach (var (place, variant) in m_PlayerCharas.Index())
            variant.Object.SetActive(place == index);
        skipBtn.SetActive(false);
        StartRoutine(async stop =>
        {
            await Clock.Frames(FramesToBlow, stop);
            GameUtility.PlaySe(sounds[index].Blow);
            await Clock.Frames(FramesToBurst, stop);
            GameUtility.PlaySe(sounds[index].Burst);
        });
    }

    void HideDirecte()
    {
        if (skipBtn.ActiveSelf)
            Object.SetActive(false);
        skipBtn.SetActive(!skipBtn.ActiveSelf);
    }
}
