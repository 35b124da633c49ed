namespace VEM.Missions;

/// <summary>The banner that tells how far a mission is.</summary>
[FromTemplate]
public sealed class MissionNoticeView : Component
{
    /// <summary>The longest title that stands in one line.</summary>
    const int LineLength = 11;

    /// <summary>
    /// How far it moves from beside the back button into the corner: over a popup's dark, so that it lies on no window's title, and where
    /// the header's title begins there.
    /// </summary>
    const float IntoCorner = -80;

    /// <summary>How far it moves where there is no header: a battle's result has its title below that place.</summary>
    const float ToMiddle = 606;

    const string Particles = "：をにでのがも";

    VEMTextLabel missionTitleText = null!;
    VEMTextLabel missionProgressText = null!;
    Slider progressGauge = null!;

    /// <summary>The stamp on a mission that is done.</summary>
    SceneObject stampRoot = null!;

    /// <summary>Brings the banner in and out; its length is that of the banner.</summary>
    TimelinePlayer missionAnimDirector = null!;

    Vector3 home;

    protected override void Awake() => home = missionAnimDirector.Place.LocalPosition;

    /// <returns>Ends when the banner has gone.</returns>
    public async Task Show(MissionProgressDataEntity mission)
    {
        missionTitleText.SetText(InLines(mission.title));
        missionProgressText.SetText($"{mission.now_progress}/{mission.max_progress}");
        progressGauge.Max = mission.max_progress;
        progressGauge.Value = mission.now_progress;
        stampRoot.SetActive(mission.now_progress >= mission.max_progress);
        missionAnimDirector.Object.SetActive(true);
        missionAnimDirector.Play();
        while (missionAnimDirector.IsPlaying)
        {
            // A popup can open meanwhile.
            MoveOffTitles();
            await Clock.NextFrame(Gone);
        }
        Hide();
    }

    static bool IsTitleInCorner =>
        HeaderController.IsActive()
        && HeaderController.GetModel() is { UseBackBtn.CurrentValue: false, ScreenName.CurrentValue: not TextType.NONE };

    void MoveOffTitles()
    {
        float aside =
            GameManager.Existing?.AndroidController?.PopupIndexList.Count > 0 || IsTitleInCorner ? IntoCorner
            : HeaderController.IsActive() ? 0
            : ToMiddle;
        missionAnimDirector.Place.LocalPosition = home + new Vector3(aside, 0, 0);
    }

    /// <summary>
    /// Breaks a long title after the particle nearest to its middle, and the label shrinks it to fit. The label's own lines would be
    /// full, and in the middle of a word where no phrase ends near their end.
    /// </summary>
    static string InLines(string title)
    {
        if (title.Length <= LineLength)
            return title;
        int middle = title.Length / 2;
        int end = Enumerable
            .Range(1, title.Length - 1)
            .Where(index => Particles.Contains(title[index - 1]) && !Particles.Contains(title[index]))
            .DefaultIfEmpty(title.Length)
            .MinBy(index => Math.Abs(index - middle));
        return title.Insert(end, "\n").TrimEnd();
    }

    public void Hide() => missionAnimDirector.Object.SetActive(false);
}
